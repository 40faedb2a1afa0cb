import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { connectivity } from '@/platform/connectivity';

import { forgetPushToken } from '../session/session-actions';
import { reloadShown, markStale } from './data-version';
import { useNewDay } from './use-new-day';

/** Reloads the screen without the user: on a new day, and when the connection is back. */
export function useFreshData() {
  const dispatch = useDispatch();
  useNewDay(() => {
    markStale();
    reloadShown();
  });
  useEffect(() => {
    let wasOnline = true;
    return connectivity.watch((isOnline) => {
      if (isOnline && !wasOnline) reloadShown();
      if (isOnline) dispatch(forgetPushToken());
      wasOnline = isOnline;
    });
  }, [dispatch]);
}
