/*
 * Wraps the benefit endpoints in typed calls: each function hands a path, an HTTP method and the
 * caller's token to `Api` and returns the result, with no failure handling of its own. Reading and
 * changing share one path for the insurance plan and another for the PIN, so only GET or POST
 * tells the two apart.
 */
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type { BenovaDashboard, BenovaPinRecord, InsurancePlan, InsurancePlanOption } from './types';

const ApiEndpoint = {
  GET_BENOVA_DASHBOARD: '/benova/my-dashboard',
  GET_INSURANCE_PLAN: '/benova/my-insurance',
  UPDATE_INSURANCE_PLAN: '/benova/my-insurance',
  GET_AVAILABLE_INSURANCE_PLAN: '/benova/change-request',
  BENOVA_PIN: '/benova/user-pin',
};

export const getBenovaDashboard = (token: Token) =>
  Api<Envelope<BenovaDashboard>>(ApiEndpoint.GET_BENOVA_DASHBOARD, 'GET', token);

export const getInsurancePlan = (token: Token) =>
  Api<Envelope<InsurancePlan>>(ApiEndpoint.GET_INSURANCE_PLAN, 'GET', token);

export const getAvailableInsurancePlan = (token: Token) =>
  Api<Envelope<InsurancePlanOption[]>>(ApiEndpoint.GET_AVAILABLE_INSURANCE_PLAN, 'GET', token);

/**
 * The body is the fifth argument of `Api`, so null has to hold the fourth place.
 */
export const postUpdateInsurancePlan = (
  token: Token,
  body: { plan: InsurancePlanOption['plan'] },
) => Api<Envelope>(ApiEndpoint.UPDATE_INSURANCE_PLAN, 'POST', token, null, body);

export const getBenovaPinAPI = (token: Token) =>
  Api<Envelope<BenovaPinRecord>>(ApiEndpoint.BENOVA_PIN, 'GET', token);

export const updateBenovaPinAPI = (token: Token, body: BenovaPinRecord) =>
  Api<Envelope<BenovaPinRecord>>(ApiEndpoint.BENOVA_PIN, 'POST', token, null, body);
