import { useReducer } from 'react';
import type { TextInputProps } from 'react-native';

/**
 * Lets the user change a text at its end only, wherever they tap. Browsers move the caret at a click:
 * rendering again puts it back. A selection stays, so that the user can replace it.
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
