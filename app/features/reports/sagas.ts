/*
 * Loads the data of the report cards and lists, one loader for each action. A summary loader
 * fetches a single record for a card, while a list loader builds a query from the filter or search
 * and the page, and hands the reply to pageOf. The loaders differ mainly in how they fail: the
 * summaries of time and events stay quiet, and most lists raise an alert only if somebody waits
 * for them.
 */
import type { Envelope } from '@/core/backend/api';
import { Failure } from '@/core/backend/api';
import { orEmpty, request } from '@/core/backend/request';
import { alertIfAwaited, quietly } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { today } from '@/today/days';

import * as actions from './actions';
import * as api from './api';
import { declarationQuery, periodOf, thisMonth } from './filter';

/**
 * Sent with each list request, and the page total in the reply counts pages of this size. The
 * tests expect this number in the requests.
 */
const pageSize = 5;

/**
 * Splits a reply into its rows and the number of pages. A reply without rows gives an empty list,
 * and one without a total counts as a single page.
 */
const pageOf = <Row>({ data, pageTotal }: Envelope<Row[]>) => ({
  data: data ?? [],
  head: pageTotal ?? 1,
});

/** With a callback, the user has changed the page: then there is a loader, and an alert after a failure. */
const busy = ({ callback }: { callback?: unknown }) => !!callback;

const requestHealthWorkplaceSummaryReportSaga = loader(actions.requestHealthWorkingSummaryReport, {
  run: () => orEmpty(request(api.getHealthWorkplaceSummaryReportAPI), {}),
});

const requestHealthWorkplaceReportDataSaga = loader(actions.requestHealthWorkingReportData, {
  busy,
  *run({ filter, page: pageNo }) {
    const query = { ...declarationQuery(filter), pageNo, pageSize, ...periodOf(filter) };
    return pageOf(yield* request(api.getHealthWorkplaceReportDataAPI, query));
  },
});

const requestClockifySummarySaga = loader(actions.requestClockifySummaryReport, {
  *run() {
    const query = { sortOrder: 'DESC', pageNo: 1, pageSize, ...thisMonth() } as const;
    // A failure with a message becomes data: a 500 with "The time tracker rests." returns that
    // text as the message of the card. A 401 is thrown on even if it has one, and so is an error
    // that is not a Failure, because its reply is undefined here.
    try {
      return { data: yield* request(api.getClockifySummaryReportAPI, query) };
    } catch (error) {
      // The card shows the reason, for example that the user has no account there yet.
      const { status, reply } = error instanceof Failure ? error : {};
      if (status === 401 || !reply?.message) throw error;
      return { data: { message: reply.message } };
    }
  },
  failed: quietly,
});

const requestClockifyReportSaga = loader(actions.requestClockifyReport, {
  busy,
  *run({ filter, page: pageNo }) {
    // The filter's period is spread last, so its dates win over those of the current month.
    const period = { ...thisMonth(), ...periodOf(filter) };
    const query = { sortOrder: filter.order, pageNo, pageSize, ...period };
    return pageOf(yield* request(api.getClockifySummaryReportAPI, query));
  },
  failed: alertIfAwaited,
});

const requestEventSummaryReportSaga = loader(actions.requestEventSummary, {
  *run() {
    return { data: yield* request(api.getEventSummaryReportAPI) };
  },
  failed: quietly,
});

const requestEventReportSaga = loader(actions.requestEventsReport, {
  busy,
  *run({ cardType, filter, page: pageNo }) {
    // Joined and missed events come from different endpoints but take the same query.
    const get =
      cardType === 'JOINED' ? api.getEventJoinedReportAPI : api.getEventNotJoinedReportAPI;
    const query = { sortOrder: filter.order, pageNo, pageSize, ...periodOf(filter) };
    return pageOf(yield* request(get, query));
  },
  failed: alertIfAwaited,
});

const requestWFOReservationReportSaga = loader(actions.requestWFOReservationReport, {
  busy,
  // The default is worked out on each run, so a report left open overnight asks for the new day.
  // It applies only to undefined, which is what resetting the date field passes.
  *run({ reservationDate = today(), searchText, page: pageNo }) {
    // Keyboards add a space after a word that they complete.
    const employeeName = searchText.trim() || undefined;
    // A search of nothing but spaces has become undefined by now, so it does not filter by name.
    const query = { reservationDate, pageNo, pageSize, employeeName };
    return pageOf(yield* request(api.requestWFOReservationReportAPI, query));
  },
  failed: alertIfAwaited,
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
