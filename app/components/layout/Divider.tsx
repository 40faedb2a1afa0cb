/*
 * A full-width line one unit high. `style` comes last, so a caller can override its colour and
 * size.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/core/theme';

interface Props {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const Divider = ({ color = Colors.LIGHT_LINE_DISABLED_COLOR, style }: Props) => (
  <View style={[styles.line, { backgroundColor: color }, style]} />
);

const styles = StyleSheet.create({
  line: { flexShrink: 1, width: '100%', height: 1 },
});
