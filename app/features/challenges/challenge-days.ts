import dayjs from 'dayjs';

import { dayOf } from '@/components/text/dates';

import type { Challenge } from './types';

const shown = (date: string) => dayjs(dayOf(date)).format('DD MMMM');

/** "Duration : 05 March to 20 April", in English for every language. */
export const periodText = ({ startDate, endDate }: Challenge) =>
  startDate && endDate && `Duration : ${shown(startDate)} to ${shown(endDate)}`;

/** The day of the challenge, from 1. Right after joining, the backend may not send it yet. */
export function dayNumber({ challengeDuration, remainingDays, status }: Challenge) {
  if (challengeDuration === undefined || remainingDays === undefined) return undefined;
  return challengeDuration - remainingDays + (status === 'over' ? 0 : 1);
}
