/*
 * Keeps the payload of the latest `setUnwellResponse` in the store, replacing the one before, and
 * adds this slice to the app-wide `RootState` type by declaration merging.
 */
import { createReducer } from '@reduxjs/toolkit';

import type { Envelope } from '@/core/backend/api';

import { setUnwellResponse } from './actions';

interface UnwellQuestionnaireState {
  /** The last sent answers. False if there are none. */
  unwellResponse?: Envelope | false;
}

/**
 * Leaves `unwellResponse` undefined until a first payload arrives, which is not the same as false.
 */
const initialState: UnwellQuestionnaireState = {};

export const unwellQuestionnaireReducer = createReducer(initialState, (builder) =>
  builder.addCase(setUnwellResponse, (state, { payload }) => {
    state.unwellResponse = payload;
  }),
);

declare module '@/core/store/state' {
  interface RootState {
    unwellQuestionnaireReducer: UnwellQuestionnaireState;
  }
}
