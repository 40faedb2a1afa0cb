import type { DetailedCondition } from './types';

/** Sorts by date, the earliest first. Entries of the same day keep their order. */
export const byDay = (conditions: DetailedCondition[]) =>
  [...conditions].sort((one, other) => one.dateSymptoms.localeCompare(other.dateSymptoms));
