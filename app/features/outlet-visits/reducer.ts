import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { Schedule } from './types';

interface OutletVisitsState {
  /** The visit that is shown or worked on. */
  schedule?: Schedule;
}

const initialState: OutletVisitsState = {};

export const roviaReducer = createReducer(initialState, (builder) =>
  builder.addCase(actions.setScheduleDetail, (state, { payload }) => {
    state.schedule = payload;
  }),
);

declare module '@/core/state' {
  interface RootState {
    roviaReducer: OutletVisitsState;
  }
}
