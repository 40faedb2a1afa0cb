import type { Office } from './types';

/** The user's choices on the calendar that are not reserved yet. */
export interface Picks {
  days: string[];
  office?: Office;
  floorId?: string;
}

export const noPicks: Picks = { days: [] };

/** The choices without days that are over. If none is left, nothing is chosen. */
export function withoutPast(picks: Picks, today: string): Picks {
  const days = picks.days.filter((day) => day >= today);
  return days.length > 0 ? { ...picks, days } : noPicks;
}

/**
 * The choices after a tap on a day. If only one day can be chosen, another day clears the office and floor,
 * because their free places depend on the day.
 */
export function pickDay(picks: Picks, day: string, isMultiple: boolean): Picks {
  const isPicked = picks.days.includes(day);
  if (!isMultiple) return isPicked ? picks : { days: [day] };
  const days = isPicked ? picks.days.filter((other) => other !== day) : [...picks.days, day];
  return days.length > 0 ? { ...picks, days } : noPicks;
}
