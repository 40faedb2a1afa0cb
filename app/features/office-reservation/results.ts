import type { Reservation, ResultsType } from './types';

/** How a confirmation went: of approved days, or of days that were sent to the leader. */
export function resultsOf(
  kind: 'APPROVED' | 'NEED_APPROVAL',
  sent: Reservation[],
  timedOut: Reservation[],
): { type: ResultsType; timedOut: Reservation[] } {
  if (timedOut.length === 0) return { type: `ALL_${kind}`, timedOut };
  const isAll = timedOut.length >= sent.length;
  return { type: isAll ? 'ALL_TIMEOUT' : `${kind}_TIMEOUT`, timedOut };
}
