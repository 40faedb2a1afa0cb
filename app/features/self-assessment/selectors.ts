import type { RootState } from '@/core/store/state';

const slice = (state: RootState) => state.selfAssessmentReducer;

export const assessmentDay = (state: RootState) => slice(state).assessmentDay;
export const assessmentData = (state: RootState) => slice(state).selfAssessmentData;
