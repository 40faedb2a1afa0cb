import { useMemo } from 'react';
import { useDispatch } from 'react-redux';

import { List } from '@/components/lists/List';
import { dayOf, longDay } from '@/components/text/dates';
import { sectionsOf } from '@/core/paging';
import { useProgress } from '@/core/progress';
import { useSelector } from '@/core/state';
import { useTexts } from '@/i18n';

import * as actions from '../actions';
import { bookingsSelector } from '../selectors';
import type { BookingStatus, ListedBooking } from '../types';
import { MeetingBookingCard } from './MeetingBookingCard';

const emptyTexts = {
  UPCOMING: 'meeting_rooms.empty_room_bookings',
  FINISHED: 'meeting_rooms.empty_room_bookings_history',
} as const;

const renderBooking = (booking: ListedBooking) => <MeetingBookingCard booking={booking} />;

export function MeetingBookingList({ status }: { status: BookingStatus }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const bookings = useSelector(bookingsSelector(status));
  const progress = useProgress(actions.getDashboardMeetingDetails, status);
  const days = useMemo(
    () =>
      bookings && sectionsOf(bookings.rows, ({ fromTimePeriod }) => longDay(dayOf(fromTimePeriod))),
    [bookings],
  );
  const load = (pageNo = 1) => dispatch(actions.getDashboardMeetingDetails({ status, pageNo }));
  return (
    <List
      sections={days}
      progress={progress}
      renderRow={renderBooking}
      onReload={load}
      onMore={bookings?.nextPage ? () => load(bookings.nextPage) : undefined}
      emptyText={t(emptyTexts[status])}
    />
  );
}
