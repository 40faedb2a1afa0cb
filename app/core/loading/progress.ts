import { createAction, createReducer } from '@reduxjs/toolkit';

import { useSelector } from '../store/state';

/**
 * How far the newest run of a worker is. Undefined when there was none, or none that anybody still
 * waits for; "idle" when there can be none yet, like a search without a text.
 */
export type Progress = 'idle' | 'running' | 'done' | 'failed' | undefined;

interface Job {
  /** The type of the action that the worker waits for. */
  type: string;
  /** Names the tab or record, where the worker runs once for each. */
  key?: unknown;
}

export const setProgress = createAction<Job & { progress: Progress }>('SET_PROGRESS');
export const forgetProgress = createAction<Job>('FORGET_PROGRESS');

type ProgressState = Record<string, Record<string, Progress>>;

export const progressReducer = createReducer<ProgressState>({}, (builder) =>
  builder
    .addCase(setProgress, (state, { payload: { type, key, progress } }) => {
      state[type] = { ...state[type], [String(key)]: progress };
    })
    .addCase(forgetProgress, (state, { payload: { type, key } }) => {
      if (key === undefined) delete state[type];
      else delete state[type]?.[String(key)];
    }),
);

/** Lets a list tell loading, empty and failed apart: `useProgress(requestSearchResults)`. */
export const useProgress = ({ type }: Job, key?: unknown) =>
  useSelector((state) => state.progressReducer[type]?.[String(key)]);

declare module '../store/state' {
  interface RootState {
    progressReducer: ProgressState;
  }
}
