import type { Dayjs } from 'dayjs';
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useDispatch } from 'react-redux';

import { connectivity } from '@/platform/connectivity';

import { now } from '../clock';
import { forgetPushToken } from '../session/session-actions';
import { reloadShown, markStale } from './data-version';
import { useNewDay } from './use-new-day';

/** In milliseconds. A shorter absence, such as for a call or a photo, changes nothing. */
const LONG_ABSENCE = 5 * 60_000;

function reload() {
  markStale();
  reloadShown();
}

/** Reloads the screen without the user: on a new day, after a long absence, and when the connection is back. */
export function useFreshData() {
  const dispatch = useDispatch();
  const leftAt = useRef<Dayjs>(undefined);
  useNewDay(() => {
    reload();
    // Android's service keeps the app awake: this may be midnight, and the user comes back in the morning.
    if (leftAt.current) leftAt.current = now();
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt.current = now();
      if (state !== 'active') return;
      const left = leftAt.current;
      // Another day reloads it anyway.
      if (now().diff(left) > LONG_ABSENCE && now().isSame(left, 'day')) reload();
      leftAt.current = undefined;
    });
    return () => subscription.remove();
  }, []);
  useEffect(() => {
    let wasOnline = true;
    return connectivity.watch((isOnline) => {
      if (isOnline && !wasOnline) reloadShown();
      if (isOnline) dispatch(forgetPushToken());
      wasOnline = isOnline;
    });
  }, [dispatch]);
}
