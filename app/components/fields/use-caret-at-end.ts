import { useReducer } from 'react';
import type { TextInputProps } from 'react-native';

/**
 * Lets a text be changed at its end only, wherever the finger lands. Browsers set their own caret at a click:
 * another drawing puts it back. What is selected stays so, to be replaced as a whole.
 */
export function useCaretAtEnd(
  length: number,
): Pick<TextInputProps, 'selection' | 'onSelectionChange'> {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  return {
    selection: { start: length, end: length },
    onSelectionChange: ({ nativeEvent }) => {
      const { start, end } = nativeEvent.selection;
      if (start === end && end < length) drawAgain();
    },
  };
}
