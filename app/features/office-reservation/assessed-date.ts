import { now } from '@/core/clock';

/** The assessment speaks of days by these words, reservations by their dates: "YYYY-MM-DD". */
export const assessedDate = (day: 'today' | 'tomorrow', today = now()) =>
  today.add(day === 'tomorrow' ? 1 : 0, 'day').format('YYYY-MM-DD');
