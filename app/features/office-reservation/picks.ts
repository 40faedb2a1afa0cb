import type { Office } from './types';

/** What the user has chosen on the calendar, until it is reserved. */
export interface Picks {
  days: string[];
  office?: Office;
  floorId?: string;
}

export const noPicks: Picks = { days: [] };

/**
 * After a tap on a day. Where only one can be chosen, office and floor have to be chosen again for another one:
 * their free places depend on it.
 */
export function pickDay(picks: Picks, day: string, isMultiple: boolean): Picks {
  const isPicked = picks.days.includes(day);
  if (!isMultiple) return isPicked ? picks : { days: [day] };
  const days = isPicked ? picks.days.filter((other) => other !== day) : [...picks.days, day];
  return days.length > 0 ? { ...picks, days } : noPicks;
}
