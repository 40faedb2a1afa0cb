/*
 * Defines the actions of the family COVID form. The load actions name in their type arguments the
 * data that comes back and, where there are any, the parameters. The plain actions change the
 * entered conditions, or save a case, turn it negative and delete its test result.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';
import type { AppValue } from '@/features/family-members/public';

import type {
  Choices,
  DetailedCondition,
  FamilyCovidBody,
  FamilyCovidRecord,
  SavedPhoto,
  Saving,
  SwabTest,
} from './types';

/** Loads the choices of the form and, with an id, the case. */
export const getFamilyCovidInformationDetails = createLoadAction<
  { choices: Choices; stored?: FamilyCovidRecord },
  { id?: string }
>('FAMILY_COVID_INFO/GET_FAMILY_COVID_INFORMATION_DETAILS');
/** Looks for the photo of a case. The form does not wait for it. */
export const findSwabTestImage = createLoadAction<SavedPhoto, { id: string }>(
  'FAMILY_COVID_INFO/FIND_SWAB_TEST_IMAGE',
);
export const getSwabList = createLoadAction<AppValue[]>('FAMILY_COVID_INFO/GET_SWAB_LIST');
export const requestSymptomsList = createLoadAction<AppValue[]>(
  'FAMILY_COVID_INFO/REQUEST_SYMPTOMS_LIST',
);

/**
 * Carries one condition, while setDetailedConditionList carries a whole list.
 */
export const addDetailedCondition = createAction<DetailedCondition>(
  'FAMILY_COVID_INFO/ADD_DETAILED_CONDITION',
);
export const setDetailedConditionList = createAction<DetailedCondition[]>(
  'FAMILY_COVID_INFO/SET_DETAILED_CONDITION',
);

export const addUpdateFamilyCovidInfo = createAction<Saving<FamilyCovidBody>>(
  'FAMILY_COVID_INFO/ADD_NEW',
);
/**
 * The id of the case travels beside the test, because the backend call puts it into the address
 * and not into the body.
 */
export const changeToNegative = createAction<Saving<SwabTest> & { id: string }>(
  'FAMILY_COVID_INFO/CHANGE_TO_NEGATIVE',
);
export const deleteSwabTestResult = createAction<{ id: string; callback: () => void }>(
  'FAMILY_COVID_INFO/DELETE_SWAB_TEST_RESULT',
);
