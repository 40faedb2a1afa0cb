import { now } from '@/core/clock';

/** A day is kept as a date: after midnight, "today" and "tomorrow" are other days. */
export const dayIn = (days: number) => now().add(days, 'day').format('YYYY-MM-DD');

export const today = () => dayIn(0);
export const tomorrow = () => dayIn(1);
