import { momentOf } from '@/components/text/dates';

import type { QuizParticipant } from './types';

type Played = Partial<Pick<QuizParticipant, 'startTime' | 'endTime' | 'expiredTime'>>;

const two = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** How long a participant has played, at most the time limit: "00:04:31". */
export function playTime({ startTime, endTime, expiredTime }: Played) {
  const secondsTo = (time?: string) => momentOf(time).diff(momentOf(startTime), 'second');
  const played = secondsTo(endTime);
  // Without a time limit, the end is missing or equals the start.
  const allowed = secondsTo(expiredTime) || Infinity;
  const seconds = Math.max(0, Math.min(played, allowed)) || 0;
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(two).join(':');
}

/** "05/03/26 | 09:14:02 AM" */
export const finishedOn = (time: string) => momentOf(time).format('DD/MM/YY | hh:mm:ss A');
