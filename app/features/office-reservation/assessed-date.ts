import { now } from '@/core/clock';

/** The assessment calls its days "today" and "tomorrow". Reservations use the date: "YYYY-MM-DD". */
export const assessedDate = (day: 'today' | 'tomorrow', today = now()) =>
  today.add(day === 'tomorrow' ? 1 : 0, 'day').format('YYYY-MM-DD');
