import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Grows from nothing to the height of its content, which no other style can do. */
export const Unfolding = ({ children }: { children: ReactNode }) => (
  <View style={styles.grid}>
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  grid: {
    display: 'grid',
    gridTemplateRows: '1fr',
    gridTemplateColumns: '100%',
    animationKeyframes: { from: { gridTemplateRows: '0fr', opacity: 0 } },
    animationDuration: '200ms',
    animationTimingFunction: 'ease-in-out',
  } as object,
  // What is merely hidden could scroll meanwhile, and a press that scrolls is none.
  content: { minHeight: 0, overflow: 'clip' } as object,
});
