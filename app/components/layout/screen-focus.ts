/** Phones name a new screen, and begin with it, by themselves. */
export const useScreenFocus = (_screens: string[]) => undefined;

export const useScreenName = () => undefined;
