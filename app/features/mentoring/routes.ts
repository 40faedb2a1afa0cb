import { navigateTo, pushTo } from '@/core/navigation';

export interface MentoringRoutes {
  MentoringDashboardContainer: undefined;
  MentorProgramContainer: { fromNotification: true } | undefined;
  StudentViewMentorProfile: { isStudent: true; mentorID: string };
}

declare module '@/core/navigation' {
  interface Routes extends MentoringRoutes {}
}

export const navigateToMentoringDashboard = navigateTo('MentoringDashboardContainer');
export const navigateToMentorProgram = navigateTo('MentorProgramContainer');
export const navigateToStudentViewMentorProfile = pushTo('StudentViewMentorProfile');
