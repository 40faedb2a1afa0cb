import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';

interface FamilyMembersState {
  /** The day on which the user last changed something; empty when there was none. */
  familyLastUpdate: string;
}

const initialState: FamilyMembersState = { familyLastUpdate: '' };

export const familyMembersReducer = createReducer(initialState, (builder) =>
  builder.addCase(actions.saveLastFamilyUpdate, (state, { payload }) => {
    state.familyLastUpdate = payload;
  }),
);

declare module '@/core/state' {
  interface RootState {
    familyMembersReducer: FamilyMembersState;
  }
}
