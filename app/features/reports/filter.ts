import type { AppliedFilter, FilterChip } from '@/core/app-actions';
import { now } from '@/core/clock';

const chip = (id: string, nameEN: string, nameID = nameEN): FilterChip => ({ id, nameEN, nameID });

export const REPORTS_HEALTH_STATUS_CHIPS = [
  chip('GOOD', 'Healthy', 'Sehat'),
  chip('UNWELL', 'Unwell', 'Kurang Sehat'),
];
export const REPORTS_WORKING_STATUS_CHIPS = [
  chip('WFO', 'WFO'),
  chip('WFH', 'WFH'),
  chip('WFRO', 'WFRO'),
  chip('MOBILE', 'Mobile'),
  chip('LEAVES', 'Leaves'),
];
export const REPORTS_LEAVE_TYPES_CHIPS = [
  chip('HOLIDAY', 'On Leave - Call Tree', 'Cuti - Call Tree'),
  chip('LEAVE', 'Annual'),
  chip('SICK', 'Sick'),
  chip('OTHER', 'Other'),
];
export const REPORTS_PERMISSIONS_CHIPS = [
  chip('ALLOWED', 'Allowed', 'Diizinkan'),
  chip('REJECTED', 'Rejected', 'Ditolak'),
];
export const REPORTS_SCANNED_CHIPS = [
  chip('SCANNED', 'Scanned', 'Dipindai'),
  chip('NOT_SCANNED', 'Not Scanned', 'Belum Dipindai'),
];

export const REPORTS_DEFAULT_FILTER_DATA: AppliedFilter = {
  selectedChipsArrays: [],
  order: 'DESC',
  startDate: '',
  endDate: '',
};

export const isFilterActive = ({ selectedChipsArrays, order, startDate, endDate }: AppliedFilter) =>
  selectedChipsArrays.some(({ length }) => length > 0) ||
  order !== 'DESC' ||
  !!startDate ||
  !!endDate;

/** "DD/MM/YYYY" to "YYYY-MM-DD" */
const toISO = (date: string) => date.split('/').reverse().join('-');

export const periodOf = ({ startDate, endDate }: AppliedFilter) => ({
  ...(startDate && { startDate: toISO(startDate) }),
  ...(endDate && { endDate: toISO(endDate) }),
});

export const thisMonth = () => ({
  startDate: now().startOf('month').format('YYYY-MM-DD'),
  endDate: now().endOf('month').format('YYYY-MM-DD'),
});

/** The chips of the working status list, as its address takes them. */
export function declarationQuery({ selectedChipsArrays, order }: AppliedFilter) {
  const [conditions = [], places = [], leaves = [], permissions = [], scans = []] =
    selectedChipsArrays.map((chips) => chips.map(({ id }) => id));
  // The kinds of leave stand for "Leaves" where any is chosen.
  const named = leaves.length > 0 ? places.filter((id) => id !== 'LEAVES') : places;
  return {
    condition: conditions.join('|'),
    workplace: [...named, ...leaves].join('|'),
    allowed: permissions.map((id) => id === 'ALLOWED').join('|'),
    scanned: scans.map((id) => id === 'SCANNED').join('|'),
    order: order === 'DESC' ? ('NEWEST' as const) : ('OLDEST' as const),
  };
}
