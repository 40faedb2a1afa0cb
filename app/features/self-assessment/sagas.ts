import { call, put, select } from 'typed-redux-saga';

import { handleErrors, tellRefusal } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { look, sender, sendingOnce } from '@/core/backend/sender';
import { answer, quietly, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { assessedDate } from '@/features/office-reservation/public';

import * as actions from './actions';
import * as api from './api';
import { assessmentData, assessmentDay } from './selectors';
import type { AssessmentDay, SelfAssessmentData, ShuttleRefusal, ShuttleWish } from './types';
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

const getSelectedTransportationModeSaga = loader(actions.getSelectedTransportationMode, {
  run: ({ ID }) => request(api.getSelectedTransportationMode, ID),
  failed: quietly,
});

const getBranchingQuestionsSaga = worker(actions.getBranchingQuestions, {
  once: true,
  busy: true,
  *run({ answerID, callback }) {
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

const hasCodeFor = (verdict: SelfAssessmentData | false | undefined, day: AssessmentDay) =>
  isAllowed(verdict) &&
  verdict.responseStatus === 'COMPLETE' &&
  verdict.requestedDate?.startsWith(assessedDate(day));

const getSelfAssessmentDataSaga = worker(actions.getSelfAssessmentSubmittedData, {
  latest: true,
  busy: true,
  *run({ data: query, callBack }) {
    const { data } = yield* request(api.requestSelfAssessmentSubmittedData, query);
    yield* put(actions.setSelfAssessmentSubmittedData(data ?? false));
    const isOpen = isAllowed(data) && data.responseStatus !== 'COMPLETE';
    yield* answer(callBack, !!data?.assessmentStatus && !isOpen, isOpen);
  },
  *failed(failure, { data: query, callBack }) {
    // A user without a connection at the door can still show a code that was loaded before.
    const isKnown = hasCodeFor(yield* select(assessmentData), query.requestedDate);
    if (!failure.reply && isKnown) return yield* answer(callBack, true, false);
    if (failure.status !== 400) return yield* handleErrors(failure);
    yield* put(actions.setSelfAssessmentSubmittedData(false));
    yield* answer(callBack, false, false);
  },
});

const sendSelfAssessmentAnswersSaga = worker(actions.sendSelfAssessmentAnswers, {
  once: true,
  busy: true,
  *run({ answers, callback }) {
    const requestedDate = yield* select(assessmentDay);
    const body = { answers, requestedDate, transportationID: '' } as const;
    const { data = {} } = yield* request(api.postSelfAssessmentQuestionnaireAnswers, body);
    yield* put(actions.setSelfAssessmentSubmittedData(data));
    // Without a verdict the questions stay open.
    if (data.assessmentStatus) yield* answer(callback, data.assessmentStatus);
  },
  *failed(failure, { callback }) {
    const { errorCode, reply } = failure;
    if (errorCode !== NOT_PASSED) return yield* handleErrors(failure);
    const data: SelfAssessmentData = Object(reply?.data);
    yield* put(actions.setSelfAssessmentSubmittedData({ ...data, errorCode }));
    yield* answer(callback, 'Not Allowed');
  },
});

const updateSelfAssessmentTransportationSaga = worker(actions.updateSelfAssessmentTransportation, {
  once: true,
  busy: true,
  *run({ transportationID, callback }) {
    const ID = yield* verdictID();
    const requestedDate = yield* select(assessmentDay);
    yield* request(api.sendSelfAssessmentTransportationUpdate, ID, { transportationID });
    // The transport may have changed the verdict.
    const { data } = yield* request(api.requestSelfAssessmentSubmittedData, { requestedDate });
    yield* put(actions.setSelfAssessmentSubmittedData(data ?? false));
    yield* answer(callback);
  },
});

const withdraw = sendingOnce({
  send: ({ ID = '' }: SelfAssessmentData) => request(api.deleteAssessment, ID),
  // The backend refuses to cancel twice. Then the cancelled code would stay on the screen.
  *recover({ ID, requestedDate: date }) {
    const told = (['today', 'tomorrow'] as const).find((day) =>
      date?.startsWith(assessedDate(day)),
    );
    const day = { requestedDate: told ?? (yield* select(assessmentDay)) };
    const data = yield* look(request(api.requestSelfAssessmentSubmittedData, day));
    return data?.ID === ID ? undefined : {};
  },
});

const deleteAssessmentDataSaga = worker(actions.deleteSelfAssessmentData, {
  once: true,
  *run({ callBack }) {
    const verdict = (yield* select(assessmentData)) || {};
    yield* withdraw(verdict);
    // The user may have opened another day in the meantime.
    if ((yield* verdictID()) === verdict.ID)
      yield* put(actions.setSelfAssessmentSubmittedData(false));
    yield* answer(callBack);
  },
  failed: tellRefusal,
});

function* verdictID() {
  const verdict = yield* select(assessmentData);
  return (verdict && verdict.ID) || '';
}

const reserveSeat = sendingOnce({
  send: (wish: ShuttleWish & { reserveDate: AssessmentDay }) =>
    request(api.postShuttleCarSelectionAnswers, wish),
  // A user can have one seat a day: the backend refuses a second.
  *recover({ reserveDate: requestedDate }) {
    const data = yield* look(request(api.requestSelfAssessmentSubmittedData, { requestedDate }));
    return data?.carSchedule?.ID ? { data: data.carSchedule } : undefined;
  },
});

const sendShuttleCarSelectionAnswersSaga = worker(actions.sendShuttleCarSelectionAnswers, {
  once: true,
  busy: true,
  *run({ wish, callback }) {
    const reserveDate = yield* select(assessmentDay);
    const { data } = yield* reserveSeat({ ...wish, reserveDate });
    yield* answer(callback, data ? { booking: data } : { refusal: {} });
  },
  *failed(failure, { callback }) {
    const { status, errorCode, reply } = failure;
    if (status !== 400) return yield* handleErrors(failure);
    const data: ShuttleRefusal = Object(reply?.data);
    yield* answer(callback, { refusal: { ...data, errorCode } });
  },
});

const sendShuttleCarConfirmationSaga = sender(actions.sendShuttleCarConfirmation, {
  send: ({ ID }) => request(api.postShuttleCarConfirmation, ID),
});

const sendShuttleCarCancellationSaga = worker(actions.sendShuttleCarCancellation, {
  once: true,
  busy: true,
  *run({ ID }) {
    yield* request(api.postShuttleCarCancellation, ID);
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
