import type { RootState } from '@/core/state';

import { EMERGENCY, type EmergencyList } from './types';

const slice = (state: RootState) => state.healthReducer;

/** Which of the two modes the server has chosen; undefined as long as it is not known. */
export const isCallTreeSelector = (state: RootState) => {
  const { ertType } = slice(state);
  return ertType && !!ertType.healthAssessment;
};
/** False when the user has told nothing today; undefined as long as it is not known. */
export const dailyHealthSelector = (state: RootState) => slice(state).dailyHealthData;
/** Empty when there is none today; undefined as long as it is not known. */
export const workingStatusSelector = (state: RootState) => slice(state).hybridReservationDetails;
export const officeBeaconsSelector = (state: RootState) => slice(state).beaconList;
export const workPlacesSelector = (state: RootState) => slice(state).ert_workplace;
export const locationSelector = (state: RootState) => slice(state).locationData;
export const moodSelector = (state: RootState) => slice(state).mood;
export const vaccinesSelector = (state: RootState) => slice(state).vaccineValidationInfo;
export const emergencyListSelector = (code: EmergencyList) => (state: RootState) =>
  slice(state)[EMERGENCY[code]];
/** Empty when none is on record; undefined as long as it is not known. */
export const covidTestSelector = (state: RootState) => slice(state).covidTestInfo;
/** Who is greeted. The profile is the newer of the two, but may still be on its way. */
export const nameSelector = ({ appReducer: { profile, tokens } }: RootState) =>
  profile?.name ?? tokens.name ?? '';
