import dayjs, { type Dayjs, type OpUnitType } from 'dayjs';
import { useMemo, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { now } from './clock';

const listeners = new Set<() => void>();
let stop = () => {};

/** Nothing counts the ticks: after a long sleep one is enough. */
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
 * The time, with a new drawing every second, minute or day: for what counts down, and for all that says
 * "today", "upcoming" or "12 minutes ago". It is that of the beginning of the unit.
 */
export function useTime(unit: OpUnitType = 'second'): Dayjs {
  const time = useSyncExternalStore(listen, () => now().startOf(unit).valueOf());
  return useMemo(() => dayjs(time), [time]);
}
