import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { UserPoint } from './types';

interface PointsState {
  /** Empty while no session runs. */
  userPoint?: UserPoint;
}

const initialState: PointsState = {};

export const myPointsReducer = createReducer(initialState, (builder) =>
  builder.addCase(actions.setUserPoint, (state, { payload }) => {
    state.userPoint = payload;
  }),
);

declare module '@/core/state' {
  interface RootState {
    myPointsReducer: PointsState;
  }
}
