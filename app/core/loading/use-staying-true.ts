import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { connectivity } from '@/platform/connectivity';

import { forgetPushToken } from '../session/session-actions';
import { lookAgain, noteChange } from './changes';
import { useNewDay } from './use-new-day';

/**
 * Keeps true what stands on the screen while nobody touches it: a new day makes everything outdated, and what
 * has failed for want of a connection loads when there is one.
 */
export function useStayingTrue() {
  const dispatch = useDispatch();
  useNewDay(() => {
    noteChange();
    lookAgain();
  });
  useEffect(() => {
    let wasOnline = true;
    return connectivity.watch((isOnline) => {
      if (isOnline && !wasOnline) lookAgain();
      if (isOnline) dispatch(forgetPushToken());
      wasOnline = isOnline;
    });
  }, [dispatch]);
}
