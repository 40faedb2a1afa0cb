import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { AssessmentDay, SelfAssessmentData } from './types';

interface SelfAssessmentState {
  assessmentDay: AssessmentDay;
  /** Undefined until it has loaded. False if the day has none. */
  selfAssessmentData?: SelfAssessmentData | false;
}

const initialState: SelfAssessmentState = {
  assessmentDay: 'today',
};

export const selfAssessmentReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setAssessmentDay, (state, { payload }) => {
      state.assessmentDay = payload;
    })
    .addCase(actions.setSelfAssessmentSubmittedData, (state, { payload }) => {
      state.selfAssessmentData = payload;
    }),
);

declare module '@/core/store/state' {
  interface RootState {
    selfAssessmentReducer: SelfAssessmentState;
  }
}
