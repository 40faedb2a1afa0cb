import { put } from 'typed-redux-saga';

import { request } from '@/core/request';
import { quietly, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

const requestLastFamilyUpdateSaga = worker(actions.requestLastFamilyUpdate, {
  once: true,
  *run() {
    const { data } = yield* request(api.getLastFamilyUpdate);
    yield* put(actions.saveLastFamilyUpdate(data ?? ''));
  },
  failed: quietly,
});

export const familyMemberSagas = [requestLastFamilyUpdateSaga];
