import dayjs, { type Dayjs, type OpUnitType } from 'dayjs';
import { useMemo, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { now } from './clock';

const listeners = new Set<() => void>();
let stop = () => {};

/** Listeners read the clock themselves. After a long sleep, one tick is enough for all. */
function start() {
  const tick = () => listeners.forEach((listener) => listener());
  const timer = setInterval(tick, 1000);
  const waking = AppState.addEventListener('change', tick);
  return () => {
    clearInterval(timer);
    waking.remove();
  };
}

function listen(listener: () => void) {
  if (listeners.size === 0) stop = start();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) stop();
  };
}

/**
 * The time, rounded down to the second, minute or day. The component redraws when it changes: for countdowns, and
 * for texts like "today" or "12 minutes ago".
 */
export function useTime(unit: OpUnitType = 'second'): Dayjs {
  const time = useSyncExternalStore(listen, () => now().startOf(unit).valueOf());
  return useMemo(() => dayjs(time), [time]);
}
