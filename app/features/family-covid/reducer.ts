/*
 * Holds the conditions of the open form in the store. One action adds a single entry and passes
 * the new list through `byDay`; the other replaces the whole list.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import { byDay } from './by-day';
import type { DetailedCondition } from './types';

interface FamilyCovidInfoState {
  /** The conditions of the case in the open form. `DetailedConditionsContainer` adds to them. */
  detailConditions: DetailedCondition[];
}

const initialState: FamilyCovidInfoState = { detailConditions: [] };

export const familyCovidInfoReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.addDetailedCondition, (state, { payload }) => {
      state.detailConditions = byDay([...state.detailConditions, payload]);
    })
    .addCase(actions.setDetailedConditionList, (state, { payload }) => {
      // Taken over as given, without `byDay`: the sender decides the order, and an empty list
      // clears the conditions.
      state.detailConditions = payload;
    }),
);

declare module '@/core/store/state' {
  interface RootState {
    familyCovidInfoReducer: FamilyCovidInfoState;
  }
}
