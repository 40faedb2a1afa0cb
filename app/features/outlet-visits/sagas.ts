import { put, select, type SagaGenerator } from 'typed-redux-saga';

import { dayOf } from '@/components/text/dates';
import { Failure, type Envelope, type Result, type Token } from '@/core/api';
import { handleErrors } from '@/core/handle-errors';
import { loader } from '@/core/loader';
import { setLoading } from '@/core/overlay-actions';
import { request } from '@/core/request';
import { look, sender } from '@/core/sender';
import { answer, quietly, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';
import type { ScheduleResult } from './types';

/** This part of the backend may refuse with status 200: then only the message tells. */
function* requestOfOutlets<Reply extends Envelope>(
  send: (token: Token) => Promise<Result<Reply>>,
): SagaGenerator<Reply> {
  const reply = yield* request(send);
  if (reply.message !== 'Success') throw new Failure({ status: reply.status, reply });
  return reply;
}

/** The form shows the server's own words. */
function* tellRefusal(failure: Failure, { callback }: { callback: ScheduleResult }) {
  const { status, reply } = failure;
  const isRefusal = status === 200 || status === 400;
  if (isRefusal && reply?.message) yield* answer(callback, reply.message);
  else yield* handleErrors(failure);
}

const requestROLocation = loader(actions.getROLocation, {
  run: ({ loctype, parentID }) =>
    requestOfOutlets((token) => api.requestRetailOutletLocation(token, { loctype, parentID })),
});

const requestROList = loader(actions.getROList, {
  isPaged: true,
  run({ regionID, cityID, districtID, subDistrictID, pageNo }) {
    const places = { regionID, cityID, districtID, subDistrictID };
    const query = { pageNo, pageSize: 10, search: '', ...places, status: 'active' } as const;
    return requestOfOutlets((token) => api.requestRetailOutletList(token, query));
  },
});

const requestROLocationDetail = loader(actions.getROLocationDetail, {
  run({ id }) {
    const query = { edit: false, scheduleID: '' };
    return requestOfOutlets((token) => api.requestRetailOutletLocationDetail(token, id, query));
  },
});

const requestGetScheduleRO = loader(actions.getScheduleRO, {
  isPaged: true,
  run({ search, pageNo }) {
    const query = { pageNo, pageSize: 10, search, byUserID: true } as const;
    return requestOfOutlets((token) => api.requestGetSchedule(token, query));
  },
});

/** A visit can be shown without its outlet, if need be; best with what is known of it. */
function* requestOutlet(id: string) {
  try {
    return (yield* request(api.requestGetRoDetail, id)).data;
  } catch {
    const shown = yield* select(({ roviaReducer }) => roviaReducer.schedule);
    return shown?.roID === id ? shown.roDetail : undefined;
  }
}

const requestGetScheduleRODetail = worker(actions.getScheduleRODetail, {
  latest: true,
  busy: ({ isUnasked }) => (isUnasked ? undefined : setLoading),
  failed: (failure, { isUnasked }) => (isUnasked ? quietly : handleErrors)(failure),
  *run({ id, roID, callback }) {
    const { data } = yield* request(api.requestGetScheduleDetail, id);
    if (!data) return;
    const roDetail = roID ? yield* requestOutlet(roID) : undefined;
    yield* put(actions.setScheduleDetail({ ...data, roDetail }));
    yield* answer(callback);
  },
});

const requestScheduleToChange = loader(actions.getScheduleToChange, {
  *run({ id }) {
    const { data: schedule } = yield* request(api.requestGetScheduleDetail, id);
    if (!schedule) return {};
    const { data: roDetail } = yield* requestOfOutlets((token) =>
      api.requestRetailOutletLocationDetail(token, schedule.roID, { edit: true, scheduleID: id }),
    );
    return { data: roDetail && { ...schedule, roDetail } };
  },
});

const requestCreateScheduleRO = sender(actions.postScheduleRO, {
  *send({ body }) {
    const reply = yield* requestOfOutlets((token) => api.requestCreateSchedule(token, body));
    yield* put(actions.resetScheduleList());
    return reply;
  },
  // An outlet is visited once on a day.
  *recover({ body }) {
    const query = { pageNo: 1, pageSize: 100, search: '', byUserID: true } as const;
    const visits = yield* look(request(api.requestGetSchedule, query));
    const isThere = visits?.some(
      ({ roID, scheduleDate = '', status }) =>
        roID === body.roid && dayOf(scheduleDate) === body.scheduleDate && status !== 'canceled',
    );
    if (!isThere) return undefined;
    yield* put(actions.resetScheduleList());
    return {};
  },
  failed: tellRefusal,
});

const requestUpdateScheduleRO = sender(actions.updateScheduleRO, {
  *send({ id, body }) {
    yield* requestOfOutlets((token) => api.requestUpdateSchedule(token, id, body));
    yield* put(actions.resetScheduleList());
  },
  failed: tellRefusal,
});

const requestToCancelSchedule = sender(actions.cancelRoviaSchedule, {
  once: ({ id }) => id,
  *send({ id, data }) {
    yield* request(api.requestCancelSchedule, id, data);
    yield* put(actions.resetScheduleList());
  },
});

const requestToCompleteSurvey = sender(actions.completeSurvey, {
  *send({ id }) {
    yield* request(api.completeSurvey, id);
    yield* put(actions.resetScheduleList());
  },
});

const reportROSubmit = worker(actions.submitReportRO, {
  once: true,
  *run({ id, data, callback }) {
    yield* request(api.reportRO, id, data);
    yield* answer(callback);
  },
});

export const roviaSagas = [
  requestROLocation,
  requestROList,
  requestROLocationDetail,
  requestGetScheduleRO,
  requestGetScheduleRODetail,
  requestScheduleToChange,
  requestCreateScheduleRO,
  requestUpdateScheduleRO,
  requestToCancelSchedule,
  requestToCompleteSurvey,
  reportROSubmit,
];
