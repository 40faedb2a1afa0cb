import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../text/Typography';
import { colorAt } from './colors';

/** Says which colour is which, in the order of the drawing. */
export const Legend = ({ entries }: { entries: ReactNode[] }) => (
  <View style={styles.legend}>
    {entries.map((entry, at) => (
      <View key={at} style={styles.entry}>
        <View style={[styles.dot, { backgroundColor: colorAt(at) }]} />
        <Text style={styles.text}>{entry}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: { gap: 8, paddingVertical: 16 },
  entry: { flexDirection: 'row', gap: 10 },
  dot: { width: 12, height: 12, marginTop: 2, borderRadius: 6 },
  text: { flexShrink: 1 },
});
