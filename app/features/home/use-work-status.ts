import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { isCompanyUserSelector } from '@/core/app-selectors';
import { useLoading } from '@/core/navigation';
import { useSelector } from '@/core/state';
import {
  getErtType,
  getSubmittedHealthData,
  getWorkingStatus,
  requestGetVaccineValidation,
} from '@/today/actions';

import { submitStatusSelector } from './work-status';

/** Loads what the user has told today, and says in a word what it is. */
export function useWorkStatus() {
  const dispatch = useDispatch();
  const isCompanyUser = useSelector(isCompanyUserSelector);
  const load = useCallback(() => {
    dispatch(
      getErtType({
        callback: ({ data }) => {
          if (!isCompanyUser) return;
          if (data?.healthAssessment) {
            dispatch(getSubmittedHealthData());
            dispatch(requestGetVaccineValidation());
          }
          // The office's beacon asks for it with the call tree, too.
          dispatch(getWorkingStatus());
        },
      }),
    );
  }, [dispatch, isCompanyUser]);
  useLoading(load);
  return useSelector(submitStatusSelector);
}
