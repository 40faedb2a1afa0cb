import { createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { browserStyle, Metrics } from '@/core/theme';

const Beside = createContext(0);

/** The app is at most as wide as a large phone, and centred in a wider window. */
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
 * Makes a box as wide as the window, while its content stays in the column. Every parent of a scroller needs
 * it: Android ignores a drag that starts outside of a parent.
 */
export function useWideBox() {
  const beside = useBeside();
  return [sidesOf(beside), beside > 0 && { marginHorizontal: -beside }];
}

/**
 * Makes a scroller as wide as the window, while its content stays in the column: the mouse wheel then works
 * everywhere, and the scroll bar is at the edge of the window.
 */
export function useReach() {
  const beside = useBeside();
  if (beside === 0) return {};
  const width = Metrics.columnWidth + 2 * beside;
  return {
    scroller: { alignSelf: 'center', width },
    // As wide as the scroller, so that the scroll bar takes no room from the column.
    content: { width, ...sidesOf(beside) },
  } as const;
}

/** Makes a row that scrolls sideways fade out beside the column, where it would otherwise be cut off. */
export const useFadingSides = () => useBeside() > 0 && styles.fading;

const styles = StyleSheet.create({
  fading: browserStyle({
    maskImage:
      'linear-gradient(to right, transparent, black 20px, black calc(100% - 20px), transparent)',
  }),
  column: { flex: 1, pointerEvents: 'box-none' },
});
