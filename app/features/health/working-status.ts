import type { WorkingStatusCode } from './types';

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

/** The ones that end with the code at the office. */
export const isAtOffice = (status?: WorkingStatusCode) => status === 'WFO' || status === 'WFRO';
