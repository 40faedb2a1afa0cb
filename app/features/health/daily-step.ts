import { isCompanyUserSelector } from '@/core/session/app-selectors';
import type { RootState } from '@/core/store/state';
import {
  isCallTreeSelector,
  moodSelector,
  vaccinesSelector,
  workingStatusSelector,
} from '@/today/selectors';

/** The next step after the user has said how they are, or has checked in. */
export function dailyStep(state: RootState, isGood: boolean) {
  const isCallTree = isCallTreeSelector(state);
  const vaccines = vaccinesSelector(state);
  const working = workingStatusSelector(state);
  const mood = moodSelector(state);
  // The dashboard shows the loading, or a button to try again.
  if (isCallTree === undefined || !(isCallTree ? vaccines : working)) return 'dashboard';
  if (isCallTree && !vaccines?.allowed) return 'vaccines';
  if (!isCallTree && working?.status) return 'status';
  if (isCompanyUserSelector(state) && mood?.mandatory && !mood.moodType) return 'mood';
  return isCallTree && !isGood ? 'questionnaire' : 'submission';
}
