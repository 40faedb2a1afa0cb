import { isCompanyUserSelector } from '@/core/app-selectors';
import type { RootState } from '@/core/state';

/** Where the daily status goes on after the user has said how they are, or has checked in. */
export function dailyStep(state: RootState, isGood: boolean) {
  const { ertType, vaccineValidationInfo, hybridReservationDetails, mood } = state.healthReducer;
  const isCallTree = ertType?.healthAssessment;
  // The dashboard shows that it still loads, or how to try again.
  if (!ertType || !(isCallTree ? vaccineValidationInfo : hybridReservationDetails))
    return 'dashboard';
  if (isCallTree && !vaccineValidationInfo?.allowed) return 'vaccines';
  if (!isCallTree && hybridReservationDetails?.status) return 'status';
  if (isCompanyUserSelector(state) && mood?.mandatory && !mood.moodType) return 'mood';
  return isCallTree && !isGood ? 'questionnaire' : 'submission';
}
