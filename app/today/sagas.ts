/*
 * Answers the actions of the user's day: a worker takes an action, calls the backend and puts the
 * reply into the health state or hands it to whoever asked. Loads for which the backend may have
 * no record turn that into an empty value, so that the state can tell "none" from "not loaded".
 * Submissions store their result before they call back, so the caller finds the new state in
 * place.
 */
import { put, select } from 'typed-redux-saga';

import type { Failure } from '@/core/backend/api';
import { handleErrors, tellRefusal } from '@/core/backend/handle-errors';
import { orNone, request } from '@/core/backend/request';
import { answer, quietly, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { isCompanyUserSelector } from '@/core/session/app-selectors';

import * as actions from './actions';
import * as api from './api';
import { coordinateText } from './coordinates';
import { locationSelector, workingStatusSelector } from './selectors';
import type { WorkingStatusSubmission } from './types';

/**
 * `asked` is the payload of the action: `{ isAsked: true }` leads to `handleErrors`, none at all
 * to `quietly`.
 */
const tellWhoAsked = (failure: Failure, asked?: object) =>
  (asked ? handleErrors : quietly)(failure);

const getERTTypeSaga = worker(actions.getErtType, {
  latest: true,
  *run() {
    // A good reply without data counts as no health assessment, which holds for company users
    // only.
    const { data = { healthAssessment: false } } = yield* request(api.getERTType);
    const isCompanyUser = yield* select(isCompanyUserSelector);
    // Guests are always asked for their health.
    yield* put(actions.setErtType(isCompanyUser ? data : { healthAssessment: true }));
  },
  failed: tellWhoAsked,
});

/**
 * Without a list at the backend the load ends with an empty one instead of a failure.
 */
const getErtWorkPlaces = loader(actions.getErtWorkPlaces, {
  run: ({ isCallTree }) =>
    orNone(request(isCallTree ? api.getErtWorkplace : api.getHybridErtWorkplace), []),
  failed: quietly,
});

const submitDailyHealthAssessmentSaga = worker(actions.submitDailyHealthAssessment, {
  once: true,
  busy: true,
  *run({ healthStatus, workplace, callBack }) {
    const { latitude, longitude } = yield* select(locationSelector);
    // An unknown position goes as empty text, since the body has both fields in any case. A number
    // like 0.0000004 goes as "0", not as "4e-7".
    const place = {
      latitude: coordinateText(latitude || ''),
      longitude: coordinateText(longitude || ''),
    };
    const body = { healthStatus, workplace, ...place };
    const { data } = yield* request(api.submitDailyHealthAssessmentData, body);
    // If the reply has no record, the status just sent takes its place, so that today counts as
    // reported.
    yield* put(actions.saveDailyHealthAssessment(data ?? { healthStatus }));
    yield* answer(callBack, true);
  },
  // The caller hears of a failure as well, and can end its own waiting.
  *failed(failure, { callBack }) {
    yield* tellRefusal(failure);
    yield* answer(callBack, false);
  },
});

const getDailyHealthAssessmentSaga = worker(actions.getSubmittedHealthData, {
  latest: true,
  until: [actions.submitDailyHealthAssessment],
  *run() {
    const { data } = yield* orNone(request(api.getDailyHealthAssessmentData), false as const);
    // A missing record and a good reply without data both end as `false`, which means that nothing
    // was reported today.
    yield* put(actions.saveDailyHealthAssessment(data ?? false));
  },
  failed: tellWhoAsked,
});

/**
 * The actions in `until` write the same record. A reply to an earlier question would put the old
 * status back over theirs.
 */
const getWorkingStatusSaga = worker(actions.getWorkingStatus, {
  latest: true,
  until: [actions.submitWorkingStatus, actions.submitQRData],
  *run() {
    const { data = {} } = yield* orNone(request(api.getWorkingStatus), {});
    // A good reply without a record, as after a withdrawal, says as well that there is none.
    yield* put(actions.setWorkingStatus(data));
  },
  failed: tellWhoAsked,
});

const changeWorkingStatusSaga = worker(actions.submitWorkingStatus, {
  once: true,
  busy: true,
  *run(change) {
    const { data } = yield* request((token) =>
      change.method === 'DELETE'
        ? api.changeWorkingStatus(token, null, 'DELETE')
        : api.changeWorkingStatus(token, submissionOf(change), 'POST'),
    );
    // The reducer replaces the whole record, so `{}` after a withdrawal leaves nothing of the old
    // status.
    yield* put(actions.setWorkingStatus(data ?? {}));
    yield* answer(change.callBack);
  },
});

/**
 * Keeps a missing coordinate missing, where `coordinateText` would make it the text "undefined".
 */
const submissionOf = ({ status, reason, latitude, longitude }: WorkingStatusSubmission) => ({
  status,
  reason,
  latitude: latitude === undefined ? undefined : coordinateText(latitude),
  longitude: longitude === undefined ? undefined : coordinateText(longitude),
});

const sendQRScanSaga = worker(actions.submitQRData, {
  once: true,
  repeatable: true,
  busy: true,
  *run({ data, callback }) {
    const dataScan = yield* request(api.sendQRScan, data);
    // Read after the reply, so that the mark joins the record as it is now. The copy keeps the
    // other fields, which the reducer would otherwise drop.
    const record = yield* select(workingStatusSelector);
    if (dataScan.data?.qrScanned)
      yield* put(actions.setWorkingStatus({ ...record, isScanned: true }));
    yield* answer(callback, { isError: false, dataScan });
  },
  *failed(failure, { callback }) {
    const { status, reply } = failure;
    // Only a 400 passes on the backend's own words, or empty text if it sent none. With any other
    // failure the message is undefined, so the caller can tell the two apart.
    const message = status === 400 ? (reply?.message ?? '') : undefined;
    yield* answer(callback, { isError: true, message });
  },
});

/**
 * Saving a mood writes the same field, so a load begun before it must not have the last word.
 */
const requestToGetUserMoodSaga = worker(actions.requestToGetUserMood, {
  latest: true,
  until: [actions.requestToSaveUserMood],
  *run() {
    const { data = {} } = yield* request(api.getMoodAPI);
    yield* put(actions.setUserMood(data));
  },
  failed: quietly,
});

const requestVaccineValidationSaga = worker(actions.requestGetVaccineValidation, {
  latest: true,
  *run() {
    const { data = {} } = yield* orNone(request(api.getVaccineValidationAPI), {});
    yield* put(actions.setVaccineValidation(data));
  },
  failed: quietly,
});

const requestToSaveUserMoodSaga = worker(actions.requestToSaveUserMood, {
  once: true,
  busy: true,
  *run({ moodType, submitType, remark, callback }) {
    const body = { moodType, submitType, remark };
    const { data } = yield* request(api.saveMoodAPI, body);
    // What was sent fills in for a reply without data. The load asked for next replaces it with
    // the backend's record if it succeeds.
    yield* put(actions.setUserMood(data ?? body));
    yield* put(actions.requestToGetUserMood());
    yield* answer(callback);
  },
});

/**
 * The result stays with `loader`: nothing here puts it into the health state.
 */
const getCovidTestSaga = loader(actions.getCovidTestInfo, {
  run: () => orNone(request(api.getCovidTestInfo), {}),
  failed: quietly,
});

/**
 * A new worker has to be added here, since `contents` passes on this list alone.
 */
export const todaySagas = [
  getERTTypeSaga,
  getErtWorkPlaces,
  submitDailyHealthAssessmentSaga,
  getDailyHealthAssessmentSaga,
  getWorkingStatusSaga,
  changeWorkingStatusSaga,
  sendQRScanSaga,
  requestToGetUserMoodSaga,
  requestToSaveUserMoodSaga,
  requestVaccineValidationSaga,
  getCovidTestSaga,
];
