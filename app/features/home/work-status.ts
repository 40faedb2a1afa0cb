import { isCompanyUserSelector } from '@/core/app-selectors';
import type { RootState } from '@/core/state';
import {
  dailyHealthSelector,
  isCallTreeSelector,
  workingStatusSelector,
} from '@/features/health/public';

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
