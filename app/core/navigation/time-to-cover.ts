/** How long a new screen takes to slide over the old one, in milliseconds. */
export const TIME_TO_COVER = 500;
