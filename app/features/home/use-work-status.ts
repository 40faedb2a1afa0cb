/*
 * The work goes in two steps: the call tree flag is loaded first, and together with the company
 * flag it decides which of the other loads are wanted. Their results are not used here directly,
 * since the returned status is derived from the store.
 */
import { useShared } from '@/core/loading/use-shared';
import { isCompanyUserSelector } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import {
  getErtType,
  getSubmittedHealthData,
  getWorkingStatus,
  requestGetVaccineValidation,
} from '@/today/actions';
import {
  dailyHealthSelector,
  isCallTreeSelector,
  vaccinesSelector,
  workingStatusSelector,
} from '@/today/selectors';

import { submitStatusSelector } from './work-status';

/** Loads today's answer, and returns its status. */
export function useWorkStatus() {
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const { value: isCallTree } = useShared(getErtType, isCallTreeSelector, { reload: 'always' });
  // While the flag is still undefined this is false, so the health loads wait for a definite yes.
  const tellsHealth = isCompanyUser && isCallTree === true;
  useShared(getSubmittedHealthData, dailyHealthSelector, { isWanted: tellsHealth });
  useShared(requestGetVaccineValidation, vaccinesSelector, {
    isWanted: tellsHealth,
    reload: 'always',
  });
  // The office beacons need it with the call tree, too.
  useShared(getWorkingStatus, workingStatusSelector, {
    isWanted: isCompanyUser && isCallTree !== undefined,
    reload: 'always',
  });
  return useSelector(submitStatusSelector);
}
