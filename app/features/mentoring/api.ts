/*
 * Describes the backend requests for mentoring: sessions, enrolment, mentors, certificates, covers
 * and buildings. The request functions take the token first, so that a saga can hand the function
 * to `request` together with the remaining arguments. They choose address and method and state the
 * type of the answer, but do not reshape it. Where field names differ from the app's own types,
 * the answer type says so and the caller has to rename them.
 */
import { Api, formDataApi, path, type Envelope, type Token } from '@/core/backend/api';
import { EnvConfig } from '@/core/settings';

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

/**
 * Some addresses serve several purposes, and the method decides which: on the mentor's session
 * list GET loads and POST creates, and on a single one GET loads, PUT changes and DELETE cancels.
 */
const ApiEndpoint = {
  MENTORING_MENTOR_PROFILE: '/cms/mentoring/asmentor',
  MENTORING_CERTIFICATE: (id: string) => path`/cms/mentoring/asmentor/certificate/${id}`,
  MENTORING_MENTOR_SESSIONS: '/cms/mentoring/asmentor/session',
  MENTORING_MENTOR_SESSION: (id: string) => path`/cms/mentoring/asmentor/session/${id}`,
  MENTORING_DASHBOARD_SESSIONS: '/cms/mentoring/session',
  MENTORING_SESSION: (id: string) => path`/cms/mentoring/session/${id}`,
  MENTORING_CLASS_CATEGORY: '/cms/mentoring/category',
  MENTORING_SESSION_IMAGES: '/cms/mentoring/session/image',
  MENTORING_SESSION_IMAGE: (id: string) => path`/cms/mentoring/session/image/${id}`,
  MENTORING_SESSION_ATTENDEES: (id: string) => path`/cms/mentoring/session/${id}/attendees`,
  STUDENT_SESSIONS: '/cms/mentoring/mysession',
  MENTORING_SESSION_ENROLL: (id: string) => path`/cms/mentoring/mysession/${id}/enroll`,
  MENTORING_SESSION_UNENROLL: (id: string) => path`/cms/mentoring/mysession/${id}/unenroll`,
  MENTOR_SPOTLIGHT: '/cms/mentor/spotlight',
  SEARCH_MENTORS: '/cms/mentoring/mentor',
  LATEST_SESSION_MENTOR: (id: string) => path`/cms/mentoring/asmentor/${id}/session`,
  SEARCH_BUILDINGS: '/cms/mentoring/building',
};

/**
 * Lists that load page by page start at page 1, while the categories are asked for with 0 for both
 * numbers.
 */
type Page = Record<'pageNo' | 'pageSize', number>;

/** The address of a cover. It needs no sign-in. */
export const sessionImageAddress = (id: string) =>
  `${EnvConfig.BASE_URL}${ApiEndpoint.MENTORING_SESSION_IMAGES}/${encodeURIComponent(id)}`;

/**
 * Serves the dashboard, which narrows by `category`, and the search, which narrows by `filter`. An
 * undefined value is left out of the address, so without a category the query is just
 * `pageNo=1&pageSize=60&status=ACTIVE`.
 */
export const requestMentorDashboardSessionsAPI = (
  token: Token,
  query: Page & { category?: string; filter?: string; status: 'ACTIVE' },
) =>
  Api<Envelope<MentoringSession[]>>(ApiEndpoint.MENTORING_DASHBOARD_SESSIONS, 'GET', token, query);

export const getClassCategoriesAPI = (token: Token, query: Page & { order: 'ASC' }) =>
  Api<Envelope<SessionCategory[]>>(ApiEndpoint.MENTORING_CLASS_CATEGORY, 'GET', token, query);

/** Mentors load their own sessions from another address. */
export const requestSessionDetailsAPI = (token: Token, id: string, isMentor: boolean) =>
  Api<Envelope<SessionDetails>>(
    isMentor ? ApiEndpoint.MENTORING_MENTOR_SESSION(id) : ApiEndpoint.MENTORING_SESSION(id),
    'GET',
    token,
  );

/**
 * The attendees are wrapped in an object instead of being the data itself, and the field may be
 * absent. The caller has to unwrap them before a list can use them.
 */
export const requestSessionAttendeesAPI = (token: Token, query: Page, id: string) =>
  Api<Envelope<{ attendeeProfiles?: SessionAttendee[] }>>(
    ApiEndpoint.MENTORING_SESSION_ATTENDEES(id),
    'GET',
    token,
    query,
  );

/**
 * These rows carry `sessionName` where other session lists have `name`, so they do not fit
 * `MentoringSession` until renamed. Finished sessions are asked for with "UNACTIVE" here, but with
 * "FINISH" in the mentor's own list.
 */
export const requestStudentSessionsAPI = (
  token: Token,
  query: Page & { status: 'ACTIVE' | 'UNACTIVE' },
) =>
  Api<Envelope<(Omit<MentoringSession, 'name'> & { sessionName: string })[]>>(
    ApiEndpoint.STUDENT_SESSIONS,
    'GET',
    token,
    query,
  );

export const requestToEnrollSessionAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.MENTORING_SESSION_ENROLL(id), 'POST', token);

export const requestToUnenrollSessionAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.MENTORING_SESSION_UNENROLL(id), 'POST', token);

export const requestSpotlightDetailsAPI = (token: Token) =>
  Api<Envelope<MentorSummary[]>>(ApiEndpoint.MENTOR_SPOTLIGHT, 'GET', token);

/**
 * The number of sessions is called `session` in this answer and `sessions` in `MentorSummary`. The
 * type keeps the two apart, so forgetting to rename it is a compile error.
 */
export const requestMentorSearchAPI = (
  token: Token,
  query: Page & { filter?: string; status: 'APPROVED' },
) =>
  Api<Envelope<(Omit<MentorSummary, 'sessions'> & { session: number })[]>>(
    ApiEndpoint.SEARCH_MENTORS,
    'GET',
    token,
    query,
  );

/**
 * The answer is one mentor with the sessions nested inside, not a list. Paging applies to the
 * nested `sessionInfo`.
 */
export const requestLatestSessionMentorAPI = (
  token: Token,
  mentorID: string,
  query: Page & { status: 'ACTIVE' },
) =>
  Api<Envelope<Mentor & { sessionInfo?: MentoringSession[] }>>(
    ApiEndpoint.LATEST_SESSION_MENTOR(mentorID),
    'GET',
    token,
    query,
  );

export const requestMentorProfileAPI = (token: Token) =>
  Api<Envelope<MentorProfile>>(ApiEndpoint.MENTORING_MENTOR_PROFILE, 'GET', token);

/**
 * A first application creates the profile with POST, and a later change replaces it with PUT at
 * the same address. The null fills the place of the query, because the body is the fifth argument.
 */
export const requestSaveMentorProfileAPI = (
  token: Token,
  body: MentorProfileBody,
  isEditing: boolean,
) =>
  Api<Envelope>(
    ApiEndpoint.MENTORING_MENTOR_PROFILE,
    isEditing ? 'PUT' : 'POST',
    token,
    null,
    body,
  );

export const requestDeleteMentorCertificateAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.MENTORING_CERTIFICATE(id), 'DELETE', token);

/**
 * Takes "FINISH" for past sessions; the "UNACTIVE" of the attendee's list does not compile here.
 */
export const requestMentorSessionsAPI = (
  token: Token,
  query: Page & { status: 'ACTIVE' | 'FINISH' },
) => Api<Envelope<MentoringSession[]>>(ApiEndpoint.MENTORING_MENTOR_SESSIONS, 'GET', token, query);

export const requestToCreateSessionAPI = (token: Token, body: NewSession) =>
  Api<Envelope>(ApiEndpoint.MENTORING_MENTOR_SESSIONS, 'POST', token, null, body);

/**
 * Takes a `SessionLimit` and not a whole `NewSession`, so the type restricts what can be changed
 * after creation.
 */
export const requestToUpdateSessionAPI = (token: Token, id: string, body: SessionLimit) =>
  Api<Envelope>(ApiEndpoint.MENTORING_MENTOR_SESSION(id), 'PUT', token, null, body);

export const requestToCancelSessionAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.MENTORING_MENTOR_SESSION(id), 'DELETE', token);

/**
 * Sends a form instead of a JSON body and therefore goes through `formDataApi`. Its answer type
 * has no envelope: `imageId` and `imageUrl` are at the top level, not under `data`.
 */
export const requestToUploadSessionImageAPI = (token: Token, form: FormData) =>
  formDataApi<{ imageId: string; imageUrl: string }>(
    ApiEndpoint.MENTORING_SESSION_IMAGES,
    'POST',
    token,
    form,
  );

export const requestToDeleteSessionImageAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.MENTORING_SESSION_IMAGE(id), 'DELETE', token);

export const requestBuildingListAPI = (token: Token) =>
  Api<Envelope<{ id: string; name: string }[]>>(ApiEndpoint.SEARCH_BUILDINGS, 'GET', token);
