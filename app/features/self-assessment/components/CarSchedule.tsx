/*
 * Turns a booking into a small box with the time, the day, the direction and the route.
 */
import { StyleSheet, View } from 'react-native';

import { longDay } from '@/components/text/dates';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ShuttleReservation } from '../types';

/** When and where the company's car picks the user up. */
export function CarSchedule({ booking }: { booking: ShuttleReservation }) {
  const t = useTexts();
  const { departTime, returnTime, reserveDate, pickUp, dropOff, routeName } = booking;
  // Takes the departure, or the return if there is none, and cuts off the seconds: "07:30:00"
  // becomes "07:30". The blank at the end keeps `slice` from failing when both are missing.
  const time = (departTime || returnTime || ' ').slice(0, 5);
  // Matters only if not both legs are booked; the text below checks for both first.
  const oneWay = pickUp ? 'Pick Up at' : 'Drop Off at';
  return (
    <View style={styles.box}>
      <Text color={Colors.TEXT_ASH}>{t('self_assessment.shuttle_car_success_heading')}</Text>
      <Caption weight="bold">{`${time}, ${reserveDate ? longDay(reserveDate) : ''}`}</Caption>
      <Caption>
        {`${pickUp && dropOff ? 'Pick Up & Drop Off at' : oneWay} `}
        <Caption weight="bold">{routeName}</Caption>
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 4,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
});
