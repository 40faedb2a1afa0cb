import { loader } from '@/core/loader';
import { request } from '@/core/request';

import * as actions from './actions';
import * as api from './api';

const requestUserPointSaga = loader(actions.requestUserPoint, {
  *run() {
    const { data = {} } = yield* request(api.requestUserPointAPI);
    return { data };
  },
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
