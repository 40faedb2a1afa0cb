import { StyleSheet, View } from 'react-native';

import { SkeletonLoader } from '@/components/loading/SkeletonLoader';

/** The placeholder for the rows or fields of a card while they load. */
export const RowsOfCard = ({ count = 2 }: { count?: number }) => (
  <SkeletonLoader>
    <View style={styles.rows}>
      {Array.from({ length: count }, (_, at) => (
        <View key={at} style={styles.row} />
      ))}
    </View>
  </SkeletonLoader>
);

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { height: 60, borderRadius: 16 },
});
