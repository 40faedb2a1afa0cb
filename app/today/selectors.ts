import type { RootState } from '@/core/store/state';

import { today } from './days';

const slice = (state: RootState) => state.healthReducer;
/** Undefined if it was reported on another day. */
const reportedToday = (state: RootState) =>
  slice(state).day === today() ? slice(state) : undefined;

/** Which of the two modes the server has chosen; undefined as long as it is not known. */
export const isCallTreeSelector = (state: RootState) => {
  const { ertType } = slice(state);
  return ertType && !!ertType.healthAssessment;
};
/** False if the user has reported nothing today; undefined until it is known. */
export const dailyHealthSelector = (state: RootState) => reportedToday(state)?.dailyHealthData;
/** Empty when there is none today; undefined as long as it is not known. */
export const workingStatusSelector = (state: RootState) =>
  reportedToday(state)?.hybridReservationDetails;
export const locationSelector = (state: RootState) => slice(state).locationData;
export const moodSelector = (state: RootState) => slice(state).mood;
export const vaccinesSelector = (state: RootState) => slice(state).vaccineValidationInfo;
