import type { DetailedCondition } from './types';

/** Puts the earliest first; those of one day stay in their order. */
export const byDay = (conditions: DetailedCondition[]) =>
  [...conditions].sort((one, other) => one.dateSymptoms.localeCompare(other.dateSymptoms));
