/** In browsers a screen stands there at once. */
export const TIME_TO_COVER = 0;
