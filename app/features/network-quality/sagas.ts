import { handleErrors } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { answer, worker } from '@/core/backend/worker';

import * as actions from './actions';
import * as api from './api';

const sendNetworkQualitySaga = worker(actions.sendNetworkQuality, {
  once: true,
  busy: true,
  *run({ data, callback }) {
    const reply = yield* request(api.sendNetworkQuality, data);
    yield* answer(callback, false, reply);
  },
  *failed(failure, { callback }) {
    // The form shows the backend's own message. An expired session and a lost connection are handled in general.
    if (failure.reply?.message && failure.status !== 401)
      yield* answer(callback, true, failure.reply);
    else yield* handleErrors(failure);
  },
});

export const networkQualitySagas = [sendNetworkQualitySaga];
