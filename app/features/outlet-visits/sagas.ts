/*
 * Does the backend work of the outlet visits: loaders fetch places, outlets and visits, senders
 * make, change, cancel or complete a visit, and two workers load the opened visit and send a
 * report. A status of 200 is not enough here, so loaders of rows pass through orOldRows, while
 * making and changing pass through orRefused and end in tellRefusal if refused. After success the
 * senders clear the search of the list, and the opened visit reaches the reducer through
 * setScheduleDetail.
 */
import { put, select, type SagaGenerator } from 'typed-redux-saga';

import { dayOf } from '@/components/text/dates';
import { Failure, type Envelope } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { orEmpty, request } from '@/core/backend/request';
import { look, sender } from '@/core/backend/sender';
import { answer, quietly, worker } from '@/core/backend/worker';
import { rowsOf } from '@/core/loading/loaded';
import { loader } from '@/core/loading/loader';
import type { RootState } from '@/core/store/state';

import * as actions from './actions';
import * as api from './api';
import type { ScheduleResult } from './types';

/** This part of the backend may refuse with status 200. Then only the message shows it. */
function* orRefused(asked: SagaGenerator<Envelope>): SagaGenerator<Envelope> {
  const reply = yield* asked;
  // The failure takes the whole reply along, because tellRefusal reads the server's message from
  // it.
  if (reply.message !== 'Success') throw new Failure({ status: reply.status, reply });
  return reply;
}

/** The form shows the server's own words. */
function* tellRefusal(failure: Failure, { callback }: { callback: ScheduleResult }) {
  const { status, reply } = failure;
  // A 401 goes to handleErrors even if it brings a message, and so does a failure without a reply
  // or without words to show.
  if (reply?.message && status !== 401) yield* answer(callback, reply.message);
  else yield* handleErrors(failure);
}

/** A reply without the message "Success" brings nothing new: the old rows stay. */
function* orOldRows<Row>(
  asked: SagaGenerator<Envelope<Row[]>>,
  oldRows: (state: RootState) => Row[],
  pageNo = 1,
): SagaGenerator<Envelope<Row[]>> {
  const reply = yield* asked;
  if (reply.message === 'Success') return reply;
  // For page 1 the rows in the store are returned again. From page 2 on the answer is an empty
  // page, so that rows already held do not come back as if they were new.
  return { data: pageNo === 1 ? yield* select(oldRows) : [] };
}

const requestROLocation = loader(actions.getROLocation, {
  run({ loctype, parentID }) {
    const query = { loctype, parentID };
    return orOldRows(
      request(api.requestRetailOutletLocation, query),
      rowsOf(actions.getROLocation, query),
    );
  },
});

const requestROList = loader(actions.getROList, {
  isPaged: true,
  run({ regionID, cityID, districtID, subDistrictID, pageNo }) {
    // Kept apart from the paging values, because rowsOf finds the old rows by the places alone.
    const places = { regionID, cityID, districtID, subDistrictID };
    const query = { pageNo, pageSize: 10, search: '', ...places, status: 'active' } as const;
    return orOldRows(
      request(api.requestRetailOutletList, query),
      rowsOf(actions.getROList, places),
      pageNo,
    );
  },
});

const requestROLocationDetail = loader(actions.getROLocationDetail, {
  run({ id }) {
    const query = { edit: false, scheduleID: '' };
    return orEmpty(request(api.requestRetailOutletLocationDetail, id, query), {});
  },
});

const requestGetScheduleRO = loader(actions.getScheduleRO, {
  isPaged: true,
  run({ search, pageNo }) {
    const query = { pageNo, pageSize: 10, search, byUserID: true } as const;
    return orOldRows(
      request(api.requestGetSchedule, query),
      rowsOf(actions.getScheduleRO, { search }),
      pageNo,
    );
  },
});

/** If the outlet fails to load, the visit is shown without it. Only 400, 401 and no answer are failures. */
function* requestOutlet(id: string) {
  try {
    return (yield* request(api.requestGetRoDetail, id)).data;
  } catch (error) {
    if (error instanceof Failure && error.reply && error.status !== 400 && error.status !== 401)
      return undefined;
    throw error;
  }
}

const requestGetScheduleRODetail = worker(actions.getScheduleRODetail, {
  latest: true,
  busy: ({ inBackground }) => !inBackground,
  failed: (failure, { inBackground }) => (inBackground ? quietly : handleErrors)(failure),
  *run({ id, roID, inBackground, callback }) {
    const { data } = yield* request(api.requestGetScheduleDetail, id);
    // A reply without data leaves the visit in the store as it is and the callback uncalled.
    if (!data) return;
    // Read after the reply, so this is the visit that the store holds by then, not the one from
    // before the request.
    const shown = yield* select(({ roviaReducer }) => roviaReducer.schedule);
    // After a survey the screen keeps the outlet that it shows, also when that does not come again.
    const known = inBackground && shown?.roID === roID ? shown?.roDetail : undefined;
    // `known` steps in when requestOutlet returns undefined, for example after a 500. After a 400
    // or 401 it throws instead, so the line below is not reached and the store keeps its old
    // visit.
    const roDetail = roID ? ((yield* requestOutlet(roID)) ?? known) : undefined;
    yield* put(actions.setScheduleDetail({ ...data, roDetail }));
    yield* answer(callback);
  },
});

const requestScheduleToChange = loader(actions.getScheduleToChange, {
  *run({ id }) {
    const { data: schedule } = yield* request(api.requestGetScheduleDetail, id);
    // Without a visit there is no outlet to ask for, so the second request is left out.
    if (!schedule) return { data: { id, roID: '' } };
    const { roID } = schedule;
    // Here the outlet is asked for with the id of the visit being changed, unlike in
    // requestROLocationDetail, which names no visit.
    const query = { edit: true, scheduleID: id };
    const { data: roDetail } = yield* request(api.requestRetailOutletLocationDetail, roID, query);
    return { data: { ...schedule, roDetail } };
  },
});

const requestCreateScheduleRO = sender(actions.postScheduleRO, {
  *send({ body }) {
    const reply = yield* orRefused(request(api.requestCreateSchedule, body));
    // A refusal has thrown on the line before, so the search text survives it.
    yield* put(actions.resetScheduleList());
    return reply;
  },
  // An outlet has at most one visit a day.
  *recover({ body }) {
    const query = { pageNo: 1, pageSize: 100, search: '', byUserID: true } as const;
    const visits = yield* look(request(api.requestGetSchedule, query));
    // For a body with the day "2026-04-02", a row of the same outlet dated "2026-04-02 10:00:00"
    // counts as the wanted visit. A canceled one does not, since it leaves the day free for
    // another.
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
    yield* orRefused(request(api.requestUpdateSchedule, id, body));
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
    // Reached only if the request has not thrown. useReport relies on this, as its callback drops
    // the typed text.
    yield* answer(callback);
  },
});

/**
 * contents.ts passes on just this list, so a new loader, worker or sender must be added here as
 * well.
 */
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
