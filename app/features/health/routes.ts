/*
 * Declares the screens of the health area with their parameters, and offers ready-made functions
 * that open two of them.
 */
import { navigateTo, popCurrentAndNavigateTo } from '@/core/navigation/navigation';

export interface HealthRoutes {
  HealthDashboard: undefined;
  HealthSubmission: undefined;
  ON_LEAVE_SUBMISSION: undefined;
  /** `isGood` is the user's earlier answer. It decides the next step. */
  MoodSubmissionContainer: { isGood: boolean } | { bypassQuickLinkShortcut: true };
  QRScanStatusDetailContainer: undefined;
}

/**
 * Merging the interface adds these screens to the app-wide route types, so navigation can check
 * their names and parameters.
 */
declare module '@/core/navigation/navigation' {
  interface Routes extends HealthRoutes {}
}

export const popCurrentAndNavigateToHealthSubmission = popCurrentAndNavigateTo('HealthSubmission');
export const navigateToOnLeaveSubmission = navigateTo('ON_LEAVE_SUBMISSION');
