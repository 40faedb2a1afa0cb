import dayjs, { type Dayjs } from 'dayjs';

export const ISO = 'YYYY-MM-DD';

/** The first and the last day that can be chosen, as "YYYY-MM-DD". */
export interface Limits {
  first?: string;
  last?: string;
}

/** Undefined for what is no date. */
export function readDay(text?: string) {
  const day = text ? dayjs(text.replaceAll('/', '-')) : undefined;
  return day?.isValid() ? day.format(ISO) : undefined;
}

export const isOutside = (day: string, { first, last }: Limits) =>
  (first !== undefined && day < first) || (last !== undefined && day > last);

/** Whether none of the days of a month or a year can be chosen. */
export const isClosed = (time: Dayjs, unit: 'month' | 'year', { first, last }: Limits) =>
  (first !== undefined && time.endOf(unit).format(ISO) < first) ||
  (last !== undefined && time.startOf(unit).format(ISO) > last);

export function moveInside(day: string, { first, last }: Limits) {
  if (first !== undefined && day < first) return first;
  return last !== undefined && day > last ? last : day;
}
