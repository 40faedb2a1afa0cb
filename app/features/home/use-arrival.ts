import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import { dismissLayers } from '@/components/overlays/Overlay';
import { mustBeAnswered } from '@/core/alert-types';
import { openAboveForms } from '@/core/navigation/navigation';
import { hideCustomAlert } from '@/core/overlay-actions';
import { useSelector, type RootState } from '@/core/store/state';

import { setDrawerOpen } from './actions';

/**
 * Opens the screen of a push message or a link, and closes the sheets and the like that would lie above it. What is
 * being sent ends first: it may close its screen, or raise an alert that the user has to see.
 */
export function useArrival() {
  const { dispatch, getState } = useStore<RootState>();
  const isSending = useSelector((state) => state.appReducer.isLoading);
  const waiting = useRef<(() => void)[]>([]);
  const go = useCallback(
    (open: () => void, closesAlert = false) => {
      // Before the alert closes: this keeps what was typed into it, too.
      dismissLayers();
      if (closesAlert) dispatch(hideCustomAlert());
      dispatch(setDrawerOpen(false));
      openAboveForms(open);
    },
    [dispatch],
  );
  useEffect(() => {
    if (!isSending) waiting.current.splice(0).forEach((open) => go(open));
  }, [isSending, go]);
  return useCallback(
    (open: () => void) => {
      const { alert, isLoading } = getState().appReducer;
      if (isLoading) return void waiting.current.push(open);
      // A question is about the screen that the user leaves. Other alerts tell what has happened.
      const isQuestion = !!alert.secondaryButtonTitle && !alert.isNews;
      go(open, isQuestion && !mustBeAnswered(alert.type));
    },
    [getState, go],
  );
}
