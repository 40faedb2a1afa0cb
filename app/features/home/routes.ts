import { navigateTo } from '@/core/navigation';

/** They stand here until the health feature comes, which takes them along. */
interface HealthRoutes {
  HealthDashboard: undefined;
  MoodSubmissionContainer: { isGood: boolean } | { bypassQuickLinkShortcut: true };
}

declare module '@/core/navigation' {
  interface Routes extends HealthRoutes {}
}

export const navigateToHealthDashboard = navigateTo('HealthDashboard');
export const navigateToMoodSubmission = navigateTo('MoodSubmissionContainer');
