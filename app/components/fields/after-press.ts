/** On phones, a tap leaves the focus where it is. */
export const afterPress = (act: () => void) => act();
