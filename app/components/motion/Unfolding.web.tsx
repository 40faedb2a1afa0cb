import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { browserStyle } from '@/core/theme';

/** Grows from nothing to the height of its content, which no other style can do. */
export const Unfolding = ({ children }: { children: ReactNode }) => (
  <View style={styles.grid}>
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  grid: browserStyle({
    display: 'grid',
    gridTemplateRows: '1fr',
    gridTemplateColumns: '100%',
    animationKeyframes: { from: { gridTemplateRows: '0fr', opacity: 0 } },
    animationDuration: '200ms',
    animationTimingFunction: 'ease-in-out',
  }),
  // With `hidden`, a press could scroll the content during the animation, and would not count as a press.
  content: browserStyle({ minHeight: 0, overflow: 'clip' }),
});
