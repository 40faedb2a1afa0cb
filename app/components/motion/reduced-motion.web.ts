/**
 * Nothing to follow here: the media query below is answered synchronously, at each call.
 */
export const followMotionSetting = () => undefined;

export const prefersReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
