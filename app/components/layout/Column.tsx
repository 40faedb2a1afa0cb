import { createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Metrics } from '@/core/theme';

const Beside = createContext(0);

/** The app is as wide as a phone at most, and stands in the middle of whatever is wider. */
export function Column({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  return (
    <Beside value={Math.max(0, (width - Metrics.columnWidth) / 2)}>
      <View style={styles.column}>{children}</View>
    </Beside>
  );
}

/** Goes around what is cut off at its own edges, such as a sheet. */
export const WithinEdges = ({ children }: { children: ReactNode }) => (
  <Beside value={0}>{children}</Beside>
);

/** The room on either side of the column, for grounds that fill the window. */
export const useBeside = () => useContext(Beside);

/**
 * Lets a scroller fill the window, while its content keeps its place: then the mouse's wheel turns it
 * wherever it points, and its bar stands at the edge.
 */
export function useReach() {
  const beside = useBeside();
  if (beside === 0) return {};
  const width = Metrics.columnWidth + 2 * beside;
  return {
    scroller: { alignSelf: 'center', width },
    content: {
      // As wide as that, too: its bar takes no room from the column.
      width,
      borderLeftWidth: beside,
      borderRightWidth: beside,
      borderColor: 'transparent',
    },
  } as const;
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: Metrics.columnWidth,
    pointerEvents: 'box-none',
  },
});
