import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type { BenovaDashboard, BenovaPinRecord, InsurancePlan, InsurancePlanOption } from './types';

/** Replaces the dashboard of a user who has not joined the programme yet. */
export const NOT_REGISTERED = 'NOT_REGISTERED' as const;

export const getBenovaDashboard = createLoadAction<BenovaDashboard | typeof NOT_REGISTERED>(
  'BENOVA/GET_BENOVA_DASHBOARD',
);

export const getInsurancePlanDetails = createLoadAction<InsurancePlan>('BENOVA/GET_INSURANCE_PLAN');
/** Loads the plans that the user may choose. */
export const getAvailableInsurancePlanDetails = createLoadAction<InsurancePlanOption[]>(
  'BENOVA/GET_AVAILABLE_INSURANCE_PLAN',
);
export const updateInsurancePlan = createAction<{
  plan: InsurancePlanOption['plan'];
  callback: () => void;
}>('BENOVA/UPDATE_INSURANCE_PLAN');

export const getBenovaPin = createLoadAction<BenovaPinRecord>('BENOVA/GET_PIN');
export const updateBenovaPin = createAction<{
  data: Required<BenovaPinRecord>;
  callback: (result: { isSuccess: boolean }) => void;
}>('BENOVA/UPDATE_PIN');
