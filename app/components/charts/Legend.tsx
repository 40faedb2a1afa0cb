import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Caption, Text } from '../text/Typography';
import { colorAt } from './colors';

interface Props {
  entries: ReactNode[];
  /** How many of them the drawing shows, all when left out. The others have no colour. */
  drawn?: number;
}

/** Says which colour is which, in the order of the drawing, or that there was nothing to draw. */
export function Legend({ entries, drawn = entries.length }: Props) {
  const t = useTexts();
  return (
    <View style={styles.legend}>
      {entries.map((entry, at) => (
        <View key={at} style={styles.entry}>
          <View style={[styles.dot, at < drawn && { backgroundColor: colorAt(at) }]} />
          <Text style={styles.text}>{entry}</Text>
        </View>
      ))}
      {entries.length === 0 && (
        <Caption align="center" color={Colors.TEXT_ASH}>
          {t('general.no_data')}
        </Caption>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { gap: 8, paddingTop: 16 },
  entry: { flexDirection: 'row', gap: 10 },
  dot: { width: 12, height: 12, marginTop: 2, borderRadius: 6 },
  text: { flexShrink: 1 },
});
