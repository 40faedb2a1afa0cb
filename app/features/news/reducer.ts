/*
 * Keeps the chosen news category in the store. It is empty at first, and again after setCategory
 * comes without a payload.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';

interface NewsState {
  category: string;
}

const initialState: NewsState = { category: '' };

export const newArticlesReducer = createReducer(initialState, (builder) =>
  builder.addCase(actions.setCategory, (state, { payload = '' }) => {
    state.category = payload;
  }),
);

declare module '@/core/store/state' {
  interface RootState {
    newArticlesReducer: NewsState;
  }
}
