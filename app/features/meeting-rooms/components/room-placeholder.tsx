/*
 * Holds one skeleton, a card with four tags and three photo squares followed by a bar for the day.
 * It is a constant element built when the module loads, so it needs no props and can be placed
 * directly in a screen.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';

/**
 * A title or day bar takes 22 points in height, 18 plus a margin of 2 above and below, which keeps
 * it close to a line of text.
 */
const styles = StyleSheet.create({
  list: { gap: 20 },
  card: { gap: 12 },
  title: { width: 100, height: 18, marginVertical: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  tag: { height: 30, borderRadius: 15 },
  photo: { width: 66, height: 66, borderRadius: 10 },
  day: { width: 150, height: 18, marginVertical: 2 },
  rule: { height: 1, borderRadius: 0 },
});

/** Shown above the bookings while the room's facilities, photos and day load. */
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
