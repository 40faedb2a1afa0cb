import { momentOf } from '@/components/text/dates';
import { now } from '@/core/clock';

/** The day of a summary card: "5 Mar 2026". Today if the backend sends none. */
export const cardDay = (date?: string) => (date ? momentOf(date) : now()).format('D MMM YYYY');
