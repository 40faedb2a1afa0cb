/** Phones handle this themselves. */
export const useArrowKeys = () => undefined;
