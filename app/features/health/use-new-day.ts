import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { now } from '@/core/clock';

const today = () => now().format('YYYY-MM-DD');

/** Loads anew when the app comes back on another day: it may have slept with yesterday's status on the screen. */
export function useNewDay(load: () => unknown) {
  const begin = useEffectEvent(load);
  useEffect(() => {
    let day = today();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active' || day === today()) return;
      day = today();
      begin();
    });
    return () => subscription.remove();
  }, []);
}
