/*
 * Loads the data for the cards and tabs around today's status and saves it in the store. Each
 * worker ties an action to a request, and most then put a second action with the reply. Two hand
 * their result to a callback instead, and the emergency submission goes through sender. Workers
 * differ mainly in what a reply without data means: some save a default, others leave the store as
 * it was.
 */
import { all, put, select } from 'typed-redux-saga';

import { selectedLanguage, tokenObject } from '@/core/app-selectors';
import { isErtMember } from '@/core/layers';
import { orNone, request } from '@/core/request';
import { sender } from '@/core/sender';
import { answer, overlay, quietly, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

const getEmergencyStatusSaga = worker(actions.getEmergencyStatus, {
  once: true,
  // The put follows in both cases, with a record or without one, so the store learns that the
  // question has been answered.
  *run() {
    const { data = '' } = yield* orNone(request(api.getEmergencyStatus), '');
    yield* put(actions.saveEmergencyStatus(data));
  },
  failed: quietly,
});

const getEmergencySubmissionStatusSaga = worker(actions.getEmergencySubmissionStatus, {
  latest: true,
  *run({ callback }) {
    const { data } = yield* orNone(request(api.getEmergencySubmissionStatus), false);
    // Only the fallback value false means that nothing was submitted. A successful reply without
    // data gives undefined, which still counts as submitted.
    yield* answer(callback, data !== false);
  },
  failed: quietly,
});

const getEmergencyDataSaga = worker(actions.getEmergencyData, {
  // Uses the code as the key, so the lists for ERT_DISASTER and ERT_NEED are not taken for the
  // same load.
  once: ({ code }) => code,
  *run({ code }) {
    const { data = [] } = yield* request(api.getEmergencyData, { code });
    yield* put(actions.setEmergencyData({ code, data }));
  },
  failed: quietly,
});

const submitEmergencyDataSaga = sender(actions.submitEmergencyData, {
  send: ({ data }) => request(api.submitEmergencyData, data),
});

const getMemberCountsSaga = worker(actions.getMemberCounts, {
  once: true,
  *run() {
    const isOfAll = isErtMember(yield* select(tokenObject));
    // The four requests run side by side and the result waits for the slowest. If one fails, none
    // of the counts is saved, so the figures stay consistent with each other.
    const counts = yield* all({
      submitted: request(api.getSubmitCount, isOfAll),
      notSubmitted: request(api.getNotSubmitCount, isOfAll),
      healthy: request(api.getHealthyCount, isOfAll),
      unwell: request(api.getUnwellCount, isOfAll),
    });
    // A reply without a number counts as 0.
    yield* put(
      actions.setMemberCounts({
        submitMemberCount: counts.submitted.data ?? 0,
        notSubmitMemberCount: counts.notSubmitted.data ?? 0,
        healthyMemberCount: counts.healthy.data ?? 0,
        unwellMemberCount: counts.unwell.data ?? 0,
      }),
    );
  },
  failed: quietly,
});

const getReservationCountSaga = worker(actions.getReservationCount, {
  once: true,
  *run() {
    const { data } = yield* request(api.getReservationCountAPI);
    // The -1 means unknown and hides the summary card. A real 0 passes through, because ??
    // replaces only null and undefined.
    yield* put(actions.setReservationCount(data?.memberReserved ?? -1));
  },
  failed: quietly,
});

const sendSummaryEmailERTTeamByGHSaga = worker(actions.sendSummaryEmailERTTeamByGH, {
  once: true,
  busy: overlay,
  *run({ callback }) {
    const { profile } = yield* select((state) => state.appReducer);
    const body = { groupName: profile?.department, lang: yield* select(selectedLanguage) };
    yield* request(api.sendReportERTLeader, body);
    // Runs after the request has returned, so the success message cannot come before it.
    yield* answer(callback);
  },
});

const getWFOReservationDatesSaga = worker(actions.getWFOReservationInfo, {
  once: true,
  *run() {
    const { data } = yield* request(api.getWFOReservationDatesInfo);
    // Without data nothing is put, and the store keeps what it had.
    if (data) yield* put(actions.setWFOReservationInfo(data));
  },
  failed: quietly,
});

const getCovidTestSaga = worker(actions.getCovidTestInfo, {
  once: true,
  *run() {
    // A missing record becomes an empty object that is saved, so the card can say that there is no
    // test.
    const { data = {} } = yield* orNone(request(api.getCovidTestInfo), {});
    yield* put(actions.setCovidTestInfo(data));
  },
  failed: quietly,
});

const getConfigInfoSaga = worker(actions.getConfigInfo, {
  once: true,
  *run() {
    const { data } = yield* request(api.getConfigInfo);
    if (data) yield* put(actions.setConfigInfo(data));
  },
  failed: quietly,
});

const getTipsSaga = worker(actions.getTips, {
  once: true,
  *run() {
    const { data } = yield* request(api.getTips);
    if (data) yield* put(actions.setTips(data));
  },
  failed: quietly,
});

/** Of the cards and tabs around today's status. */
export const dashboardSagas = [
  getEmergencyStatusSaga,
  getEmergencySubmissionStatusSaga,
  getEmergencyDataSaga,
  submitEmergencyDataSaga,
  getMemberCountsSaga,
  getReservationCountSaga,
  sendSummaryEmailERTTeamByGHSaga,
  getWFOReservationDatesSaga,
  getCovidTestSaga,
  getConfigInfoSaga,
  getTipsSaga,
];
