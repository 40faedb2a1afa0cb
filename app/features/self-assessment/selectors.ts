import type { RootState } from '@/core/store/state';

/** The verdict on that day. */
export const assessmentData =
  (date: string) =>
  ({ selfAssessmentReducer }: RootState) =>
    selfAssessmentReducer.selfAssessmentData[date];
