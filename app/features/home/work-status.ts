import { now } from '@/core/clock';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import type { RootState } from '@/core/store/state';
import { dailyHealthSelector, isCallTreeSelector, workingStatusSelector } from '@/today/selectors';

/** Whether the user has told today's status; `unknown` until a reply has come, `none` for whom nobody asks. */
export function submitStatusSelector(state: RootState) {
  const isCallTree = isCallTreeSelector(state);
  if (isCallTree === undefined) return 'unknown';
  if (isCallTree && !isCompanyUserSelector(state)) return 'none';
  const daily = dailyHealthSelector(state);
  const working = workingStatusSelector(state);
  if ((isCallTree ? daily : working) === undefined) return 'unknown';
  return (isCallTree ? daily : working?.isSubmitted) ? 'submitted' : 'not_submitted';
}

/** Whether the office's beacon may still tell today's working status: never in place of what the user has told. */
export function isCheckInOpenSelector(state: RootState) {
  const working = workingStatusSelector(state);
  const today = now().format('YYYY-MM-DD');
  return !!working && !working.isSubmitted && state.homeReducer.checkInDay !== today;
}
