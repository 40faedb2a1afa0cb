import { navigateTo, popCurrentAndNavigateTo, pushTo } from '@/core/navigation/navigation';

/** Finding sessions and taking part in them. */
interface AttendingRoutes {
  /** With `fromNotification` the way back leads home. */
  MentoringDashboardContainer: { fromNotification?: boolean } | undefined;
  SessionSearchContainer: undefined;
  SearchForSessionContainer: { searchKey: string };
  SearchForMentorContainer: { searchKey: string };
  /** With `isMentor` the session shows as its mentor sees it. */
  SessionDetailsContainer: { id: string; isMentor: boolean };
  SessionAttendeesContainer: { id: string; isMentor: boolean };
  StudentProfileContainer: undefined;
  StudentViewMentorProfile: { isStudent: true; mentorID: string };
}

/** Being a mentor. */
interface MentorRoutes {
  MentorProgramContainer: { fromNotification?: boolean } | undefined;
  CreateUpdateMentorProfileContainer: undefined;
  /** Shows another mentor, or the user's own profile. */
  MentorProfileContainer: { isStudent: true; mentorID: string } | { isStudent: false };
  /** Changes the session with the `id`, else makes a new one. */
  CreateSessionContainer: { id: string } | undefined;
}

export type MentoringRoutes = AttendingRoutes & MentorRoutes;

declare module '@/core/navigation/navigation' {
  interface Routes extends AttendingRoutes, MentorRoutes {}
}

/** For pages whose arrow leads to the dashboard: if they stayed below it, both would lead to each other for ever. */
export const leaveToMentoringDashboard = popCurrentAndNavigateTo('MentoringDashboardContainer');
export const navigateToSessionSearch = navigateTo('SessionSearchContainer');
export const navigateToSearchSessionContainer = pushTo('SearchForSessionContainer');
export const navigateToSearchMentorContainer = pushTo('SearchForMentorContainer');
export const navigateToSessionDetails = pushTo('SessionDetailsContainer');
export const navigateToSessionAttendees = navigateTo('SessionAttendeesContainer');
export const navigateToStudentProfileContainer = navigateTo('StudentProfileContainer');

/** Leaves a session that is gone: nobody can go back to it. */
export const leaveToMentorProgram = popCurrentAndNavigateTo('MentorProgramContainer');
export const navigateToCreateUpdateMentorProfile = navigateTo('CreateUpdateMentorProfileContainer');
export const navigateToMentorProfile = navigateTo('MentorProfileContainer');
export const navigateToCreateSession = navigateTo('CreateSessionContainer');
