/*
 * Connects each load action of the feature with its request. They differ in what a reply without
 * data means: for the user's result and the terms it is an empty object, for the leaderboard a
 * failure.
 */
import { Failure } from '@/core/backend/api';
import { orEmpty, request } from '@/core/backend/request';
import { loader } from '@/core/loading/loader';

import * as actions from './actions';
import * as api from './api';

const requestUserPointSaga = loader(actions.requestUserPoint, {
  // MyPointsContainer recognises a missing session by this empty object.
  run: () => orEmpty(request(api.requestUserPointAPI), {}),
});

const requestLeaderBoardSaga = loader(actions.requestLeaderBoard, {
  *run() {
    const { data } = yield* request(api.requestLeaderBoardAPI);
    if (!data) throw new Failure({ message: 'There is no leaderboard' });
    return { data };
  },
});

const requestTermsSaga = loader(actions.requestTerms, {
  run: () => orEmpty(request(api.requestTermsAPI), {}),
});

const requestHistorySaga = loader(actions.requestHistory, {
  isPaged: true,
  // PointHistoryContainer's list asks for the pages, ten entries at a time.
  run: ({ pageNo }) => request(api.requestHistoryAPI, { pageNo, pageSize: 10 }),
});

/**
 * contents.ts passes on this array alone, so a new loader has to be added here.
 */
export const myPointsSagas = [
  requestUserPointSaga,
  requestLeaderBoardSaga,
  requestTermsSaga,
  requestHistorySaga,
];
