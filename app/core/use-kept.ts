import type { UnknownAction } from '@reduxjs/toolkit';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';

import { changeCount, onLookAgain } from './changes';
import { useProgress } from './progress';
import { useSelector, type RootState } from './state';

/**
 * `useRecord` for what a slice holds, because taps and workers read it wherever the user is.
 * Nothing is asked for as long as it is not wanted.
 */
export function useKept<Value>(
  ask: { (): UnknownAction; type: string },
  select: (state: RootState) => Value,
  isWanted = true,
) {
  const dispatch = useDispatch();
  const value = useSelector(select);
  const progress = useProgress(ask);
  const onRetry = useCallback(() => void dispatch(ask()), [ask, dispatch]);
  const hasFailed = useRef(false);
  useLayoutEffect(() => {
    hasFailed.current = progress === 'failed';
  });
  /** How many changes there had been when it was last asked for. */
  const asked = useRef<number>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (!isWanted) return;
      const update = () => {
        if (asked.current === changeCount() && !hasFailed.current) return;
        asked.current = changeCount();
        onRetry();
      };
      update();
      return onLookAgain(update);
    }, [isWanted, onRetry]),
  );
  return { value, progress, onRetry };
}
