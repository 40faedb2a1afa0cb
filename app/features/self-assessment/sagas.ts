/*
 * Handles the requests of the self-assessment: loading questions and transports, sending answers,
 * and booking or cancelling a shuttle seat. The verdict of a day in the store is the shared state.
 * Sagas write it before they call back, so a screen that moves on in its callback already finds
 * the new verdict. Updates and deletions take the verdict's ID from the store, which means it has
 * to be there first.
 */
import { call, put, select } from 'typed-redux-saga';

import { handleErrors, tellRefusal } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { look, sender, sendingOnce } from '@/core/backend/sender';
import { answer, quietly, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';

import * as actions from './actions';
import * as api from './api';
import { assessmentData } from './selectors';
import type { SelfAssessmentData, ShuttleRefusal, ShuttleWish } from './types';
import { isAllowed } from './verdict';

/** The error code if the answers alone forbid the office, whatever the transport. */
const NOT_PASSED = 21010;

const getQuestionnaireSaga = loader(actions.getSelfAssessmentQuestionnaire, {
  run: () => request(api.requestSelfAssessmentQuestionnaire),
});

const getTransportationModesSaga = loader(actions.getTransportationModes, {
  run: () => request(api.requestTransportationMode),
});

const getAvailableRoutesSaga = loader(actions.getAvailableRoutes, {
  run: () => request(api.requestAvailableRoutes),
});

/**
 * A failure goes to `quietly`, not to the usual error handling: the name of the transport is a
 * detail of the result.
 */
const getSelectedTransportationModeSaga = loader(actions.getSelectedTransportationMode, {
  run: ({ ID }) => request(api.getSelectedTransportationMode, ID),
  failed: quietly,
});

const getBranchingQuestionsSaga = worker(actions.getBranchingQuestions, {
  once: true,
  busy: true,
  *run({ answerID, callback }) {
    // A reply without data counts as an answer without follow-up questions.
    const { data = [] } = yield* request(api.getBranchingQuestion, { answerID });
    yield* answer(callback, data);
  },
  *failed(failure, { callback }) {
    // Without a reply, the user has to tap again. After a refusal, the answer counts without follow-up questions.
    if (!failure.reply) return yield* handleErrors(failure);
    yield* call(quietly, failure);
    yield* answer(callback, []);
  },
});

const getSelfAssessmentDataSaga = worker(actions.getSelfAssessmentSubmittedData, {
  latest: true,
  busy: true,
  // Calls back with two flags: there is a result to show, and the assessment is still open.
  // Allowed and `COMPLETE` gives `true, false`; allowed and `PENDING` gives `false, true`; `Not
  // Allowed` gives `true, false` even while pending.
  *run({ data: { requestedDate: date }, callBack }) {
    const { data } = yield* request(api.requestSelfAssessmentSubmittedData, date);
    // `false` records that the day was looked up and has no verdict, while undefined would mean
    // not loaded.
    yield* put(actions.setSelfAssessmentSubmittedData({ date, verdict: data ?? false }));
    const isOpen = isAllowed(data) && data.responseStatus !== 'COMPLETE';
    yield* answer(callBack, !!data?.assessmentStatus && !isOpen, isOpen);
  },
  *failed(failure, { data: { requestedDate: date }, callBack }) {
    // A user without a connection at the door can still show a code that was loaded before.
    const known = yield* select(assessmentData(date));
    const hasCode = isAllowed(known) && known.responseStatus === 'COMPLETE';
    if (!failure.reply && hasCode) return yield* answer(callBack, true, false);
    // A 400 means that the day has no assessment. Other failures leave the stored verdict
    // untouched and skip the callback, so the caller stays where it is.
    if (failure.status !== 400) return yield* handleErrors(failure);
    yield* put(actions.setSelfAssessmentSubmittedData({ date, verdict: false }));
    yield* answer(callBack, false, false);
  },
});

const sendSelfAssessmentAnswersSaga = worker(actions.sendSelfAssessmentAnswers, {
  once: true,
  busy: true,
  *run({ date, answers, callback }) {
    const reply = yield* request(api.postSelfAssessmentQuestionnaireAnswers, date, answers);
    // A reply without data becomes an empty verdict, so reading its status below does not throw.
    const { data: verdict = {} } = reply;
    yield* put(actions.setSelfAssessmentSubmittedData({ date, verdict }));
    // Without a verdict the questions stay open.
    if (verdict.assessmentStatus) yield* answer(callback, verdict.assessmentStatus);
  },
  // A refusal with `NOT_PASSED` is a result, not an error: it is stored and reported as "Not
  // Allowed".
  *failed(failure, { date, callback }) {
    const { errorCode, reply } = failure;
    if (errorCode !== NOT_PASSED) return yield* handleErrors(failure);
    // `Object(undefined)` is an empty object, so the spread works without a reply body. The error
    // code comes last and wins over a field of that name.
    const verdict: SelfAssessmentData = { ...Object(reply?.data), errorCode };
    yield* put(actions.setSelfAssessmentSubmittedData({ date, verdict }));
    yield* answer(callback, 'Not Allowed');
  },
});

const updateSelfAssessmentTransportationSaga = worker(actions.updateSelfAssessmentTransportation, {
  once: true,
  busy: true,
  *run({ date, transportationID, callback }) {
    // The ID is read from the stored verdict, because the update addresses the assessment and not
    // the day.
    const ID = yield* verdictID(date);
    yield* request(api.sendSelfAssessmentTransportationUpdate, ID, { transportationID });
    // The transport may have changed the verdict.
    const { data } = yield* request(api.requestSelfAssessmentSubmittedData, date);
    yield* put(actions.setSelfAssessmentSubmittedData({ date, verdict: data ?? false }));
    yield* answer(callback);
  },
});

const withdraw = sendingOnce({
  send: ({ ID }: { date: string; ID: string }) => request(api.deleteAssessment, ID),
  // The backend refuses to cancel twice. Then the cancelled code would stay on the screen.
  *recover({ date, ID }) {
    const data = yield* look(request(api.requestSelfAssessmentSubmittedData, date));
    // The same ID means that the assessment still exists. Another ID, or none, means that it is
    // gone, and the empty object stands in for the reply to the deletion.
    return data?.ID === ID ? undefined : {};
  },
});

const deleteAssessmentDataSaga = worker(actions.deleteSelfAssessmentData, {
  // Keyed by day, so a running cancellation for one date is told apart from one for another.
  once: ({ date }) => date,
  *run({ date, callBack }) {
    // The verdict is cleared after the backend has agreed. On a refusal the code stays in the
    // store and on the screen.
    yield* withdraw({ date, ID: yield* verdictID(date) });
    yield* put(actions.setSelfAssessmentSubmittedData({ date, verdict: false }));
    yield* answer(callBack);
  },
  failed: tellRefusal,
});

/**
 * Returns an empty string if the verdict is not loaded, is `false` or has no ID.
 */
function* verdictID(date: string) {
  const verdict = yield* select(assessmentData(date));
  return (verdict && verdict.ID) || '';
}

/** The code has to show without a connection, too, so the verdict is kept up to date. */
function* changeVerdict(date: string, change: SelfAssessmentData) {
  // Spreading `false` or undefined adds nothing, so this works without a stored verdict. The
  // change comes last, so `carSchedule: undefined` does remove a seat.
  const verdict = { ...(yield* select(assessmentData(date))), ...change };
  yield* put(actions.setSelfAssessmentSubmittedData({ date, verdict }));
}

const reserveSeat = sendingOnce({
  send: ({ date, wish }: { date: string; wish: ShuttleWish }) =>
    request(api.postShuttleCarSelectionAnswers, date, wish),
  // A user can have one seat a day: the backend refuses a second.
  *recover({ date }) {
    const data = yield* look(request(api.requestSelfAssessmentSubmittedData, date));
    // Wraps the seat that was found like the reply to the booking, so the caller reads `data` in
    // both cases. A schedule without an ID is no seat.
    return data?.carSchedule?.ID ? { data: data.carSchedule } : undefined;
  },
});

const sendShuttleCarSelectionAnswersSaga = worker(actions.sendShuttleCarSelectionAnswers, {
  once: true,
  busy: true,
  *run({ date, wish, callback }) {
    // The callback gets undefined for success and an object for a refusal. A reply without a seat
    // therefore passes `{}`, a refusal without a reason.
    const { data: carSchedule } = yield* reserveSeat({ date, wish });
    if (carSchedule) yield* changeVerdict(date, { carSchedule });
    yield* answer(callback, carSchedule ? undefined : {});
  },
  *failed(failure, { callback }) {
    const { status, errorCode, reply } = failure;
    // A 400 is an answer about the booking and goes to the callback with its error code. Other
    // failures get the general error handling.
    if (status !== 400) return yield* handleErrors(failure);
    const data: ShuttleRefusal = Object(reply?.data);
    yield* answer(callback, { ...data, errorCode });
  },
});

const sendShuttleCarConfirmationSaga = sender(actions.sendShuttleCarConfirmation, {
  *send({ date, ID }) {
    yield* request(api.postShuttleCarConfirmation, ID);
    // Runs after the backend has confirmed. `COMPLETE` is what lets the code show later without a
    // connection.
    yield* changeVerdict(date, { responseStatus: 'COMPLETE' });
  },
});

const sendShuttleCarCancellationSaga = worker(actions.sendShuttleCarCancellation, {
  once: true,
  busy: true,
  *run({ date, ID }) {
    yield* request(api.postShuttleCarCancellation, ID);
    // Takes the seat out of the verdict but keeps the rest, since the assessment itself still
    // stands.
    yield* changeVerdict(date, { carSchedule: undefined });
  },
});

export const selfAssessmentSagas = [
  getQuestionnaireSaga,
  getTransportationModesSaga,
  getAvailableRoutesSaga,
  getSelectedTransportationModeSaga,
  getBranchingQuestionsSaga,
  getSelfAssessmentDataSaga,
  sendSelfAssessmentAnswersSaga,
  updateSelfAssessmentTransportationSaga,
  deleteAssessmentDataSaga,
  sendShuttleCarSelectionAnswersSaga,
  sendShuttleCarConfirmationSaga,
  sendShuttleCarCancellationSaga,
];
