/*
 * Holds the chips of the report filters and turns an applied filter into values for a query. Lists
 * start from `unfiltered`; `periodOf` translates the dates of a filter and `declarationQuery` its
 * chips and order, while `isFilterActive` tells whether it differs from the default.
 */
import { now } from '@/core/clock';
import type { AppliedFilter, FilterChip } from '@/core/overlay-actions';

export const REPORTS_HEALTH_STATUS_CHIPS: FilterChip[] = [
  { id: 'GOOD', text: 'reports.filter.healthy' },
  { id: 'UNWELL', text: 'reports.filter.unwell' },
];
export const REPORTS_WORKING_STATUS_CHIPS: FilterChip[] = [
  { id: 'WFO', name: 'WFO' },
  { id: 'WFH', name: 'WFH' },
  { id: 'WFRO', name: 'WFRO' },
  { id: 'MOBILE', name: 'Mobile' },
  { id: 'LEAVES', name: 'Leaves' },
];
export const REPORTS_LEAVE_TYPES_CHIPS: FilterChip[] = [
  { id: 'HOLIDAY', text: 'reports.filter.holiday' },
  { id: 'LEAVE', name: 'Annual' },
  { id: 'SICK', name: 'Sick' },
  { id: 'OTHER', name: 'Other' },
];
/**
 * The ids are not sent themselves: `declarationQuery` turns `ALLOWED` into true and `REJECTED`
 * into false.
 */
export const REPORTS_PERMISSIONS_CHIPS: FilterChip[] = [
  { id: 'ALLOWED', text: 'reports.filter.allowed' },
  { id: 'REJECTED', text: 'reports.filter.rejected' },
];
export const REPORTS_SCANNED_CHIPS: FilterChip[] = [
  { id: 'SCANNED', text: 'reports.filter.scanned' },
  { id: 'NOT_SCANNED', text: 'reports.filter.not_scanned' },
];

/**
 * `isFilterActive` compares with these values one by one, so a new default order has to be changed
 * there too.
 */
export const REPORTS_DEFAULT_FILTER_DATA: AppliedFilter = {
  order: 'DESC',
  startDate: '',
  endDate: '',
  chosen: {},
};

/** The first state of a filtered list. */
export const unfiltered = { filter: REPORTS_DEFAULT_FILTER_DATA, page: 1 };

/**
 * An empty list of chips counts as nothing chosen, so a section that was cleared does not keep the
 * filter active.
 */
export const isFilterActive = ({ chosen, order, startDate, endDate }: AppliedFilter) =>
  Object.values(chosen).some((chips) => !!chips?.length) ||
  order !== 'DESC' ||
  !!startDate ||
  !!endDate;

/** "DD/MM/YYYY" to "YYYY-MM-DD" */
const toISO = (date: string) => date.split('/').reverse().join('-');

/**
 * An empty date is left out, not sent as an empty text. With only the start "05/03/2026", the
 * result is just a `startDate` of "2026-03-05".
 */
export const periodOf = ({ startDate, endDate }: AppliedFilter) => ({
  ...(startDate && { startDate: toISO(startDate) }),
  ...(endDate && { endDate: toISO(endDate) }),
});

/**
 * The whole calendar month, including days to come: in March 2026, from "2026-03-01" to
 * "2026-03-31".
 */
export const thisMonth = () => ({
  startDate: now().startOf('month').format('YYYY-MM-DD'),
  endDate: now().endOf('month').format('YYYY-MM-DD'),
});

/** The chosen chips of the working status list, as the backend expects them. */
export function declarationQuery({ chosen, order }: AppliedFilter) {
  const { conditions = [], places = [], leaves = [], permissions = [], scans = [] } = chosen;
  // If a kind of leave is chosen, it replaces the general "Leaves".
  const named = leaves.length > 0 ? places.filter((id) => id !== 'LEAVES') : places;
  // With the places WFO and LEAVES and the leave SICK, the workplace is "WFO|SICK". Where nothing
  // is chosen, the text is empty.
  return {
    condition: conditions.join('|'),
    workplace: [...named, ...leaves].join('|'),
    allowed: permissions.map((id) => id === 'ALLOWED').join('|'),
    scanned: scans.map((id) => id === 'SCANNED').join('|'),
    order: order === 'DESC' ? ('NEWEST' as const) : ('OLDEST' as const),
  };
}
