/*
 * Draws one row with a calendar icon, the written-out day and the capacity of the room.
 */
import { Image, StyleSheet, View } from 'react-native';

import { longDay } from '@/components/text/dates';
import { Subtitle } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';

import { Capacity } from './Capacity';

interface Props {
  /** "YYYY-MM-DD" */
  date: string;
  /**
   * Handed on as it is, even when undefined, so `Capacity` has to cope with a missing value.
   */
  capacity?: number;
}

/** The heading above the bookings of a room. */
export const RoomDay = ({ date, capacity }: Props) => (
  <View style={styles.line}>
    <Image source={Images.icons.general.ic_calendar} style={styles.icon} />
    <Subtitle weight="bold" style={styles.date}>
      {longDay(date)}
    </Subtitle>
    <Capacity isTitle of={capacity} />
  </View>
);

/**
 * `date` fills the free width, which pushes the capacity to the far end of the row.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20, tintColor: Colors.PRIMARY_COLOR },
  date: { flex: 1, color: Colors.PRIMARY_COLOR },
});
