import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { AssessmentDay, ReservedDay, SelfAssessmentData } from './types';

interface SelfAssessmentState {
  assessmentDay: AssessmentDay;
  /** Undefined until it has been looked up; false when the day has none. */
  selfAssessmentData?: SelfAssessmentData | false;
  /** The confirmed ones of the day that was looked for last. */
  selectedDateWFOReservations: ReservedDay[];
}

const initialState: SelfAssessmentState = {
  assessmentDay: 'today',
  selectedDateWFOReservations: [],
};

export const selfAssessmentReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setAssessmentDay, (state, { payload }) => {
      state.assessmentDay = payload;
    })
    .addCase(actions.setSelfAssessmentSubmittedData, (state, { payload }) => {
      state.selfAssessmentData = payload;
    })
    .addCase(actions.setSelectedDateReservations, (state, { payload }) => {
      state.selectedDateWFOReservations = payload;
    }),
);

declare module '@/core/state' {
  interface RootState {
    selfAssessmentReducer: SelfAssessmentState;
  }
}
