/** What the sliding in of a screen takes, in milliseconds. */
export const TIME_TO_COVER = 500;
