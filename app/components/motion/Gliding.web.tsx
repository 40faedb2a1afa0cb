/*
 * Puts the new shift and opacity straight into the style and leaves the movement to a CSS
 * transition of 300 ms. The 1.4 in its curve carries it slightly past the goal and back.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { browserStyle } from '@/core/theme';

interface Props extends ViewProps {
  shift?: number;
  opacity?: number;
}

export const Gliding = ({ shift = 0, opacity = 1, style, ...props }: Props) => (
  <View
    {...props}
    style={[style, styles.gliding, { opacity, transform: [{ translateX: shift }] }]}
  />
);

const styles = StyleSheet.create({
  gliding: browserStyle({
    transitionProperty: 'transform, opacity',
    transitionDuration: '300ms',
    transitionTimingFunction: 'cubic-bezier(0.3, 1.4, 0.6, 1)',
  }),
});
