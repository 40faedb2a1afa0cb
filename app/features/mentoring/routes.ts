import { navigateTo, popCurrentAndNavigateTo, pushTo } from '@/core/navigation/navigation';

/** Finding sessions and taking part in them. */
interface AttendingRoutes {
  /** With `fromNotification`, Back leads home. */
  MentoringDashboardContainer: { fromNotification?: boolean } | undefined;
  SessionSearchContainer: undefined;
  SearchForSessionContainer: { searchKey: string };
  SearchForMentorContainer: { searchKey: string };
  /** With `isMentor` it shows the mentor's view of the session. */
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
  /** With an `id` it changes that session, otherwise it makes a new one. */
  CreateSessionContainer: { id: string } | undefined;
}

export type MentoringRoutes = AttendingRoutes & MentorRoutes;

declare module '@/core/navigation/navigation' {
  interface Routes extends AttendingRoutes, MentorRoutes {}
}

/** Closes the current page. If it stayed below the dashboard, Back would lead from one to the other for ever. */
export const leaveToMentoringDashboard = popCurrentAndNavigateTo('MentoringDashboardContainer');
export const navigateToSessionSearch = navigateTo('SessionSearchContainer');
export const navigateToSearchSessionContainer = pushTo('SearchForSessionContainer');
export const navigateToSearchMentorContainer = pushTo('SearchForMentorContainer');
export const navigateToSessionDetails = pushTo('SessionDetailsContainer');
export const navigateToSessionAttendees = navigateTo('SessionAttendeesContainer');
export const navigateToStudentProfileContainer = navigateTo('StudentProfileContainer');

/** Closes the page of a session that no longer exists, so that Back does not return to it. */
export const leaveToMentorProgram = popCurrentAndNavigateTo('MentorProgramContainer');
export const navigateToCreateUpdateMentorProfile = navigateTo('CreateUpdateMentorProfileContainer');
export const navigateToMentorProfile = navigateTo('MentorProfileContainer');
export const navigateToCreateSession = navigateTo('CreateSessionContainer');
