/*
 * Lays out labelled figures side by side in columns of equal width, for the cards about funds and
 * insurance.
 */
import { StyleSheet, View } from 'react-native';

import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  /** Two figures, separated by a thin line. */
  funds: { label: string; value: string }[];
}

/**
 * The label serves as the key, so labels within one row must differ. The line belongs to the
 * columns after the first, hence the check of at.
 */
export const FundColumns = ({ funds }: Props) => (
  <View style={styles.columns}>
    {funds.map(({ label, value }, at) => (
      <View key={label} style={[styles.column, at > 0 && styles.next]}>
        <Text color={Colors.TEXT_ASH}>{label}</Text>
        <Caption weight="medium">{value}</Caption>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  column: { flex: 1, gap: 2 },
  next: {
    paddingLeft: 16,
    borderLeftWidth: 1,
    borderLeftColor: Colors.LIGHT_LINE_DISABLED_COLOR,
  },
});
