/*
 * Holds the backend calls for the user's day, from the health report and working status to mood
 * and antigen test. Each function takes the token first and hands path, method and any body to
 * `Api`, whose reply is typed as an `Envelope`. The sagas pass these functions to `request`, which
 * supplies the token. Nothing is kept between calls.
 */
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type {
  AppValue,
  CovidTestInfo,
  DailyHealth,
  DailyHealthSubmission,
  ErtType,
  QRScanSubmission,
  UserMood,
  UserMoodSubmission,
  VaccineValidation,
  WorkingStatus,
} from './types';

/**
 * Working status and mood are read and changed at one path each, by different methods. The health
 * report is sent to one path and read from another.
 */
const ApiEndpoint = {
  GET_ERT_TYPE: '/ert/config',
  ERT_WORKPLACE: '/appvalue/ERT_WORKPLACE',
  HYBRID_ERT_WORKPLACE: '/appvalue/ERT_WORKING_STATUS',
  SUBMIT_DAILY_HEALTH: '/ert/health',
  GET_DAILY_HEALTH: '/ert/health/myhealth',
  WORKING_STATUS: '/ert/working-status',
  SUBMIT_QR_SCAN: '/ert/wfo/scan',
  MOOD: '/cms/mood/mymood',
  VACCINE_VALIDATION: '/family/myFamily/vaccine-status',
  GET_COVID_TEST_INFO: '/ert/covidtest/mytest',
};

export const getERTType = (token: Token) =>
  Api<Envelope<ErtType>>(ApiEndpoint.GET_ERT_TYPE, 'GET', token);

/**
 * The saga takes this list for a call tree, and the hybrid one below otherwise.
 */
export const getErtWorkplace = (token: Token) =>
  Api<Envelope<AppValue[]>>(ApiEndpoint.ERT_WORKPLACE, 'GET', token);

export const getHybridErtWorkplace = (token: Token) =>
  Api<Envelope<AppValue[]>>(ApiEndpoint.HYBRID_ERT_WORKPLACE, 'GET', token);

/**
 * The `null` before the body fills a parameter that no call in this file uses.
 */
export const submitDailyHealthAssessmentData = (token: Token, body: DailyHealthSubmission) =>
  Api<Envelope<DailyHealth>>(ApiEndpoint.SUBMIT_DAILY_HEALTH, 'POST', token, null, body);

export const getDailyHealthAssessmentData = (token: Token) =>
  Api<Envelope<DailyHealth>>(ApiEndpoint.GET_DAILY_HEALTH, 'GET', token);

export const getWorkingStatus = (token: Token) =>
  Api<Envelope<WorkingStatus>>(ApiEndpoint.WORKING_STATUS, 'GET', token);

/**
 * POST sends a status with its reason, DELETE withdraws it with `null` as the body. Coordinates
 * are texts here, which the saga has written with `coordinateText`, and may be missing.
 */
export const changeWorkingStatus = (
  token: Token,
  body: { status: string; reason: string; latitude?: string; longitude?: string } | null,
  method: 'POST' | 'DELETE',
) => Api<Envelope<WorkingStatus>>(ApiEndpoint.WORKING_STATUS, method, token, null, body);

/**
 * `qrScanned` may be missing from a good reply. Only a true value makes the saga mark the working
 * status as scanned.
 */
export const sendQRScan = (token: Token, body: QRScanSubmission) =>
  Api<Envelope<{ qrScanned?: boolean }>>(ApiEndpoint.SUBMIT_QR_SCAN, 'POST', token, null, body);

export const getMoodAPI = (token: Token) => Api<Envelope<UserMood>>(ApiEndpoint.MOOD, 'GET', token);

export const saveMoodAPI = (token: Token, body: UserMoodSubmission) =>
  Api<Envelope<UserMood>>(ApiEndpoint.MOOD, 'POST', token, null, body);

export const getVaccineValidationAPI = (token: Token) =>
  Api<Envelope<VaccineValidation>>(ApiEndpoint.VACCINE_VALIDATION, 'GET', token);

export const getCovidTestInfo = (token: Token) =>
  Api<Envelope<CovidTestInfo>>(ApiEndpoint.GET_COVID_TEST_INFO, 'GET', token);
