import { put } from 'typed-redux-saga';

import { handleErrors } from '@/core/handle-errors';
import { loader } from '@/core/loader';
import { request } from '@/core/request';
import { quietly, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

const requestUserPointSaga = worker(actions.requestUserPoint, {
  latest: true,
  *run() {
    const { data } = yield* request(api.requestUserPointAPI);
    // An empty record says the same as none.
    const isRunning = !!data && Object.keys(data).length > 0;
    yield* put(actions.setUserPoint(isRunning ? data : null));
  },
  failed: (failure, wanted) => (wanted?.isAwaited ? handleErrors : quietly)(failure),
});

const requestLeaderBoardSaga = loader(actions.requestLeaderBoard, {
  run: () => request(api.requestLeaderBoardAPI),
});

const requestTermsSaga = loader(actions.requestTerms, {
  run: () => request(api.requestTermsAPI),
});

const requestHistorySaga = loader(actions.requestHistory, {
  isPaged: true,
  run: ({ pageNo }) => request(api.requestHistoryAPI, { pageNo, pageSize: 10 }),
});

export const myPointsSagas = [
  requestUserPointSaga,
  requestLeaderBoardSaga,
  requestTermsSaga,
  requestHistorySaga,
];
