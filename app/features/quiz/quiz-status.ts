import { momentOf } from '@/components/text/dates';
import { now } from '@/core/clock';
import type { Translate } from '@/i18n';

import type { QuizState } from './types';

/** What the user may do with a quiz, and what its row says about it. */
export function getQuizStatus(quiz: QuizState, time = now()) {
  const { status, myStatus, quota = 0, taken = 0, ...times } = quiz;
  const [start, end] = [momentOf(times.startTime), momentOf(times.endTime)];
  const isNonSchedule = end.isBefore(start);
  const hasEnded = status === 'end';
  const hasTimeExceeded = !isNonSchedule && end.isBefore(time);
  const hasGivenUp = myStatus === 'giveup';
  const hasPlayed = myStatus === 'ended';
  const hasQuotaExceeded = quota > 0 && taken >= quota && myStatus !== 'started';
  return {
    isNonSchedule,
    hasEnded,
    hasTimeExceeded,
    hasGivenUp,
    hasPlayed,
    hasQuotaExceeded,
    /** The ranking comes before the details where both are possible. */
    canViewLeaderboard: hasPlayed || hasEnded || hasQuotaExceeded || hasTimeExceeded,
    canViewDetails: !hasPlayed && !hasGivenUp && !hasEnded,
  };
}

/** "3 Days Left"; below a day in hours, and below an hour in minutes. */
export function timeLeft(endTime: string | undefined, t: Translate, time = now()) {
  const end = momentOf(endTime);
  if (!end.isValid()) return undefined;
  const value = (unit: 'day' | 'hour' | 'minute') => end.diff(time, unit);
  if (value('day') > 0) return t('quiz.quiz_list.days_left', { value: value('day') });
  if (value('hour') > 0) return t('quiz.quiz_list.hours_left', { value: value('hour') });
  return t('quiz.quiz_list.minutes_left', { value: Math.max(0, value('minute')) });
}
