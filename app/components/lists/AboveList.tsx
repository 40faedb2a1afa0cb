import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

interface Props {
  children: ReactNode;
  /** Reaches the edges, for chips: they scroll aside, and bring their own margins. */
  wide?: boolean;
}

/** What stays above a `List`, like a search box: the rows that scroll by end a little below it. */
export const AboveList = ({ children, wide }: Props) => (
  <View style={[styles.above, !wide && styles.margins]}>{children}</View>
);

const AIR = 8;

const styles = StyleSheet.create({
  // It covers the upper end of the list's own margin.
  above: {
    zIndex: 1,
    marginBottom: -AIR,
    paddingBottom: AIR,
    backgroundColor: Colors.SCREEN_BACKGROUND_COLOR,
  },
  margins: { paddingTop: 20, paddingHorizontal: 20 },
});
