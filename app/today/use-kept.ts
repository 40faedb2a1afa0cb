import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { useLoading } from '@/core/navigation';
import { useProgress } from '@/core/progress';
import { useSelector, type RootState } from '@/core/state';

/**
 * `useRecord` for what the slice holds, because taps and workers read it wherever the user is.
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
  const onRetry = useCallback(() => {
    if (isWanted) dispatch(ask());
  }, [ask, isWanted, dispatch]);
  useLoading(onRetry);
  return { value, progress, onRetry };
}
