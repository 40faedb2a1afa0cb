import { call, put, select } from 'typed-redux-saga';

import { handleErrors } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { answer, quietly, worker } from '@/core/backend/worker';
import type { RootState } from '@/core/store/state';

import * as actions from './actions';
import * as api from './api';

const limitSelector = (state: RootState) => state.scanQRReducer.buildingRadius;

const getBuildingRadiusSaga = worker(actions.getBuildingRadius, {
  once: true,
  *run() {
    const { data = {} } = yield* request(api.getBuildingRadius);
    yield* put(actions.setBuildingRadius(data));
  },
  // The radius is asked for again when a code has been read.
  failed: quietly,
});

const getBuildingLocationSaga = worker(actions.getBuildingLocation, {
  once: true,
  busy: true,
  *run({ data, locate, callback }) {
    if (!(yield* select(limitSelector))) yield* getBuildingRadiusSaga();
    // Nobody has to stay outside because it cannot be loaded: without it, the place is not checked.
    const limit = (yield* select(limitSelector)) ?? {};
    const { data: building = {} } = yield* request(api.getBuildingLocation, data);
    const position = yield* call(locate);
    yield* answer(callback, { building, limit, position });
  },
  *failed(failure, { callback }) {
    const { status } = failure;
    if (status === 401) yield* handleErrors(failure);
    // 400 or 404: the code names no building of the company.
    else yield* answer(callback, status === 400 || status === 404 ? 'invalid' : 'failed');
  },
});

export const scanQRRequestSagas = [getBuildingRadiusSaga, getBuildingLocationSaga];
