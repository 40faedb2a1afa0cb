import { createReducer } from '@reduxjs/toolkit';

import { submitWorkingStatus } from '@/today/actions';
import { today } from '@/today/days';

import * as actions from './actions';

interface HomeState {
  isDrawerOpen: boolean;
  /** The chat vendor's own access token. */
  dolphinToken?: string;
  /** The day on which a beacon checked the user in, or the user withdrew the status, until they have left the app. */
  checkInDay?: string;
}

const initialState: HomeState = { isDrawerOpen: false };

export const homeReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setDrawerOpen, (state, { payload }) => {
      state.isDrawerOpen = payload;
    })
    .addCase(actions.saveDolphinToken, (state, { payload }) => {
      state.dolphinToken = payload;
    })
    .addCase(actions.setCheckInDay, (state, { payload }) => {
      state.checkInDay = payload;
    })
    .addCase(submitWorkingStatus, (state, { payload }) => {
      if (payload.method === 'DELETE') state.checkInDay = today();
    }),
);

declare module '@/core/store/state' {
  interface RootState {
    homeReducer: HomeState;
  }
}
