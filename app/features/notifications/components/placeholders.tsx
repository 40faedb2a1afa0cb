/*
 * Grey blocks in the shape of the category row and of one day of notifications, to show while the
 * real ones load. Both are fixed elements without state.
 */
import { StyleSheet, View } from 'react-native';

import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Colors } from '@/core/theme';

/**
 * The row of tabs is 38 + 16 + 16 + 1 = 71 high. The left padding of 18 in a row equals the mark
 * of 8 and the gap of 10 in a real notification, so the blocks start where the titles will.
 */
const styles = StyleSheet.create({
  // The blocks are as high as the row of categories.
  tabs: {
    overflow: 'hidden',
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.LIGHT_LINE_DISABLED_COLOR,
  },
  tab: { flexShrink: 0, width: 110, height: 38, borderRadius: 19 },
  day: { width: 110, height: 18, marginTop: 2, marginBottom: 14 },
  row: { gap: 8, paddingVertical: 14, paddingLeft: 18 },
  title: { width: '85%', height: 14 },
  time: { width: '30%', height: 12 },
});

/**
 * Four blocks with gaps and padding need 504, so a narrower screen cuts off the last.
 */
export const categoriesPlaceholder = (
  <SkeletonLoader>
    <View style={styles.tabs}>
      {[1, 2, 3, 4].map((tab) => (
        <View key={tab} style={styles.tab} />
      ))}
    </View>
  </SkeletonLoader>
);

export const notificationsPlaceholder = (
  <SkeletonLoader>
    <View style={styles.day} />
    {[1, 2, 3, 4, 5, 6].map((row) => (
      <View key={row} style={styles.row}>
        <View style={styles.title} />
        <View style={styles.time} />
      </View>
    ))}
  </SkeletonLoader>
);
