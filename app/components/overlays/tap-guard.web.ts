import { useEffect } from 'react';

import { isTooEarly } from '@/core/navigation/settling';

/**
 * In browsers a tap is a click. Mouse users see what they point at, so only the second half of a
 * double click is ignored. Clicks by keyboard always count.
 */
export function useTapGuard() {
  useEffect(() => {
    const life = new AbortController();
    const options = { capture: true, signal: life.signal };
    let press = { isTouch: false, timeStamp: 0 };
    const begin = ({ pointerType, timeStamp }: PointerEvent) => {
      press = { isTouch: pointerType !== 'mouse', timeStamp };
    };
    const stop = (event: MouseEvent) => {
      const isBlind = press.isTouch ? event.detail > 0 : event.detail > 1;
      if (!isBlind || !isTooEarly(press)) return;
      event.stopPropagation();
      event.preventDefault();
    };
    addEventListener('pointerdown', begin, options);
    // A press moves the focus before the click, and that could open the phone's keyboard.
    addEventListener('mousedown', stop, options);
    addEventListener('click', stop, options);
    return () => life.abort();
  }, []);
}
