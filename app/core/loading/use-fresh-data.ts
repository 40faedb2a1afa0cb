import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { connectivity } from '@/platform/connectivity';

import { forgetPushToken } from '../session/session-actions';
import { reloadShown, markStale } from './data-version';
import { useNewDay } from './use-new-day';

/**
 * Keeps true what stands on the screen while nobody touches it: a new day makes everything outdated, and what
 * has failed for want of a connection loads when there is one.
 */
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
