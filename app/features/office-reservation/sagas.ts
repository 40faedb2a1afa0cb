import { request } from '@/core/request';
import { answer, quietly, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

const requestReservationBeaconSaga = worker(actions.requestReservationBeacon, {
  once: true,
  *run({ deviceId, major, minor, status, callback }) {
    const seen = { deviceId, major, minor, status };
    const reply = yield* request((token) => api.requestReservationsBeaconAPI(token, seen));
    yield* answer(callback, reply);
  },
  failed: quietly,
});

export const officeReservationSagas = [requestReservationBeaconSaga];
