/** In browsers it fades in. */
export const TIME_TO_COVER = 200;
