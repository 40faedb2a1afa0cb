import type { ScrollView } from 'react-native';

/** Fingers need no help. */
export const dragByMouse = (
  _scroll: ScrollView | null,
  /** Told where it was let go, and whether on the way to the end (1) or back (-1). */
  _onRelease: (x: number, towards: number) => void,
) => undefined;
