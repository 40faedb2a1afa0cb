import { navigateTo, popCurrentAndNavigateTo, pushTo } from '@/core/navigation';

export interface HealthRoutes {
  HealthDashboard: undefined;
  HealthSubmission: undefined;
  ON_LEAVE_SUBMISSION: undefined;
  /** `isGood` is what the user has answered before: the daily status goes on with it. */
  MoodSubmissionContainer: { isGood: boolean } | { bypassQuickLinkShortcut: true };
  QRScanStatusDetailContainer: undefined;
  ScanQRContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends HealthRoutes {}
}

export const navigateToHealthDashboard = navigateTo('HealthDashboard');
export const navigateToHealthSubmission = navigateTo('HealthSubmission');
export const popCurrentAndNavigateToHealthSubmission = popCurrentAndNavigateTo('HealthSubmission');
export const navigateToOnLeaveSubmission = navigateTo('ON_LEAVE_SUBMISSION');
export const navigateToMoodSubmission = navigateTo('MoodSubmissionContainer');
export const navigateToQRStatusDetailContainer = navigateTo('QRScanStatusDetailContainer');
export const navigateToScanQR = pushTo('ScanQRContainer');
