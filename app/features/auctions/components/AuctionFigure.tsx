/*
 * Lays out a label and its value on one line, and lets the value wrap below the label when both do
 * not fit.
 */
import { StyleSheet, View } from 'react-native';

import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  label: string;
  /**
   * Shown as it is, so the caller formats amounts beforehand.
   */
  value: string;
}

export const AuctionFigure = ({ label, value }: Props) => (
  <View style={styles.line}>
    <Text color={Colors.TEXT_ASH}>{label}</Text>
    <Caption weight="bold" style={styles.value}>
      {value}
    </Caption>
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  value: { color: Colors.PRIMARY_COLOR, fontVariant: ['tabular-nums'] },
});
