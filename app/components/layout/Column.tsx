import { createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Metrics } from '@/core/theme';

const Beside = createContext(0);

/** The app is as wide as a phone at most, and stands in the middle of whatever is wider. */
export function Column({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  const beside = Math.max(0, (width - Metrics.columnWidth) / 2);
  return (
    <Beside value={beside}>
      <View style={[styles.column, sidesOf(beside)]}>{children}</View>
    </Beside>
  );
}

/** Unlike a padding, a border moves what is placed absolutely, too. */
const sidesOf = (beside: number) =>
  beside > 0 && {
    borderLeftWidth: beside,
    borderRightWidth: beside,
    borderColor: 'transparent',
  };

/** Goes around what is cut off at its own edges, such as a sheet. */
export const WithinEdges = ({ children }: { children: ReactNode }) => (
  <Beside value={0}>{children}</Beside>
);

/** The room on either side of the column, for grounds that fill the window. */
export const useBeside = () => useContext(Beside);

/**
 * Makes a box fill the window, while all in it keeps its place. Whatever holds a scroller needs it:
 * Android scrolls by no drag that begins outside of a parent.
 */
export function useWideBox() {
  const beside = useBeside();
  return [sidesOf(beside), beside > 0 && { marginHorizontal: -beside }];
}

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
    // As wide as that, too: its bar takes no room from the column.
    content: { width, ...sidesOf(beside) },
  } as const;
}

/** Lets what scrolls aside fade out in the margins, where it would be cut in the middle of the window. */
export const useFadingSides = () => useBeside() > 0 && styles.fading;

const styles = StyleSheet.create({
  fading: {
    maskImage:
      'linear-gradient(to right, transparent, black 20px, black calc(100% - 20px), transparent)',
  } as object,
  column: { flex: 1, pointerEvents: 'box-none' },
});
