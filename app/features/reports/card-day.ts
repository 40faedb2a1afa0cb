import dayjs from 'dayjs';

import { now } from '@/core/clock';

/** Writes the day of a summary card: "5 Mar 2026", today when the backend tells none. */
export const cardDay = (date?: string) => (date ? dayjs(date) : now()).format('D MMM YYYY');
