import type { ScrollView } from 'react-native';

/** Fingers need no help. */
export const dragByMouse = (
  _scroll: ScrollView | null,
  /** Receives the position where the drag ended, and its direction: 1 to the end, -1 back. */
  _onRelease: (x: number, towards: number) => void,
) => undefined;
