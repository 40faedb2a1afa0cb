import { useCallback, useEffect, useRef, useState, type RefObject } from 'react';
import { Keyboard, TextInput, type ScrollView, type View } from 'react-native';

type Field = Pick<View, 'measureInWindow'>;

export const keyboardTop = () => (Keyboard.isVisible() && Keyboard.metrics()?.screenY) || Infinity;

/**
 * Keeps the field in which the user types above the keyboard. Phones give a scroller no room for that, and an iPhone
 * only scrolls to fields of one line. The listeners belong to the scroller.
 */
export function useKeyboardRoom(
  scroll: RefObject<ScrollView | null>,
  reveal: (field: Field) => void,
) {
  const isTyping = useRef(false);
  /** How much of the scroller lies behind the keyboard: a new object each time that this was measured. */
  const [covered, setCovered] = useState({ height: 0 });

  const measure = useCallback(() => {
    if (!isTyping.current || !Keyboard.isVisible()) return;
    scroll.current
      ?.getNativeScrollRef()
      ?.measureInWindow((_x, top, _width, height) =>
        setCovered({ height: Math.max(0, top + height - keyboardTop()) }),
      );
  }, [scroll]);
  useEffect(() => {
    const coming = Keyboard.addListener('keyboardDidShow', measure);
    const going = Keyboard.addListener('keyboardDidHide', () =>
      setCovered((now) => (now.height > 0 ? { height: 0 } : now)),
    );
    return () => [coming, going].forEach((subscription) => subscription.remove());
  }, [measure]);
  useEffect(() => {
    const field: Field | null = TextInput.State.currentlyFocusedInput();
    if (isTyping.current && Keyboard.isVisible() && field) reveal(field);
  }, [covered, reveal]);

  return {
    covered: covered.height,
    // A view around the scroller may have made room for the keyboard meanwhile.
    onLayout: measure,
    onFocus: () => {
      isTyping.current = true;
      measure();
    },
    onBlur: () => {
      isTyping.current = false;
    },
  };
}
