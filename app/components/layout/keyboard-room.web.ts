/** Browsers make room for the keyboard, and scroll to the field, by themselves. */
export const useKeyboardRoom = (_scroll: unknown, _reveal: unknown) => ({ covered: 0 });

export const keyboardTop = () => Infinity;
