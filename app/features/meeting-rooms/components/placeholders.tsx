/*
 * Holds two skeletons that imitate the layout of content still being loaded: one for the part
 * above a room's bookings and one for a list of bookings. Both are ready-made elements and not
 * components, created once when the module loads, so they take no props and every use shares the
 * same element. Their grey shapes are plain views sized by the styles, inside the real `Card` so
 * that the frames match the loaded content.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';

/**
 * Sizes follow the content they stand for, so that little moves when it arrives: `photo` has the
 * same 66 by 66 and radius 10 as the thumbnails in `RoomFacilities`. `place` and `floor` share a
 * row as 3, 1 and 3 parts, so the floor column gets a seventh of the width left after the gaps.
 * The tags take their widths from a list that also provides their keys, so two tags of equal width
 * would clash.
 */
const styles = StyleSheet.create({
  list: { gap: 20 },
  card: { gap: 12 },
  title: { width: 100, height: 18, marginVertical: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  tag: { height: 30, borderRadius: 15 },
  photo: { width: 66, height: 66, borderRadius: 10 },
  day: { width: 150, height: 18, marginVertical: 2 },
  bookings: { gap: 12 },
  icon: { width: 24, height: 24 },
  name: { width: '60%', height: 14 },
  rule: { height: 1, borderRadius: 0 },
  place: { flex: 3, gap: 6 },
  floor: { flex: 1, gap: 6 },
  label: { width: '50%', height: 10, marginVertical: 2 },
  value: { width: '80%', height: 10, marginVertical: 2 },
  hours: { width: '45%', height: 12, marginVertical: 2 },
});

/** Stands for a room's facilities, photos and day, above its bookings. */
export const roomPlaceholder = (
  <SkeletonLoader>
    <View style={styles.list}>
      <Card style={styles.card}>
        <View style={styles.title} />
        <View style={styles.line}>
          {[84, 130, 96, 60].map((width) => (
            <View key={width} style={[styles.tag, { width }]} />
          ))}
        </View>
        <View style={styles.rule} />
        <View style={styles.line}>
          {[1, 2, 3].map((photo) => (
            <View key={photo} style={styles.photo} />
          ))}
        </View>
      </Card>
      <View style={styles.day} />
    </View>
  </SkeletonLoader>
);

/** Stands for the user's bookings, each below its day. */
export const bookingsPlaceholder = (
  <SkeletonLoader>
    <View style={styles.bookings}>
      {[1, 2, 3].map((booking) => (
        <View key={booking} style={styles.bookings}>
          <View style={styles.day} />
          <Card style={styles.card}>
            <View style={styles.line}>
              <View style={styles.icon} />
              <View style={styles.name} />
            </View>
            <View style={styles.rule} />
            <View style={styles.line}>
              {[styles.place, styles.floor, styles.place].map((place, at) => (
                <View key={at} style={place}>
                  <View style={styles.label} />
                  <View style={styles.value} />
                </View>
              ))}
            </View>
            <View style={styles.rule} />
            <View style={styles.hours} />
          </Card>
        </View>
      ))}
    </View>
  </SkeletonLoader>
);
