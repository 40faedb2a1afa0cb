import dayjs from 'dayjs';

import { now } from '@/core/clock';
import { translate } from '@/i18n';

/** The moment of "2026-03-05 07:42:00.123456 +0700", which not every phone can read as it is. */
export function receivedAt(receivedDate = '') {
  const [day, time = '', zone = ''] = receivedDate.split(' ');
  return dayjs(`${day}T${time.slice(0, 12)}${zone.replace(/(\d\d)(\d\d)$/, '$1:$2')}`);
}

/** How long ago it was: "12 minutes ago". */
export function getTime(receivedDate?: string, t = translate, time = now()) {
  if (!receivedDate) return '';
  const date = receivedAt(receivedDate);
  const days = time.diff(date, 'days');
  if (days > 0) return t('general.time_diff.days_ago', { time: days });
  const hours = time.diff(date, 'hours');
  if (hours > 0) return t('general.time_diff.hours_ago', { time: hours });
  const minutes = time.diff(date, 'minutes');
  if (minutes > 0) return t('general.time_diff.minutes_ago', { time: minutes });
  return t('general.time_diff.moment_ago');
}
