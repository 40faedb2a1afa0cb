import type { Envelope } from '@/core/api';
import { Failure } from '@/core/api';
import { loader } from '@/core/loader';
import { request } from '@/core/request';
import { quietly } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';
import { declarationQuery, periodOf, thisMonth } from './filter';

const pageSize = 5;

const pageOf = <Row>({ data, pageTotal }: Envelope<Row[]>) => ({
  data: data ?? [],
  head: pageTotal ?? 1,
});

const requestHealthWorkplaceSummaryReportSaga = loader(actions.requestHealthWorkingSummaryReport, {
  run: () => request(api.getHealthWorkplaceSummaryReportAPI),
});

const requestHealthWorkplaceReportDataSaga = loader(actions.requestHealthWorkingReportData, {
  *run({ filter, page: pageNo }) {
    const query = { ...declarationQuery(filter), pageNo, pageSize, ...periodOf(filter) };
    return pageOf(yield* request(api.getHealthWorkplaceReportDataAPI, query));
  },
});

const requestClockifySummarySaga = loader(actions.requestClockifySummaryReport, {
  *run() {
    const query = { sortOrder: 'DESC', pageNo: 1, pageSize, ...thisMonth() } as const;
    try {
      return {
        data: yield* request(api.getClockifySummaryReportAPI, query),
      };
    } catch (error) {
      // The card tells why there are no figures, such as that nobody has an account there yet.
      // Where the backend itself has failed there may be some: then it can be asked again.
      const { status = 0, reply } = error instanceof Failure ? error : {};
      if (status === 401 || status >= 500 || !reply?.message) throw error;
      return { data: { message: reply.message } };
    }
  },
  failed: quietly,
});

const requestClockifyReportSaga = loader(actions.requestClockifyReport, {
  *run({ filter, page: pageNo }) {
    const period = { ...thisMonth(), ...periodOf(filter) };
    const query = { sortOrder: filter.order, pageNo, pageSize, ...period };
    return pageOf(yield* request(api.getClockifySummaryReportAPI, query));
  },
  failed: quietly,
});

const requestEventSummaryReportSaga = loader(actions.requestEventSummary, {
  *run() {
    return { data: yield* request(api.getEventSummaryReportAPI) };
  },
  failed: quietly,
});

const requestEventReportSaga = loader(actions.requestEventsReport, {
  *run({ cardType, filter, page: pageNo }) {
    const get =
      cardType === 'JOINED' ? api.getEventJoinedReportAPI : api.getEventNotJoinedReportAPI;
    const query = { sortOrder: filter.order, pageNo, pageSize, ...periodOf(filter) };
    return pageOf(yield* request(get, query));
  },
  failed: quietly,
});

const requestWFOReservationReportSaga = loader(actions.requestWFOReservationReport, {
  *run({ reservationDate, searchText, page: pageNo }) {
    const name = searchText && { employeeName: searchText };
    const query = { reservationDate, pageNo, pageSize, ...name };
    return pageOf(yield* request(api.requestWFOReservationReportAPI, query));
  },
  failed: quietly,
});

export const reportsSagas = [
  requestHealthWorkplaceSummaryReportSaga,
  requestHealthWorkplaceReportDataSaga,
  requestClockifySummarySaga,
  requestClockifyReportSaga,
  requestEventSummaryReportSaga,
  requestEventReportSaga,
  requestWFOReservationReportSaga,
];
