import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import { today } from './days';
import type {
  AppValue,
  CovidTestInfo,
  DailyHealth,
  ErtType,
  LocationData,
  QRScanSubmission,
  ScanOutcome,
  UserMood,
  UserMoodSubmission,
  VaccineValidation,
  WorkingStatus,
  WorkingStatusChange,
} from './types';

/** A background load fails silently. With `isAsked`, the user is told of the failure. */
type Wish = { isAsked: true } | undefined;

/** What the user has reported counts on this day only. */
const forToday = <Payload>(payload: Payload) => ({ payload, meta: { day: today() } });

export const getErtType = createAction<Wish>('GET_ERT_TYPE');
export const setErtType = createAction<ErtType>('SET_ERT_TYPE');
export const getErtWorkPlaces = createLoadAction<AppValue[], { isCallTree: boolean }>(
  'GET_ERT_WORKPLACE',
);

/** Reports that the user is well today. Users who are not answer the questionnaire. */
export const submitDailyHealthAssessment = createAction<{
  healthStatus: 'GOOD';
  workplace: string;
  callBack: (isSubmitted: boolean) => void;
}>('SUBMIT_DAILY_HEALTH_ASSESSMENT');
export const getSubmittedHealthData = createAction<Wish>('GET_DAILY_HEALTH_ASSESSMENT');
/** What the user has reported today; false if nothing. */
export const saveDailyHealthAssessment = createAction(
  'SAVE_DAILY_HEALTH_ASSESSMENT',
  forToday<DailyHealth | false>,
);

export const getWorkingStatus = createAction<Wish>('GET_WORKING_STATUS');
export const setWorkingStatus = createAction('SET_WORKING_STATUS', forToday<WorkingStatus>);
/** Calls back when the status has been sent or withdrawn. */
export const submitWorkingStatus = createAction<WorkingStatusChange>('SUBMIT_WORKING_STATUS');
export const submitQRData = createAction<{
  data: QRScanSubmission;
  callback: (outcome: ScanOutcome) => void;
}>('SUBMIT_QR_DATA');
export const setLocationData = createAction<LocationData>('SET_LOCATION_DATA');

export const requestToGetUserMood = createAction('HEALTH_DASHBOARD/REQUEST_TO_GET_USER_MOOD');
export const requestToSaveUserMood = createAction<UserMoodSubmission & { callback: () => void }>(
  'HEALTH_DASHBOARD/REQUEST_TO_SAVE_USER_MOOD',
);
export const setUserMood = createAction<UserMood>('HEALTH_DASHBOARD/SET_USER_MOOD');
export const requestGetVaccineValidation = createAction(
  'HEALTH_DASHBOARD/REQUEST_TO_GET_VACCINE_VALIDATION',
);
export const setVaccineValidation = createAction<VaccineValidation>(
  'HEALTH_DASHBOARD/SET_VACCINE_VALIDATION',
);

/** The user's antigen test: an empty record when there is none. */
export const getCovidTestInfo = createLoadAction<CovidTestInfo>('GET_COVID_TEST_INFO');
