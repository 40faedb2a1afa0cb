/**
 * Milliseconds that a bar waits before growing, and then grows, on phones and in browsers alike.
 */
export const GROW_DELAY = 1000;
export const GROW_TIME = 300;
