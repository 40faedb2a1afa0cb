import { createReducer } from '@reduxjs/toolkit';

import { setSelectedMonthDate } from './actions';

interface WFOReservationState {
  /** A day of the month that the calendar opens with; undefined for the present one. */
  selectedMonthDate?: string;
}

const initialState: WFOReservationState = {};

export const wfoReservationReducer = createReducer(initialState, (builder) =>
  builder.addCase(setSelectedMonthDate, (state, { payload }) => {
    state.selectedMonthDate = payload;
  }),
);

declare module '@/core/store/state' {
  interface RootState {
    wfoReservationReducer: WFOReservationState;
  }
}
