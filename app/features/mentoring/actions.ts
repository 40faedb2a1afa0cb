import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';
import type { Upload } from '@/platform/files/types';

import type {
  Mentor,
  MentoringSession,
  MentorProfile,
  MentorProfileBody,
  MentorSummary,
  NewSession,
  SessionAttendee,
  SessionCategory,
  SessionDetails,
  SessionLimit,
} from './types';

export const requestMentorSpotlight = createLoadAction<MentorSummary[]>(
  'MENTOR/GET_MENTOR_SPOTLIGHT',
);

export const requestClassCategories = createLoadAction<SessionCategory[]>(
  'MENTOR/REQUEST_CLASS_CATEGORIES',
);
export const requestDashboardSessions = createLoadAction<MentoringSession[], { category?: string }>(
  'MENTOR/REQUEST_DASHBOARD_SESSIONS',
);
export const requestSearchResults = createLoadAction<MentoringSession[], { keyword: string }>(
  'MENTOR/REQUEST_SEARCH_RESULTS',
);
export const requestSearchMentor = createLoadAction<MentorSummary[], { keyword: string }>(
  'MENTOR/REQUEST_SEARCH_MENTOR',
);
/** The upcoming sessions of a mentor. The `head` is the mentor. */
export const requestLatestMentorSessions = createLoadAction<
  MentoringSession[],
  { mentorID: string },
  Mentor
>('MENTOR/GET_MENTOR_LATEST_SESSIONS');

/** With `isMentor` it loads the mentor's view of the session. */
export const requestSessionDetails = createLoadAction<
  SessionDetails,
  {
    id: string;
    isMentor: boolean;
    /** Closes the screen that shows it, if the session no longer exists. */
    leave: () => void;
  }
>('MENTOR/REQUEST_SESSION_DETAILS');
export const requestSessionAttendees = createLoadAction<SessionAttendee[], { id: string }>(
  'MENTOR/REQUEST_SESSION_ATTENDEES',
);

interface Enrolment {
  id: string;
  /** Called with the result, or with the error code. */
  callback: (answer: 'ENROLLED' | 'UNENROLLED' | number) => void;
}

export const requestToEnrollSession = createAction<Enrolment>('MENTOR/REQUEST_TO_ENROLL_SESSION');
export const requestToUnenrollSession = createAction<Enrolment>(
  'MENTOR/REQUEST_TO_UNENROLL_SESSION',
);

/** The sessions that the user is enrolled in. */
export const requestStudentSessionListActive = createLoadAction<MentoringSession[]>(
  'STUDENT/GET_STUDENT_SESSION_ACTIVE',
);
export const requestStudentSessionListFinished = createLoadAction<MentoringSession[]>(
  'STUDENT/GET_STUDENT_SESSION_FINISHED',
);

/** The user's own profile as a mentor. Loaded without a `profile`, the user is not a mentor. */
export const requestMentorProfile = createLoadAction<{ profile?: MentorProfile }>(
  'MENTOR/GET_MENTOR_PROFILE',
);
export const saveMentorProfile = createAction<{
  data: MentorProfileBody;
  /** False when the user applies to become a mentor. */
  isEditing: boolean;
  /** Called after saving, with true if the profile could be reloaded. */
  callback: (isReloaded: boolean) => void;
}>('MENTOR/SAVE_MENTOR_PROFILE');
export const deleteMentorCertificate = createAction<{ id: string; callback: () => void }>(
  'MENTOR/DELETE_MENTOR_CERTIFICATE',
);

/** The user's own sessions as a mentor. */
export const requestMentorSessionListActive = createLoadAction<MentoringSession[]>(
  'MENTOR/GET_MENTOR_SESSION_LIST_ACTIVE',
);
export const requestMentorSessionListFinished = createLoadAction<MentoringSession[]>(
  'MENTOR/GET_MENTOR_SESSION_LIST_FINISHED',
);
export const requestToCreateSession = createAction<{
  body: NewSession;
  callback: (errorCode?: number) => void;
}>('MENTOR/REQUEST_TO_CREATE_SESSION');
export const requestToUpdateSession = createAction<{
  id: string;
  body: SessionLimit;
  callback: () => void;
}>('MENTOR/REQUEST_TO_UPDATE_SESSION');
export const requestToCancelSession = createAction<{
  id: string;
  callback: (errorCode?: number) => void;
  onLost: () => void;
}>('MENTOR/REQUEST_TO_CANCEL_SESSION');

export const requestToUploadSessionImage = createAction<{
  file: Upload;
  callback: (imageId: string, imageUrl: string) => void;
}>('MENTOR/REQUEST_TO_UPLOAD_SESSION_IMAGE');
export const requestToDeleteSessionImage = createAction<{ id: string; callback: () => void }>(
  'MENTOR/REQUEST_TO_DELETE_SESSION_IMAGE',
);
/** The company's buildings where a session can take place. */
export const requestBuildings = createLoadAction<{ id: string; name: string }[]>(
  'STUDENT/REQUEST_BUILDINGS',
);
