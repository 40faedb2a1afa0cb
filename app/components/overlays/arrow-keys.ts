/** Phones have their own ways from one choice to the next. */
export const useArrowKeys = () => undefined;
