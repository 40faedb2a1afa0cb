import { put } from 'typed-redux-saga';

import { request } from '@/core/request';
import { answer, overlay, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

/** A visit can be shown without its outlet, if need be. */
function* requestOutlet(id: string) {
  try {
    return (yield* request((token) => api.requestGetRoDetail(token, id))).data;
  } catch {
    return undefined;
  }
}

const requestGetScheduleRODetail = worker(actions.getScheduleRODetail, {
  latest: true,
  busy: overlay,
  *run({ id, roID, callback }) {
    const { data } = yield* request((token) => api.requestGetScheduleDetail(token, id));
    if (!data) return;
    const roDetail = roID ? yield* requestOutlet(roID) : undefined;
    yield* put(actions.setScheduleDetail({ ...data, roDetail }));
    yield* answer(callback);
  },
});

export const roviaSagas = [requestGetScheduleRODetail];
