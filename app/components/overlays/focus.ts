/** Used in browsers. Both the focus and `inert` make them lay out the whole page: too much for the frame in which a layer or a screen comes or goes. */
export function afterPaint(act: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const frame = requestAnimationFrame(() => (timer = setTimeout(act)));
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}

/** Screen readers then begin with its name. */
export function focusWhole(part: HTMLElement | null | undefined) {
  if (!part) return;
  part.tabIndex = -1;
  part.focus({ preventScroll: true });
}

/** In browsers, each screen is a `main`. */
export const topScreen = (inside: ParentNode = document) =>
  inside.querySelector<HTMLElement>('main:not([aria-hidden=true])');
