/*
 * Shows one booking of a room's day as a card, in one of two forms. The user's own booking can be
 * pressed to open its details, while somebody else's booking cannot be opened and offers ways to
 * contact the person who made it instead. Both forms get the booking's fields as props and leave
 * the wording of its hours to the same helper.
 */
import { Image, StyleSheet, View } from 'react-native';

import { ContactButtons } from '@/components/buttons/ContactButtons';
import { Card } from '@/components/layout/Card';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption, Text } from '@/components/text/Typography';
import { openURL, openWhatsAppDirectly } from '@/core/navigation/open-address';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { hoursOf } from '../booking-time';
import { navigateToMeetingDetails } from '../routes';
import type { RoomDayBooking } from '../types';

const { ic_calander_active, ic_calander_closed } = Images.icons.meeting_room;

/**
 * A missing `isMyReservation` counts as false, so such a booking is shown as somebody else's and
 * does not open.
 */
export const ReservationSlotCard = ({ booking }: { booking: RoomDayBooking }) =>
  booking.isMyReservation ? <OwnBooking {...booking} /> : <OtherBooking {...booking} />;

/**
 * `period` is the rest of the booking without its id and name, and supplies the hours. The route
 * gets the id alone, because the details screen loads the booking again by that id.
 */
const OwnBooking = ({ id, name, ...period }: RoomDayBooking) => (
  <Card style={styles.card} onPress={() => navigateToMeetingDetails({ item: { id } })}>
    <Image source={ic_calander_active} style={styles.icon} />
    <View style={styles.texts}>
      <Text color={Colors.TEXT_ASH}>Your booking</Text>
      <Caption weight="medium" numberOfLines={1} color={Colors.PRIMARY_COLOR}>
        {name}
      </Caption>
      <Caption weight="medium" color={Colors.PRIMARY_COLOR}>
        {hoursOf(period)}
      </Caption>
    </View>
    <Chevron to="right" />
  </Card>
);

/**
 * A contact handler is passed only if its address exists: a booking with an email but no phone
 * number gets `onMail`, while `onWhatsApp` and `onCall` are undefined. The session lines are
 * compared with 1 explicitly, so a 0 yields false, which React skips, and not a bare number
 * outside a text element.
 */
function OtherBooking({ reserveName, reservePhone, reserveEmail, ...booking }: RoomDayBooking) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <Image source={ic_calander_closed} style={styles.icon} />
      <View style={styles.texts}>
        <Text numberOfLines={2} color={Colors.TEXT_ASH}>
          Booked by {reserveName}
        </Text>
        {booking.isHasSession === 1 && (
          <>
            <Caption weight="medium" numberOfLines={2} color={Colors.TEXT_RED_COLOR}>
              {booking.sessionName}
            </Caption>
            <Text color={Colors.TEXT_ASH}>{t('meeting_rooms.room_detail.session_meeting')}</Text>
          </>
        )}
        <Caption weight="medium" color={Colors.TEXT_RED_COLOR}>
          {hoursOf(booking)}
        </Caption>
      </View>
      <ContactButtons
        name={reserveName}
        onWhatsApp={reservePhone ? () => openWhatsAppDirectly(reservePhone, 'hello') : undefined}
        onCall={reservePhone ? () => openURL(`tel:${reservePhone}`) : undefined}
        onMail={reserveEmail ? () => openURL(`mailto:${reserveEmail}`) : undefined}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  texts: { flex: 1, gap: 2 },
});
