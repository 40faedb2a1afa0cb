import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';

import { useSelector, type RootState } from '../store/state';
import { dataVersion } from './data-version';
import { useProgress } from './progress';
import { useComingBack } from './use-coming-back';

interface Options {
  /** Nothing is asked for until it is wanted. */
  isWanted?: boolean;
  /** Loads it again whenever the user comes back, else only if anything was sent meanwhile. */
  reload?: 'always';
}

/** `useRecord` for what a slice holds, because taps and workers read it wherever the user is. */
export function useKept<Value>(
  ask: { (): UnknownAction; type: string },
  select: (state: RootState) => Value,
  { isWanted = true, reload }: Options = {},
) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const onReload = useCallback(() => void dispatch(ask()), [ask, dispatch]);
  /** How many changes there had been when it was last asked for. */
  const asked = useRef<number>(undefined);
  useComingBack(
    useCallback(() => {
      const hasFailed = getState().progressReducer[ask.type]?.undefined === 'failed';
      const isDue = reload === 'always' || asked.current !== dataVersion() || hasFailed;
      if (!isWanted || !isDue) return;
      asked.current = dataVersion();
      onReload();
    }, [ask, isWanted, reload, getState, onReload]),
  );
  return { value: useSelector(select), progress: useProgress(ask), onReload };
}
