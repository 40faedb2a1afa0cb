import { isCompanyUserSelector } from '@/core/session/app-selectors';
import type { RootState } from '@/core/store/state';
import { today } from '@/today/days';
import { dailyHealthSelector, isCallTreeSelector, workingStatusSelector } from '@/today/selectors';

/** Whether the user has submitted today's status; `unknown` until it has loaded, `none` if they need none. */
export function submitStatusSelector(state: RootState) {
  const isCallTree = isCallTreeSelector(state);
  if (isCallTree === undefined) return 'unknown';
  if (isCallTree && !isCompanyUserSelector(state)) return 'none';
  const daily = dailyHealthSelector(state);
  const working = workingStatusSelector(state);
  if ((isCallTree ? daily : working) === undefined) return 'unknown';
  return (isCallTree ? daily : working?.isSubmitted) ? 'submitted' : 'not_submitted';
}

/** Whether a beacon may still check the user in. It never replaces a status that the user has submitted. */
export function isCheckInOpenSelector(state: RootState) {
  const working = workingStatusSelector(state);
  return !!working && !working.isSubmitted && state.homeReducer.checkInDay !== today();
}
