import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { Divider } from '../layout/Divider';
import { Caption, Text } from './Typography';

interface Fact {
  label: string;
  value?: string | number;
}

/** The facts of a details page, line by line. Facts of one line are side by side. */
export const Facts = ({ lines }: { lines: Fact[][] }) =>
  lines.map((facts, at) => (
    <View key={facts[0].label} style={styles.entry}>
      {at > 0 && <Divider />}
      <View style={styles.line}>
        {facts.map(({ label, value }) => (
          <View key={label} style={styles.fact}>
            <Text color={Colors.TEXT_ASH}>{label}</Text>
            <Caption>{value || '-'}</Caption>
          </View>
        ))}
      </View>
    </View>
  ));

/** A fact on one line. On a narrow phone the value goes to the next one as a whole. */
export const FactLine = ({ label, value }: Fact) => (
  <View style={styles.together}>
    <Text color={Colors.TEXT_ASH}>{label}:</Text>
    <Text weight="bold">{value}</Text>
  </View>
);

/** A fact whose value, words or a badge, stands at the other end of the line. */
export const FactRow = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Caption color={Colors.TEXT_ASH} style={styles.words}>
      {label.trim()}
    </Caption>
    {typeof children === 'string' ? (
      <Caption weight="bold" align="right" style={styles.words}>
        {children}
      </Caption>
    ) : (
      children
    )}
  </View>
);

const styles = StyleSheet.create({
  entry: { gap: 12 },
  line: { flexDirection: 'row', gap: 12 },
  fact: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  words: { flexShrink: 1 },
  together: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
});
