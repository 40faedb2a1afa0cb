import dayjs from 'dayjs';

import { now } from '@/core/clock';
import type { DayMark } from '@/components/calendar/MonthGrid';
import { momentOf } from '@/components/text/dates';
import type { Translate } from '@/i18n';

import type { Reservation } from './types';

const ISO = 'YYYY-MM-DD';

/** The first day of the month, which identifies a month here. An invalid date counts as today. */
export function monthOf(date?: string) {
  const day = momentOf(date);
  return (date && day.isValid() ? day : now()).date(1).format(ISO);
}

export const daysOfMonth = (month: string) =>
  Array.from({ length: dayjs(month).daysInMonth() }, (_, at) =>
    dayjs(month)
      .date(at + 1)
      .format(ISO),
  );

/** From the 20th on, the next month can be reserved too. */
export const lastDayToReserve = () =>
  now()
    .date(1)
    .add(now().date() >= 20 ? 1 : 0, 'month')
    .endOf('month')
    .format(ISO);

/** The backend ends a day before midnight, by the hours of the UTC offset: in Jakarta (UTC+7) at 17:00. */
export const isOver = ({ date }: Pick<Reservation, 'date'>) =>
  dayjs(date).endOf('day').isBefore(now().add(now().utcOffset(), 'minute'));

/** Whether the day is only picked on the calendar, and neither confirmed nor sent to the leader. */
export const isDraft = ({ confirmed }: Reservation) => confirmed === false;

export const draftsOf = (
  reservations: Reservation[] | undefined,
  status: 'APPROVED' | 'NEEDAPPROVAL',
) => (reservations ?? []).filter((each) => isDraft(each) && each.status === status);

interface Shown {
  reservations?: Reservation[];
  /** Days chosen, but not yet reserved. */
  picked: string[];
  /** Days on which the building has no place left. */
  full: string[];
  /** If true, today cannot be chosen. */
  isUnwellToday: boolean;
}

/** The marks of all days that are not simply free. */
export function marksOf({ reservations = [], picked, full, isUnwellToday }: Shown, t: Translate) {
  const today = now().format(ISO);
  const marks: { [day: string]: DayMark } = {};
  const noPlace = t('reservation.calendar.error.max_total_capacity');
  for (const day of full) marks[day] = { look: 'full', label: noPlace };
  for (const day of picked) marks[day] = { look: 'picked', label: t('general.selected') };
  for (const reservation of reservations) {
    const mark = markOf(reservation, t);
    const { date } = reservation;
    // Unconfirmed days in the past are not shown.
    if (mark && !(isDraft(reservation) && date < today)) marks[date] = mark;
  }
  if (isUnwellToday) marks[today] = { look: 'full', label: t('general.not_allowed') };
  return marks;
}

/** The mark of a reserved day. Undefined if the day can be reserved again. */
function markOf(reservation: Reservation, t: Translate): DayMark | undefined {
  const { status } = reservation;
  if (isDraft(reservation)) {
    if (status === 'APPROVED') return { look: 'settledDraft', label: t('general.not_submitted') };
    if (status === 'NEEDAPPROVAL')
      return {
        look: 'waitingDraft',
        label: t('reservation.reservation_date.leader_approval_require'),
      };
    return { look: 'full', label: t('reservation.reservation_date.request_rejected') };
  }
  if (status === 'APPROVED') return { look: 'settled', label: t('reservation.approved') };
  if (status === 'NEEDAPPROVAL')
    return { look: 'waiting', label: t('reservation.reservation_date.leader_approval_waiting') };
  return undefined;
}
