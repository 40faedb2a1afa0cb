/**
 * Tells screen readers whether a button stands for what is chosen, such as a day or a like: spread it over the button.
 * Browsers read `aria-pressed`, which phones do not know. Undefined for a button that chooses nothing.
 */
export const pressedState = (isOn?: boolean) => ({
  'aria-pressed': isOn,
  accessibilityState: { selected: isOn },
});

/** The same for buttons that lead to parts of something, of which the user sees one: a page, or `true` for any other. */
export const currentState = (isCurrent: boolean, kind: 'page' | true = true) => ({
  'aria-current': isCurrent ? kind : undefined,
  accessibilityState: { selected: isCurrent },
});
