import { navigateTo, popCurrentAndNavigateTo } from '@/core/navigation/navigation';

export interface HealthRoutes {
  HealthDashboard: undefined;
  HealthSubmission: undefined;
  ON_LEAVE_SUBMISSION: undefined;
  /** `isGood` is what the user has answered before: the daily status goes on with it. */
  MoodSubmissionContainer: { isGood: boolean } | { bypassQuickLinkShortcut: true };
  QRScanStatusDetailContainer: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends HealthRoutes {}
}

export const popCurrentAndNavigateToHealthSubmission = popCurrentAndNavigateTo('HealthSubmission');
export const navigateToOnLeaveSubmission = navigateTo('ON_LEAVE_SUBMISSION');
