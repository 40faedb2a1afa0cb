/*
 * Keeps the user's latest result in the store, under `myPointsReducer`. A `setUserPoint` action
 * replaces it whole, so no field of an older result survives.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { UserPoint } from './types';

interface PointsState {
  /** Undefined before the first reply, null while no session runs. */
  userPoint?: UserPoint | null;
}

const initialState: PointsState = {};

export const myPointsReducer = createReducer(initialState, (builder) =>
  builder.addCase(actions.setUserPoint, (state, { payload }) => {
    state.userPoint = payload;
  }),
);

/**
 * Adds the slice to the type of the root state by declaration merging.
 */
declare module '@/core/state' {
  interface RootState {
    myPointsReducer: PointsState;
  }
}
