/**
 * For browsers. Setting the focus or `inert` makes them lay out the whole page, which takes too long for the frame
 * in which a layer or a screen appears or leaves.
 */
export function afterPaint(act: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const frame = requestAnimationFrame(() => (timer = setTimeout(act)));
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}

/** Screen readers then start by reading its name. */
export function focusWhole(part: HTMLElement | null | undefined) {
  if (!part) return;
  part.tabIndex = -1;
  part.focus({ preventScroll: true });
}

/** In browsers, each screen is a `main`. */
export const topScreen = (inside: ParentNode = document) =>
  inside.querySelector<HTMLElement>('main:not([aria-hidden=true])');
