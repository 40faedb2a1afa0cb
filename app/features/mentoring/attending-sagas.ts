/*
 * Loads what attendees see of mentoring and sends their enrolments. Loaders answer the load
 * actions with a page of data, after renaming or unwrapping fields where the backend's names
 * differ from the app's types. Senders report the outcome of an enrolment to the callback in the
 * action. Failures go to the shared error handling unless a worker knows better: having no
 * sessions yet counts as an empty list, and a vanished session leads to its own alert. The
 * dashboard's loaders also share a remembered destination, set when the sign-in ends there and
 * cleared by the next successful load of sessions.
 */
import { put, type SagaGenerator } from 'typed-redux-saga';

import type { Failure } from '@/core/backend/api';
import { endsSignIn, handleErrors } from '@/core/backend/handle-errors';
import { orEmpty, orNone, request } from '@/core/backend/request';
import { sender } from '@/core/backend/sender';
import { answerCodes } from '@/core/backend/worker';
import { markStale } from '@/core/loading/data-version';
import { loader } from '@/core/loading/loader';
import { navigationRef } from '@/core/navigation/navigation';
import { showCustomAlert } from '@/core/overlay-actions';
import { setDashboardNavigate } from '@/features/meeting-rooms/public';

import * as actions from './actions';
import * as api from './api';
import { NO_SESSIONS } from './none-yet';
import { goneAlert } from './session-alerts';

/**
 * Needed in two places: opening a vanished session shows an alert that leaves the screen, and
 * enrolling in one passes the code to the callback.
 */
const SESSION_GONE = 70007;

/**
 * Serves both as the route name to compare with and as the destination to store, so it must match
 * the name under which the screen is registered.
 */
const DASHBOARD = 'MentoringDashboardContainer';

/** If the session expires while the dashboard loads, the next sign-in opens the dashboard again. */
function* dashboardFailed(failure: Failure): SagaGenerator<void> {
  // This comes first: `handleErrors` signs out, which ends this worker.
  if (endsSignIn(failure) && navigationRef.getCurrentRoute()?.name === DASHBOARD)
    yield* put(setDashboardNavigate(DASHBOARD));
  yield* handleErrors(failure);
}

const getSpotlightMentorsSaga = loader(actions.requestMentorSpotlight, {
  run: () => orEmpty(request(api.requestSpotlightDetailsAPI), []),
  // A failure that does not end the sign-in raises no alert here, so the rest of the dashboard
  // stays usable without the spotlight.
  failed: (failure) => (endsSignIn(failure) ? dashboardFailed(failure) : undefined),
});

const requestClassCategoriesSaga = loader(actions.requestClassCategories, {
  failed: dashboardFailed,
  run: () => request(api.getClassCategoriesAPI, { pageSize: 0, pageNo: 0, order: 'ASC' }),
});

const requestDashboardSessionsSaga = loader(actions.requestDashboardSessions, {
  isPaged: true,
  *run({ category, pageNo }) {
    // Without `as const` the status would widen to a plain string, which the request function does
    // not accept.
    const query = { pageNo, pageSize: 60, category, status: 'ACTIVE' } as const;
    const page = yield* request(api.requestMentorDashboardSessionsAPI, query);
    // Comes after the request, so a failed load keeps the remembered destination. Clearing it
    // earlier would lose the way back if the sign-in ended during this very request.
    yield* put(setDashboardNavigate(undefined));
    return page;
  },
  failed: dashboardFailed,
});

const requestSearchResultsSaga = loader(actions.requestSearchResults, {
  isPaged: true,
  // An empty keyword becomes undefined, which leaves the filter out of the address instead of
  // sending an empty one.
  run: ({ keyword, pageNo }) =>
    request(api.requestMentorDashboardSessionsAPI, {
      pageNo,
      pageSize: 10,
      filter: keyword || undefined,
      status: 'ACTIVE',
    }),
});

const requestSearchResultsMentorSaga = loader(actions.requestSearchMentor, {
  isPaged: true,
  // Renames the count in each row: `{ id: 'm1', session: 4 }` becomes `{ id: 'm1', sessions: 4 }`.
  // The spread of `page` keeps the paging fields of the answer, and missing data becomes an empty
  // list.
  *run({ keyword, pageNo }) {
    const filter = keyword || undefined;
    const query = { pageNo, pageSize: 50, filter, status: 'APPROVED' } as const;
    const page = yield* request(api.requestMentorSearchAPI, query);
    return {
      ...page,
      data: (page.data ?? []).map(({ session, ...mentor }) => ({ ...mentor, sessions: session })),
    };
  },
});

const requestLatestSessionsMentorSaga = loader(actions.requestLatestMentorSessions, {
  isPaged: true,
  // A mentor without sessions is reported as an error by the backend. `orNone` turns that code
  // into undefined data, so the list is empty and `head` is undefined. Screens therefore cannot
  // rely on the head being there.
  *run({ mentorID, pageNo }) {
    const query = { pageNo, pageSize: 20, status: 'ACTIVE' } as const;
    const asked = request(api.requestLatestSessionMentorAPI, mentorID, query);
    const { data: mentor } = yield* orNone(asked, undefined, NO_SESSIONS);
    return { data: mentor?.sessionInfo ?? [], head: mentor };
  },
});

const requestSessionDetailsSaga = loader(actions.requestSessionDetails, {
  run: ({ id, isMentor }) => request(api.requestSessionDetailsAPI, id, isMentor),
  // Codes other than the vanished session take the usual way. For that one, `leave` from the
  // action goes into the alert, so that the user gets off a screen that has nothing to show.
  *failed(failure, { leave }) {
    if (failure.errorCode !== SESSION_GONE) return yield* handleErrors(failure);
    // The list below may still show it, so it has to reload.
    markStale();
    yield* put(showCustomAlert(goneAlert(leave)));
  },
});

const requestSessionAttendeesSaga = loader(actions.requestSessionAttendees, {
  isPaged: true,
  *run({ id, pageNo }) {
    const query = { pageNo, pageSize: 10 };
    // The id follows the query because the request function declares them in that order.
    const page = yield* request(api.requestSessionAttendeesAPI, query, id);
    return { ...page, data: page.data?.attendeeProfiles ?? [] };
  },
});

/**
 * Refusals that the screen explains in its own words. The code itself reaches the callback as a
 * number. Enrolling and unenrolling share the list, although 70012, not being enrolled, fits only
 * the latter.
 */
const refusals = answerCodes(SESSION_GONE, 70008, 70009, 70010, 70011, 70012);

/**
 * The session's id is the key for `once`, so requests for different sessions have different keys.
 */
const requestToEnrollSessionSaga = sender(actions.requestToEnrollSession, {
  once: ({ id }) => id,
  send: ({ id }) => request(api.requestToEnrollSessionAPI, id),
  tells: () => 'ENROLLED',
  failed: refusals,
});

const requestToUnenrollSessionSaga = sender(actions.requestToUnenrollSession, {
  once: ({ id }) => id,
  send: ({ id }) => request(api.requestToUnenrollSessionAPI, id),
  tells: () => 'UNENROLLED',
  failed: refusals,
});

/**
 * Shared by the upcoming and the finished list, which differ only in the status. Each row is
 * renamed from `{ id: 'a', sessionName: 'Session a' }` to `{ id: 'a', name: 'Session a' }`;
 * without this the list would have no titles.
 */
function* studentSessions(status: 'ACTIVE' | 'UNACTIVE', pageNo: number) {
  const query = { pageNo, pageSize: 10, status };
  // The default covers an answer without data, and `orNone` covers the error code for having no
  // sessions. Both end as an empty list instead of a failed one.
  const { data = [] } = yield* orNone(
    request(api.requestStudentSessionsAPI, query),
    [],
    NO_SESSIONS,
  );
  return { data: data.map(({ sessionName, ...session }) => ({ ...session, name: sessionName })) };
}

const requestStudentSessionsActiveSaga = loader(actions.requestStudentSessionListActive, {
  isPaged: true,
  run: ({ pageNo }) => studentSessions('ACTIVE', pageNo),
});

const requestStudentSessionsFinishedSaga = loader(actions.requestStudentSessionListFinished, {
  isPaged: true,
  run: ({ pageNo }) => studentSessions('UNACTIVE', pageNo),
});

/**
 * The workers are not exported one by one, so a new one has to be added here to be started at all.
 */
export const attendingSagas = [
  getSpotlightMentorsSaga,
  requestClassCategoriesSaga,
  requestDashboardSessionsSaga,
  requestSearchResultsSaga,
  requestSearchResultsMentorSaga,
  requestLatestSessionsMentorSaga,
  requestSessionDetailsSaga,
  requestSessionAttendeesSaga,
  requestToEnrollSessionSaga,
  requestToUnenrollSessionSaga,
  requestStudentSessionsActiveSaga,
  requestStudentSessionsFinishedSaga,
];
