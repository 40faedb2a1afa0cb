/*
 * Draws a month heading with an edit button, and below it a row for each reservation. The rows get
 * no onRemove, so they show no button to cancel: changes are made on the calendar, which the edit
 * button opens for this month. Without reservations, only the heading and button are left.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { IconButton } from '@/components/buttons/IconButton';
import { dateText } from '@/components/text/dates';
import { Subtitle } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { setSelectedMonthDate } from '../actions';
import { navigateToWFOReservationCalendar } from '../routes';
import type { ReservationGroup } from '../types';
import { ReservationRow } from './ReservationRow';

/** The days of one month, and the way to change them on the calendar. */
export function ReservationMonthGroup({ groupDate, reservations = [] }: ReservationGroup) {
  const t = useTexts();
  const dispatch = useDispatch();
  // Used for the heading and the label of the button, which so names its month to screen readers.
  const month = dateText(groupDate, 'MMMM YYYY');
  const change = () => {
    // The month is dispatched before the navigation, so the store has been told of it by the time
    // the calendar opens.
    dispatch(setSelectedMonthDate(groupDate));
    navigateToWFOReservationCalendar();
  };
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <Subtitle role="heading" weight="bold" style={styles.month}>
          {month}
        </Subtitle>
        <IconButton
          label={`${t('reservation.calendar.title')} ${month}`}
          icon={Images.icons.general.ic_edit}
          color={Colors.PRIMARY_COLOR}
          onPress={change}
        />
      </View>
      {reservations.map((reservation) => (
        <ReservationRow key={reservation.id} reservation={reservation} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 12, paddingBottom: 8 },
  head: { flexDirection: 'row', alignItems: 'center' },
  month: { flex: 1 },
});
