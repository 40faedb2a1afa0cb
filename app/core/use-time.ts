import { useEffect, useState } from 'react';

import { now } from './clock';
import { DriftlessTimer } from './driftless-timer';

/** The time, with a new drawing every second: for what counts down. */
export function useTime() {
  const [time, setTime] = useState(now);
  useEffect(() => {
    const timer = new DriftlessTimer(1000, () => setTime(now()));
    return () => timer.clear();
  }, []);
  return time;
}
