/*
 * Lists bookings under a heading for each day, by the day on which they start. The status picks
 * the row, the text for an empty list and whether the list is faded. The caller's list props are
 * spread first, so the ones set here win.
 */
import { List, type ListProps } from '@/components/lists/List';
import { dayOf, longDay } from '@/components/text/dates';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { phaseOf } from '../booking-time';
import type { BookingStatus, ListedBooking } from '../types';
import { MeetingBookingCard } from './MeetingBookingCard';

const emptyTexts = {
  UPCOMING: 'meeting_rooms.empty_room_bookings',
  FINISHED: 'meeting_rooms.empty_room_bookings_history',
} as const;

/**
 * Defined outside the component, so each status keeps the same row function between renders. A
 * booking in the finished list counts as open only while it is still running.
 */
const renderRows = {
  UPCOMING: (booking: ListedBooking) => <MeetingBookingCard booking={booking} isOpen />,
  FINISHED: (booking: ListedBooking) => (
    <MeetingBookingCard booking={booking} isOpen={phaseOf(booking) === 'running'} />
  ),
};
const dayOfBooking = ({ fromTimePeriod }: ListedBooking) => dayOf(fromTimePeriod);

interface Props extends Omit<ListProps<ListedBooking>, 'renderRow' | 'emptyText'> {
  status: BookingStatus;
}

export function MeetingBookingList({ status, ...bookings }: Props) {
  const t = useTexts();
  return (
    <List
      {...bookings}
      sectionOf={dayOfBooking}
      sectionTitle={longDay}
      sectionIcon={Images.icons.general.ic_calendar_month}
      faded={status === 'FINISHED'}
      renderRow={renderRows[status]}
      emptyText={t(emptyTexts[status])}
    />
  );
}
