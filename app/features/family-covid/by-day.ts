import type { DetailedCondition } from './types';

/** The earliest first; those of one day stay in their order. */
export const byDay = (conditions: DetailedCondition[]) =>
  [...conditions].sort((one, other) => one.dateSymptoms.localeCompare(other.dateSymptoms));
