/*
 * Answers the call tree actions: loaders fetch what the screens show, and one worker sends the
 * reminder to a leader. The four charts share chartOf, which picks the audience from the session
 * and falls back to an empty object. The exported list is what contents.ts hands over as workers,
 * so a new saga has to be added there too.
 */
import { put, select } from 'typed-redux-saga';

import type { Envelope, Result, Token } from '@/core/backend/api';
import { orEmpty, request } from '@/core/backend/request';
import { worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { setToaster } from '@/core/overlay-actions';
import { tokenObject } from '@/core/session/app-selectors';
import { isErtMember } from '@/core/session/layers';
import { translate } from '@/i18n';

import * as actions from './actions';
import * as api from './api';

/** Loads a chart of all employees for the emergency team, otherwise of the user's own team. */
const chartOf = <Data>(
  send: (token: Token, isErt: boolean) => Promise<Result<Envelope<Data>>>,
  nothing: Data,
) =>
  function* () {
    // Selected on every run and not once at import, so a changed session counts from the next
    // load.
    const isErt = isErtMember(yield* select(tokenObject));
    return yield* orEmpty(request(send, isErt), nothing);
  };

const getUnwellMovementSaga = loader(actions.getUnwellMovement, {
  run: chartOf(api.requestUnwellMovementData, {}),
});
const getWeeklyHealthBarSaga = loader(actions.getWeeklyHealthBar, {
  run: chartOf(api.requestWeeklyHealthBarData, {}),
});
const getHealthSubmissionPieSaga = loader(actions.getHealthSubmissionPie, {
  run: chartOf(api.requestHealthSubmissionPieData, {}),
});
const getWorkPlacesPieSaga = loader(actions.getWorkPlacesPie, {
  run: chartOf(api.requestWorkPlacesPieData, {}),
});

const getSummaryDirectatorSaga = loader(actions.getSummaryDirectator, {
  *run({ kind }) {
    const { data } = yield* request(api.getSummaryDirectator, kind);
    // An answer without data still gives two entries, each with its soe and no counts. As soe
    // follows the spread, a field of that name in the answer cannot replace it.
    const { permanent, mr } = data ?? {};
    return {
      data: [
        { ...permanent, soe: 'PERMANENT' as const },
        { ...mr, soe: 'MR' as const },
      ],
    };
  },
});

const getGroupDataSaga = loader(actions.getGroups, { run: () => request(api.requestGroupData) });

const notifyToLeaderSaga = worker(actions.notifyToLeader, {
  once: true,
  busy: true,
  *run({ groupName }) {
    // The toast waits for this to return, so an exception here skips it.
    yield* request(api.sendNotificationToLeader, { groupName });
    // Without this toast users would press again, and the leader would get many messages.
    yield* put(setToaster({ title: translate('general.sent'), type: 'SUCCESS' }));
  },
});

export const callTreeSagas = [
  getUnwellMovementSaga,
  getWeeklyHealthBarSaga,
  getHealthSubmissionPieSaga,
  getWorkPlacesPieSaga,
  getSummaryDirectatorSaga,
  getGroupDataSaga,
  notifyToLeaderSaga,
];
