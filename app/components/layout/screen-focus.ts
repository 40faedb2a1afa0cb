/** Phones announce and focus a new screen themselves. */
export const useScreenFocus = (_screens: string[]) => undefined;

export const useScreenName = () => undefined;
