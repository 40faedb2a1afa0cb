/*
 * Keeps the opened visit and the search text of the list. The sagas put the loaded visit here and
 * clear the search once the visits have changed; the screens read both.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { Schedule } from './types';

interface OutletVisitsState {
  /** The visit that the user has opened. */
  schedule?: Schedule;
  /** The search text above the list of visits. */
  search: string;
}

const initialState: OutletVisitsState = { search: '' };

export const roviaReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setScheduleDetail, (state, { payload }) => {
      state.schedule = payload;
    })
    .addCase(actions.noteSurvey, ({ schedule }, { payload }) => {
      // The payload is itself the name of the field to set. While no visit is open, nothing
      // happens.
      if (schedule) schedule[payload] = true;
    })
    .addCase(actions.searchSchedules, (state, { payload }) => {
      state.search = payload;
    })
    .addCase(actions.resetScheduleList, (state) => {
      state.search = '';
    }),
);

declare module '@/core/store/state' {
  interface RootState {
    roviaReducer: OutletVisitsState;
  }
}
