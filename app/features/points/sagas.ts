import { put } from 'typed-redux-saga';

import { request } from '@/core/request';
import { quietly, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

const requestUserPointSaga = worker(actions.requestUserPoint, {
  latest: true,
  *run() {
    const { data = {} } = yield* request(api.requestUserPointAPI);
    yield* put(actions.setUserPoint(data));
  },
  failed: quietly,
});

export const myPointsSagas = [requestUserPointSaga];
