/*
 * Connects the health actions to the server. Look-ups are built with loader and hand their result
 * back as `data`; submissions are built with sender. The look-ups name `quietly` as their failure
 * handler, while the submissions name none. The member counts and the summary email read the state
 * first, to decide whose figures or which group to ask for.
 */
import { all, select } from 'typed-redux-saga';

import { orEmpty, orNone, request } from '@/core/backend/request';
import { sender } from '@/core/backend/sender';
import { quietly } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { selectedLanguage, tokenObject } from '@/core/session/app-selectors';
import { isErtMember } from '@/core/session/layers';

import * as actions from './actions';
import * as api from './api';
import { contactsIn } from './contacts';

const getEmergencyStatusSaga = loader(actions.getEmergencyStatus, {
  // The fallback is an empty text, which differs from "true" and so declares no emergency.
  run: () => orNone(request(api.getEmergencyStatus), ''),
  failed: quietly,
});

const getEmergencySubmissionStatusSaga = loader(actions.getEmergencySubmissionStatus, {
  *run() {
    // Any successful reply means that there is a report, even without data.
    const report = orEmpty(request(api.getEmergencySubmissionStatus), true);
    // The inner wrapper turns a success without data into true, the outer one supplies false when
    // there is no report. Only false counts as none, so any other data gives true.
    const { data } = yield* orNone(report, false);
    return { data: data !== false };
  },
  failed: quietly,
});

const getEmergencyDataSaga = loader(actions.getEmergencyData, {
  run: ({ code }) => request(api.getEmergencyData, { code }),
  failed: quietly,
});

const submitEmergencyDataSaga = sender(actions.submitEmergencyData, {
  send: ({ data }) => request(api.submitEmergencyData, data),
});

const getMemberCountsSaga = loader(actions.getMemberCounts, {
  *run() {
    // One flag goes to the four requests, so that the figures describe the same people: everybody
    // for the emergency team, otherwise the user's own team.
    const isOfAll = isErtMember(yield* select(tokenObject));
    // The requests run side by side. If one throws, the whole step fails and no partial set of
    // counts is returned.
    const counts = yield* all({
      submitted: request(api.getSubmitCount, isOfAll),
      notSubmitted: request(api.getNotSubmitCount, isOfAll),
      healthy: request(api.getHealthyCount, isOfAll),
      unwell: request(api.getUnwellCount, isOfAll),
    });
    return {
      data: {
        submitMemberCount: counts.submitted.data ?? 0,
        notSubmitMemberCount: counts.notSubmitted.data ?? 0,
        healthyMemberCount: counts.healthy.data ?? 0,
        unwellMemberCount: counts.unwell.data ?? 0,
      },
    };
  },
  failed: quietly,
});

const getReservationCountSaga = loader(actions.getReservationCount, {
  *run() {
    const { data } = yield* request(api.getReservationCountAPI);
    // A reported 0 passes through as 0; a missing number stays undefined and is not turned into 0.
    return { data: data?.memberReserved };
  },
  failed: quietly,
});

const sendSummaryEmailERTTeamByGHSaga = sender(actions.sendSummaryEmailERTTeamByGH, {
  *send() {
    const { profile } = yield* select((state) => state.appReducer);
    // Until the profile is there, groupName is undefined.
    const body = { groupName: profile?.department, lang: yield* select(selectedLanguage) };
    return yield* request(api.sendReportERTLeader, body);
  },
});

const getWFOReservationDatesSaga = loader(actions.getWFOReservationInfo, {
  run: () => orEmpty(request(api.getWFOReservationDatesInfo), {}),
  failed: quietly,
});

const getConfigInfoSaga = loader(actions.getConfigInfo, {
  *run() {
    // A reply without data becomes an empty list, so that contactsIn gets an array.
    const { data = [] } = yield* request(api.getConfigInfo);
    return { data: contactsIn(data) };
  },
  failed: quietly,
});

const getTipsSaga = loader(actions.getTips, { run: () => request(api.getTips), failed: quietly });

export const healthSagas = [
  getEmergencyStatusSaga,
  getEmergencySubmissionStatusSaga,
  getEmergencyDataSaga,
  submitEmergencyDataSaga,
  getMemberCountsSaga,
  getReservationCountSaga,
  sendSummaryEmailERTTeamByGHSaga,
  getWFOReservationDatesSaga,
  getConfigInfoSaga,
  getTipsSaga,
];
