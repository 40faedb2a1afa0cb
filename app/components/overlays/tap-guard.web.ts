import { useEffect } from 'react';

import { isTooEarly } from '@/core/navigation/settling';

/**
 * Browsers tap by clicks. With a mouse one sees where it points, so that only the second half of a
 * double click goes nowhere; a keyboard, which has nothing to aim at, is left alone.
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
    // A press moves the focus before it clicks, by which a phone raises its keyboard.
    addEventListener('mousedown', stop, options);
    addEventListener('click', stop, options);
    return () => life.abort();
  }, []);
  return {};
}
