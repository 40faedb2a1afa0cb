/*
 * Sets the final width at once, 0.25 becoming 25%, and lets a CSS animation start from 0. Filling
 * backwards holds that 0 during the delay; otherwise the full bar would flash first.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { browserStyle } from '@/core/theme';

import { GROW_DELAY, GROW_TIME } from './growing-time';

interface Props extends ViewProps {
  share: number;
}

export const Growing = ({ share, style, ...props }: Props) => (
  <View {...props} style={[style, styles.growing, { width: `${share * 100}%` }]} />
);

const styles = StyleSheet.create({
  growing: browserStyle({
    animationKeyframes: { from: { width: 0 } },
    animationDelay: `${GROW_DELAY}ms`,
    animationDuration: `${GROW_TIME}ms`,
    animationFillMode: 'backwards',
  }),
});
