/*
 * Declares how the reports are loaded: three summaries that need no parameters, and four lists
 * that are asked for page by page. The type arguments name the loaded value, the parameters and
 * the head, in that order. The summary cards hand their action to `useRecord`, and the list
 * components hand theirs to `usePageTurning`.
 */
import { createLoadAction } from '@/core/loading/loaded';
import type { AppliedFilter } from '@/core/overlay-actions';

import type {
  ComingMember,
  CompanyEvent,
  Declaration,
  EventSummary,
  TimeSummary,
  UndeclaredDay,
  WorkingStatusSummary,
} from './types';

/** Each page is a list of its own. The `head` is the number of pages. */
interface Page {
  /**
   * Counted from 1, as in `unfiltered`.
   */
  page: number;
}

interface FilteredPage extends Page {
  filter: AppliedFilter;
}

export const requestHealthWorkingSummaryReport = createLoadAction<WorkingStatusSummary>(
  'REPORTS/REQUEST_HEALTH_WORKPLACE_SUMMARY_REPORT',
);
export const requestClockifySummaryReport = createLoadAction<TimeSummary>(
  'REPORTS/REQUEST_CLOCKIFY_SUMMARY_REPORT',
);
export const requestEventSummary = createLoadAction<EventSummary>(
  'REPORTS/REQUEST_EVENTS_SUMMARY_REPORT',
);

export const requestHealthWorkingReportData = createLoadAction<Declaration[], FilteredPage, number>(
  'REPORTS/REQUEST_HEALTH_WORKPLACE_REPORT_DATA',
);
export const requestClockifyReport = createLoadAction<UndeclaredDay[], FilteredPage, number>(
  'REPORTS/REQUEST_CLOCKIFY_REPORT',
);
/**
 * The card type travels with the filter and the page, because joined and missed events have
 * different addresses in the backend.
 */
export const requestEventsReport = createLoadAction<
  CompanyEvent[],
  FilteredPage & { cardType: 'JOINED' | 'NOT_JOINED' },
  number
>('REPORTS/REQUEST_EVENTS_REPORT');
export const requestWFOReservationReport = createLoadAction<
  ComingMember[],
  Page & {
    /** "YYYY-MM-DD"; today until the user has chosen a day. */
    reservationDate?: string;
    searchText: string;
  },
  number
>('REPORTS/REQUEST_WFO_RESERVATION_REPORT');
