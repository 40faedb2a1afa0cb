import { createAction } from '@reduxjs/toolkit';

export const getSelfAssessmentSubmittedData = createAction<{
  data: { requestedDate: 'today' | 'tomorrow' };
  /** Whether that day's assessment has come to a result. */
  callBack: (hasResult: boolean) => void;
}>('GET_SELF_ASSESSMENT_SUBMITTED_DATA');
