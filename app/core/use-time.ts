import { useEffect, useState } from 'react';

import { now } from './clock';

/** The time, with a new drawing every second: for what counts down. */
export function useTime() {
  const [time, setTime] = useState(now);
  useEffect(() => {
    // Nothing counts these ticks: after a long sleep one is enough.
    const timer = setInterval(() => setTime(now()), 1000);
    return () => clearInterval(timer);
  }, []);
  return time;
}
