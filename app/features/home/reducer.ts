import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { ChatContact } from './types';

interface HomeState {
  /** The chat vendor's own access token. */
  dolphinToken?: string;
  dolphinData?: ChatContact;
}

const initialState: HomeState = {};

export const homeReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.saveDolphinToken, (state, { payload }) => {
      state.dolphinToken = payload;
    })
    .addCase(actions.saveDolphinData, (state, { payload }) => {
      state.dolphinData = payload;
    }),
);

declare module '@/core/state' {
  interface RootState {
    homeReducer: HomeState;
  }
}
