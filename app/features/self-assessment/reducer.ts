import { createReducer } from '@reduxjs/toolkit';

import { setSelfAssessmentSubmittedData } from './actions';
import type { SelfAssessmentData } from './types';

interface SelfAssessmentState {
  /** The verdicts by day: "YYYY-MM-DD". Undefined until it has loaded. False if the day has none. */
  selfAssessmentData: Record<string, SelfAssessmentData | false | undefined>;
}

const initialState: SelfAssessmentState = { selfAssessmentData: {} };

export const selfAssessmentReducer = createReducer(initialState, (builder) =>
  builder.addCase(setSelfAssessmentSubmittedData, (state, { payload: { date, verdict } }) => {
    state.selfAssessmentData[date] = verdict;
  }),
);

declare module '@/core/store/state' {
  interface RootState {
    selfAssessmentReducer: SelfAssessmentState;
  }
}
