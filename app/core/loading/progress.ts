import { createAction, createReducer } from '@reduxjs/toolkit';

import { useSelector } from '../store/state';

/** The state of a worker's newest run. Undefined: there was none. "idle": there is nothing to load yet. */
export type Progress = 'idle' | 'running' | 'done' | 'failed' | undefined;

interface Job {
  /** The type of the action that the worker waits for. */
  type: string;
  /** The tab or record, if the worker runs for each of them. */
  key?: unknown;
}

export const setProgress = createAction<Job & { progress: Progress }>('SET_PROGRESS');
export const forgetProgress = createAction<Job>('FORGET_PROGRESS');

/** By action type, then by key. Without a key it is stored under "undefined". */
type ProgressState = Record<string, Record<string, Progress>>;

export const progressReducer = createReducer<ProgressState>({}, (builder) =>
  builder
    .addCase(setProgress, (state, { payload: { type, key, progress } }) => {
      const { [String(key)]: before, ...others } = state[type] ?? {};
      // Without `before` it was forgotten while it ran: nobody waits for it any more.
      if (progress === 'running' || (before && progress))
        state[type] = { ...others, [String(key)]: progress };
      else if (before) state[type] = others;
    })
    .addCase(forgetProgress, (state, { payload: { type, key } }) => {
      if (key === undefined) delete state[type];
      else delete state[type]?.[String(key)];
    }),
);

/** `useProgress(requestSearchResults)` tells loading, empty and failed apart. */
export const useProgress = ({ type }: Job, key?: unknown) =>
  useSelector((state) => state.progressReducer[type]?.[String(key)]);

declare module '../store/state' {
  interface RootState {
    progressReducer: ProgressState;
  }
}
