import { List } from '@/components/lists/List';
import { dayOf, longDay } from '@/components/text/dates';
import { useList } from '@/core/loaded';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getDashboardMeetingDetails } from '../actions';
import type { BookingStatus, ListedBooking } from '../types';
import { MeetingBookingCard } from './MeetingBookingCard';

const emptyTexts = {
  UPCOMING: 'meeting_rooms.empty_room_bookings',
  FINISHED: 'meeting_rooms.empty_room_bookings_history',
} as const;

const renderBooking = (booking: ListedBooking) => <MeetingBookingCard booking={booking} />;
const dayOfBooking = ({ fromTimePeriod }: ListedBooking) => dayOf(fromTimePeriod);

export function MeetingBookingList({ status }: { status: BookingStatus }) {
  const t = useTexts();
  const bookings = useList(getDashboardMeetingDetails, { status });
  return (
    <List
      {...bookings}
      sectionOf={dayOfBooking}
      sectionTitle={longDay}
      sectionIcon={Images.icons.general.ic_calendar_month}
      faded={status === 'FINISHED'}
      renderRow={renderBooking}
      emptyText={t(emptyTexts[status])}
    />
  );
}
