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

/** The group of texts about a status, which all kinds of leave share. A later version of the server may send others. */
export const statusTexts = (status?: WorkingStatusCode) => status && names[status];

/** Whether the status takes the code at the office to be complete. */
export const isAtOffice = (status?: WorkingStatusCode) => status === 'WFO' || status === 'WFRO';
