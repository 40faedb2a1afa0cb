/*
 * Reshapes records keyed by name into the arrays that charts draw, and adds up their values.
 */
import type { SeriesData } from './types';

/** Converts the backend's data for the charts. */
export function seriesOf(data: SeriesData = {}, labelAt: (at: number) => string) {
  const series = Object.entries(data)
    .filter(([, values]) => values.length > 0)
    .map(([name, values]) => ({ name, values }));
  // The longest series sets the labels: lengths 2 and 3 give three. Without series, the 0 replaces
  // `-Infinity`.
  const length = Math.max(0, ...series.map(({ values }) => values.length));
  return { series, labels: Array.from({ length }, (_, at) => labelAt(at)) };
}

export const slicesOf = (data: Record<string, number>) =>
  Object.entries(data).map(([key, value]) => ({ key, value }));

export const totalOf = (data: Record<string, number>) =>
  Object.values(data).reduce((total, value) => total + value, 0);
