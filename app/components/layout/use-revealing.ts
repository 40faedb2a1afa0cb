import { useCallback, useEffect, useRef } from 'react';
import {
  Platform,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type View,
} from 'react-native';

import { prefersReducedMotion } from '../motion/reduced-motion';
import { keyboardTop, useKeyboardRoom } from './keyboard-room';

const GAP = 20;
/** The height of what stands above its error. */
const FIELD = 100;

/** Scrolls parts of the content into sight: what asks for it by `Reveal`, and the field in which the user types. */
export function useRevealing() {
  const scroll = useRef<ScrollView>(null);
  const position = useRef(0);
  const isOpen = useRef(false);
  const isRevealing = useRef(false);
  useEffect(() => void (isOpen.current = true), []);

  // What appears may be out of sight, like the error below the field that the user has just filled in. When a button
  // finds several errors, the first one is shown, which may be further up.
  const reveal = useCallback((part: Pick<View, 'measureInWindow'>, isAdded = false) => {
    if (isRevealing.current || (isAdded && !isOpen.current)) return;
    isRevealing.current = true;
    setTimeout(() => (isRevealing.current = false));
    const frame = scroll.current?.getNativeScrollRef();
    part.measureInWindow((_x, top, _width, height) =>
      frame?.measureInWindow((_frameX, start, _frameWidth, room) => {
        const below = top + height + GAP - Math.min(start + room, keyboardTop());
        const above = top - FIELD - start;
        // What is higher than its room shows its beginning. Showing what stands above must not hide its end again.
        const way =
          below > 0 ? Math.min(below, top - GAP - start) : Math.min(Math.max(above, below), 0);
        const y = position.current + way;
        // Android scrolls before it lays out what is new: without an animation, which takes no time where the user
        // wants no motion, it would stop at the old end.
        const animated = Platform.OS === 'android' || !prefersReducedMotion();
        if (way !== 0) scroll.current?.scrollTo({ y, animated });
      }),
    );
  }, []);

  return {
    scroll,
    reveal,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      position.current = nativeEvent.contentOffset.y;
    },
    ...useKeyboardRoom(scroll, reveal),
  };
}
