/** Phones have no wheel. */
export const moveByWheel = (_row: unknown) => undefined;
