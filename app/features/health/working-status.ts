import type { WorkingStatusCode } from '@/today/types';

const names = {
  WFH: 'wfh',
  WFO: 'wfo',
  WFRO: 'wfro',
  MOBILE: 'mobile',
  LEAVE: 'holiday',
  SICK: 'holiday',
  OTHER: 'holiday',
  HOLIDAY: 'holiday',
} as const;

/** The group of texts for a status. All kinds of leave share one. Undefined for an unknown status. */
export const statusTexts = (status?: WorkingStatusCode) => status && names[status];

/** Whether the user also has to scan the QR code at the office. */
export const isAtOffice = (status?: WorkingStatusCode) => status === 'WFO' || status === 'WFRO';
