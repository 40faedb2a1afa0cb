import { useEffect, useEffectEvent, useInsertionEffect, useLayoutEffect, useRef } from 'react';

import { afterPaint, focusWhole, topScreen } from '../overlays/focus';

const APP = 'New Vireon';

/** Names the screen by its heading, for the browser's tab and for screen readers. */
function nameScreen() {
  const screen = topScreen();
  const headings = [...(screen?.querySelectorAll('h1') ?? [])];
  // A heading below the open drawer does not count, but one below an alert does.
  const isCovered = (heading: Element) => {
    const cover = heading.closest('[inert], [aria-hidden=true]');
    return !!cover && !!screen?.contains(cover);
  };
  const heading = headings.findLast((each) => !isCovered(each));
  const title = heading?.textContent || heading?.ariaLabel;
  document.title = title ? `${title} – ${APP}` : APP;
  if (title) screen?.setAttribute('aria-label', title);
}

/**
 * Focuses a new screen. On a screen that the user comes back to, the focus is where it was.
 * Takes the keys of all open screens.
 */
export function useScreenFocus(screens: string[]) {
  const top = screens.at(-1);
  const shown = useRef<string>(undefined);
  const left = useRef(new Map<string, Element | null>());
  const focusedBefore = useRef<Element>(null);
  // Earlier than in a layout effect: by then, the search box of the new screen may have taken the focus.
  useInsertionEffect(() => {
    focusedBefore.current = document.activeElement;
  }, [top]);
  const move = useEffectEvent(() => {
    const before = shown.current;
    shown.current = top;
    // On the first screen, the browser sets the focus.
    if (before === undefined || top === undefined) return afterPaint(nameScreen);
    left.current.set(before, focusedBefore.current);
    for (const key of left.current.keys()) if (!screens.includes(key)) left.current.delete(key);
    const focused = left.current.get(top);
    return afterPaint(() => {
      nameScreen();
      const screen = topScreen();
      if (screen?.contains(document.activeElement)) return;
      if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
      if (!screen?.contains(document.activeElement)) focusWhole(screen);
    });
  });
  // Only another screen on top moves the focus.
  useLayoutEffect(() => move(), [top]);
}

/** For headings that appear or change while the screen is open, such as the name of a loaded record. */
export function useScreenName() {
  useEffect(nameScreen);
  useEffect(() => () => void setTimeout(nameScreen), []);
}
