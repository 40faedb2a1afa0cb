/** In browsers, a new screen fades in. */
export const TIME_TO_COVER = 200;
