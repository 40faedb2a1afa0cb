/*
 * Describes the GET requests behind the reports: each function combines an address, the token and,
 * for most of them, a typed query, and leaves the sending to `Api`. The Clockify and event
 * summaries are typed as bare values, while the other answers come in an `Envelope`, so callers
 * have to unwrap them differently.
 */
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type {
  ComingMember,
  CompanyEvent,
  Declaration,
  EventSummary,
  TimeSummary,
  WorkingStatusSummary,
} from './types';

const ApiEndpoint = {
  GET_HEALTH_WORKING_SUMMARY_REPORT: '/dashboard/MyHealthDeclaration',
  GET_HEALTH_WORKING_REPORT_DATA: '/ert/health/mydeclaration',
  GET_CLOCKIFY_DATA: '/timemgt/clockify/emp-summary',
  GET_EVENT_SUMMARY_DATA: '/timemgt/events/summary',
  GET_EVENT_JOINED_DATA: '/timemgt/events/joined',
  GET_EVENT_NOT_JOINED_DATA: '/timemgt/events/not-joined',
  RESERVATION_REPORT: '/ert/wforeservation/mysubordinate',
};

// No interfaces: those could not be sent as a query.
type Page = { pageNo: number; pageSize: number };

/** "YYYY-MM-DD" */
type Period = { startDate?: string; endDate?: string };

/**
 * The time and event reports name the order ASC or DESC, the declarations NEWEST or OLDEST.
 */
type SortedPage = { sortOrder: 'ASC' | 'DESC' } & Page & Period;

export const getHealthWorkplaceSummaryReportAPI = (token: Token) =>
  Api<Envelope<WorkingStatusSummary>>(ApiEndpoint.GET_HEALTH_WORKING_SUMMARY_REPORT, 'GET', token);

export const getHealthWorkplaceReportDataAPI = (
  token: Token,
  query: {
    /**
     * Several chosen chips are joined with "|", such as "GOOD|UNWELL". The text is empty if none
     * is chosen.
     */
    condition: string;
    workplace: string;
    /**
     * Booleans as text, such as "true|false" if both chips are chosen.
     */
    allowed: string;
    scanned: string;
    order: 'NEWEST' | 'OLDEST';
  } & Page &
    Period,
) => Api<Envelope<Declaration[]>>(ApiEndpoint.GET_HEALTH_WORKING_REPORT_DATA, 'GET', token, query);

/**
 * Takes a page although the answer is a single `TimeSummary` and not a list in an envelope.
 */
export const getClockifySummaryReportAPI = (token: Token, query: SortedPage) =>
  Api<TimeSummary>(ApiEndpoint.GET_CLOCKIFY_DATA, 'GET', token, query);

export const getEventSummaryReportAPI = (token: Token) =>
  Api<EventSummary>(ApiEndpoint.GET_EVENT_SUMMARY_DATA, 'GET', token);

export const getEventJoinedReportAPI = (token: Token, query: SortedPage) =>
  Api<Envelope<CompanyEvent[]>>(ApiEndpoint.GET_EVENT_JOINED_DATA, 'GET', token, query);

export const getEventNotJoinedReportAPI = (token: Token, query: SortedPage) =>
  Api<Envelope<CompanyEvent[]>>(ApiEndpoint.GET_EVENT_NOT_JOINED_DATA, 'GET', token, query);

/**
 * The day is required here, but the action may leave it out, so it has to be filled in before the
 * call.
 */
export const requestWFOReservationReportAPI = (
  token: Token,
  query: { reservationDate: string; employeeName?: string } & Page,
) => Api<Envelope<ComingMember[]>>(ApiEndpoint.RESERVATION_REPORT, 'GET', token, query);
