import { useEffect, useEffectEvent, useRef } from 'react';

import { useTime } from '../use-time';

/** Runs at midnight, or when the app wakes on another day. `useList` and `useRecord` reload without it. */
export function useNewDay(begin: () => unknown) {
  const day = useTime('day').valueOf();
  const seen = useRef(day);
  const beginDay = useEffectEvent(begin);
  useEffect(() => {
    if (seen.current === day) return;
    seen.current = day;
    beginDay();
  }, [day]);
}
