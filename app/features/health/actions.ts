import { createAction } from '@reduxjs/toolkit';

import type { Envelope } from '@/core/api';

import type {
  AppValue,
  ConfigEntry,
  CovidTestInfo,
  DailyHealth,
  EmergencyList,
  EmergencyReport,
  ErtType,
  HealthTips,
  LocationData,
  MemberCounts,
  OfficeBeacon,
  QRScanSubmission,
  ScanOutcome,
  UserMood,
  UserMoodSubmission,
  VaccineValidation,
  WfoReservationSummary,
  WorkingStatus,
  WorkingStatusChange,
} from './types';

export const getErtType = createAction<
  { callback: (reply: Envelope<ErtType>) => void } | undefined
>('GET_ERT_TYPE');
export const setErtType = createAction<ErtType>('SET_ERT_TYPE');
export const getErtWorkPlaces = createAction('GET_ERT_WORKPLACE');
export const saveErtWorkPlaces = createAction<AppValue[]>('SAVE_ERT_WORKPLACE');

/** Tells that the user is well today. Who is not answers the questionnaire. */
export const submitDailyHealthAssessment = createAction<{
  healthStatus: 'GOOD';
  workplace: string;
  callBack: (isSubmitted: boolean) => void;
}>('SUBMIT_DAILY_HEALTH_ASSESSMENT');
export const getSubmittedHealthData = createAction('GET_DAILY_HEALTH_ASSESSMENT');
/** False when there is none today. */
export const saveDailyHealthAssessment = createAction<DailyHealth | false>(
  'SAVE_DAILY_HEALTH_ASSESSMENT',
);

export const getWorkingStatus = createAction('GET_WORKING_STATUS');
export const setWorkingStatus = createAction<WorkingStatus>('SET_WORKING_STATUS');
/** "YYYY-MM-DD". What was told yesterday says nothing about today. */
export const startDay = createAction<string>('HEALTH_DASHBOARD/START_DAY');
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

export const getEmergencyStatus = createAction('GET_EMERGENCY_STATUS');
export const saveEmergencyStatus = createAction<string>('SAVE_EMERGENCY_STATUS');
export const getEmergencySubmissionStatus = createAction<{
  callback: (hasReported: boolean) => void;
}>('GET_EMERGENCY_SUBMISSION_STATUS');
export const getEmergencyData = createAction<{ code: EmergencyList }>('GET_EMERGENCY_TYPES');
export const setEmergencyData = createAction<{ code: EmergencyList; data: AppValue[] }>(
  'SET_EMERGENCY_TYPES',
);
export const submitEmergencyData = createAction<{ data: EmergencyReport; callback: () => void }>(
  'SET_EMERGENCY_DATA',
);

export const getMemberCounts = createAction('GET_MEMBER_COUNTS');
export const setMemberCounts = createAction<MemberCounts>('SET_MEMBER_COUNTS');
export const getReservationCount = createAction('HEALTH_DASHBOARD/GET_RESERVATION_COUNT');
export const setReservationCount = createAction<number>('HEALTH_DASHBOARD/SET_RESERVATION_COUNT');
export const sendSummaryEmailERTTeamByGH = createAction<{ callback: () => void }>(
  'SEND_SUMMARY_EMAIL_ERT_TEAM_BY_GH',
);

export const getWFOReservationInfo = createAction('GET_WFO_RESERVATION');
export const setWFOReservationInfo = createAction<WfoReservationSummary>('SET_WFO_RESERVATION');
export const getCovidTestInfo = createAction('GET_COVID_TEST_INFO');
export const setCovidTestInfo = createAction<CovidTestInfo>('SET_COVID_TEST_INFO');
export const getConfigInfo = createAction('GET_CONFIG_INFO');
export const setConfigInfo = createAction<ConfigEntry[]>('SET_CONFIG_INFO');
export const getTips = createAction('GET_TIPS');
export const setTips = createAction<HealthTips>('SET_TIPS');

/** Only iPhones have to know what they look for. */
export const getBeaconList = createAction<{ order: 'LATEST'; pageNo: number; pageSize: number }>(
  'GET_BEACON_LIST',
);
export const setBeaconList = createAction<OfficeBeacon[]>('SET_BEACON_LIST');
