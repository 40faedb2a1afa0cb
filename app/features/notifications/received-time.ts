/*
 * Turns a received date into a text of its age, in the largest unit that has passed in full.
 */
import { momentOf } from '@/components/text/dates';
import { now } from '@/core/clock';
import { translate } from '@/i18n';

/** How long ago it was: "12 minutes ago". */
export function getTime(receivedDate?: string, t = translate, time = now()) {
  if (!receivedDate) return '';
  const date = momentOf(receivedDate);
  // Whole days, rounded down: 47 hours count as 1 day. A date still ahead passes none of the
  // checks and reads as a moment ago.
  const days = time.diff(date, 'days');
  if (days > 0) return t('general.time_diff.days_ago', { time: days });
  const hours = time.diff(date, 'hours');
  if (hours > 0) return t('general.time_diff.hours_ago', { time: hours });
  const minutes = time.diff(date, 'minutes');
  if (minutes > 0) return t('general.time_diff.minutes_ago', { time: minutes });
  return t('general.time_diff.moment_ago');
}
