/*
 * Draws a bold title and, if there is one, a text below it in the same colour; `!!` keeps an empty
 * string from being rendered outside a `Text`.
 */
import { StyleSheet, View } from 'react-native';

import { Caption, Text } from '@/components/text/Typography';

interface Props {
  title: string;
  text?: string;
  color: string;
}

export const ReportRow = ({ title, text, color }: Props) => (
  <View style={styles.row}>
    <Caption weight="bold" style={{ color }}>
      {title}
    </Caption>
    {!!text && <Text style={{ color }}>{text}</Text>}
  </View>
);

const styles = StyleSheet.create({ row: { gap: 4, paddingVertical: 12 } });
