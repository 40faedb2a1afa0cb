import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import { afterPaint, focusWhole, topScreen } from '../overlays/focus';

const APP = 'New Vireon';

/** The browser's tab and screen readers call a screen by its first heading. */
function nameScreen() {
  const screen = topScreen();
  const headings = [...(screen?.querySelectorAll('h1') ?? [])];
  // A heading below the drawer does not count; that an alert lies above them all does not matter.
  const isCovered = (heading: Element) => {
    const cover = heading.closest('[inert], [aria-hidden=true]');
    return !!cover && !!screen?.contains(cover);
  };
  const heading = headings.findLast((each) => !isCovered(each));
  const title = heading?.textContent || heading?.ariaLabel;
  document.title = title ? `${title} – ${APP}` : APP;
  if (title) screen?.setAttribute('aria-label', title);
}

/** A new screen takes the focus. One that the user comes back to has it where it was. Needs the keys of all that are open. */
export function useScreenFocus(screens: string[]) {
  const top = screens.at(-1);
  const shown = useRef<string>(undefined);
  const left = useRef(new Map<string, Element | null>());
  const move = useEffectEvent(() => {
    const before = shown.current;
    shown.current = top;
    // The browser itself begins with the page.
    if (before === undefined || top === undefined) return afterPaint(nameScreen);
    left.current.set(before, document.activeElement);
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

/** The first heading may come or change while the screen stands, like the name of what it loads. */
export function useScreenName() {
  useEffect(nameScreen);
  useEffect(() => () => void setTimeout(nameScreen), []);
}
