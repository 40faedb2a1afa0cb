/*
 * Draws one chevron picture, tinted and turned to the wanted side.
 */
import { Image, StyleSheet } from 'react-native';

import { Colors, Images } from '@/core/theme';

interface Props {
  to: keyof typeof turns;
  size?: number;
  color?: string;
}

/**
 * The picture itself points down. Turns go clockwise, so 90deg makes it point left.
 */
const turns = { down: '0deg', left: '90deg', up: '180deg', right: '270deg' };

export const Chevron = ({ to, size = 16, color = Colors.PRIMARY_COLOR }: Props) => (
  <Image
    source={Images.icons.nav.ic_chevron}
    style={[
      styles.chevron,
      { width: size, height: size, tintColor: color, transform: [{ rotate: turns[to] }] },
    ]}
  />
);

const styles = StyleSheet.create({
  chevron: { resizeMode: 'contain' },
});
