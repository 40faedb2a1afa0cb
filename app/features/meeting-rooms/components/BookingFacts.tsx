/*
 * Shows a booking for reading only: `BookingFacts` lists the room, the place and the times in one
 * card, and `BookingGuests` adds a card for each outside participant. Both take the same booking
 * and keep no state.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { hourOf } from '@/components/text/dates';
import { Facts } from '@/components/text/Facts';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { MeetingBooking } from '../types';

export function BookingFacts({ booking }: { booking: MeetingBooking }) {
  const t = useTexts();
  // The value may be undefined, as with a booking that has no floor or building. The fact is
  // passed on all the same, and `Facts` decides how to show it.
  const fact = (label: string, value?: string | number) => ({ label, value });
  // Each inner array is one group of facts. Room and floor belong together, and so do start and
  // end, while the others stand alone.
  return (
    <Card style={styles.card}>
      <Facts
        lines={[
          [
            fact(t('meeting_rooms.search.room_name'), booking.roomName),
            fact(t('meeting_rooms.search.floor.label'), booking.floor?.name),
          ],
          [fact(t('meeting_rooms.meeting_detail.building_'), booking.building?.name)],
          [fact(t('meeting_rooms.meeting_detail.name'), booking.name)],
          [fact(t('meeting_rooms.meeting_detail.capacity'), booking.roomCapacity)],
          [fact(t('meeting_rooms.meeting_detail.date_'), booking.date)],
          [
            fact(t('meeting_rooms.meeting_detail.start'), hourOf(booking.fromTimePeriod)),
            fact(t('meeting_rooms.meeting_detail.end'), hourOf(booking.toTimePeriod)),
          ],
          [fact(t('meeting_rooms.meeting_detail.details'), booking.detail)],
        ]}
      />
    </Card>
  );
}

export function BookingGuests({ booking }: { booking: MeetingBooking }) {
  const t = useTexts();
  // Renders nothing if the booking has no participant list. The position serves as key and,
  // counted from 1, as the number in the heading. Missing or empty details are dropped, so a guest
  // without a phone number gets no blank line.
  return booking.meeting_participant?.map(({ name, email, phoneNumber }, at) => (
    <Card key={at} style={styles.guest}>
      <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
        {t('meeting_rooms.external_users.participants')} {at + 1}
      </Caption>
      {[name, email, phoneNumber].filter(Boolean).map((line) => (
        <Caption key={line}>{line}</Caption>
      ))}
    </Card>
  ));
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  guest: { gap: 4 },
});
