import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';

import { useSelector, type RootState } from '../store/state';
import { dataVersion } from './data-version';
import { useProgress } from './progress';
import { useComingBack } from './use-coming-back';

interface Options {
  /** If false, it loads nothing yet. */
  isWanted?: boolean;
  /** Reloads whenever the user comes back. Without this: if anything was sent meanwhile. */
  reload?: 'always';
}

/** Like `useRecord`, but for data in a slice, which other screens and workers read, too. */
export function useShared<Value>(
  ask: { (): UnknownAction; type: string },
  select: (state: RootState) => Value,
  { isWanted = true, reload }: Options = {},
) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const onReload = useCallback(() => void dispatch(ask()), [ask, dispatch]);
  /** The `dataVersion` at the newest request. */
  const askedAt = useRef<number>(undefined);
  useComingBack(
    useCallback(() => {
      const progress = getState().progressReducer[ask.type]?.undefined;
      // Without any progress, the worker was not there when it was asked.
      const isMissing = progress === undefined || progress === 'failed';
      const isDue = reload === 'always' || askedAt.current !== dataVersion() || isMissing;
      if (!isWanted || !isDue) return;
      askedAt.current = dataVersion();
      onReload();
    }, [ask, isWanted, reload, getState, onReload]),
  );
  return { value: useSelector(select), progress: useProgress(ask), onReload };
}
