import { Api, path, type Envelope, type Token } from '@/core/api';
import type { Language } from '@/i18n';

import type {
  AppValue,
  ConfigEntry,
  CovidTestInfo,
  DailyHealth,
  DailyHealthSubmission,
  EmergencyList,
  EmergencyReport,
  ErtType,
  HealthTips,
  OfficeBeacon,
  QRScanSubmission,
  UserMood,
  UserMoodSubmission,
  VaccineValidation,
  WfoReservationSummary,
  WorkingStatus,
} from './types';

const ApiEndpoint = {
  GET_ERT_TYPE: '/ert/config',
  APP_VALUE: (code: EmergencyList | 'ERT_WORKPLACE' | 'ERT_WORKING_STATUS') =>
    path`/appvalue/${code}`,
  SUBMIT_DAILY_HEALTH: '/ert/health',
  GET_DAILY_HEALTH: '/ert/health/myhealth',
  SEND_REPORT_ERT_LEADER: '/ert/health/ghsummary',
  WORKING_STATUS: '/ert/working-status',
  SUBMIT_QR_SCAN: '/ert/wfo/scan',
  WFO_DASHBOARD_RESERVATION: '/ert/wfo/dashboard',
  GET_BEACON_LIST: '/ert/wfo/get-device',
  GET_COVID_TEST_INFO: '/ert/covidtest/mytest',
  EMERGENCY_STATUS: '/ert/emergency/status',
  EMERGENCY_SUBMISSION_STATUS: '/ert/emergency/myemergency',
  SUBMIT_EMERGENCY: '/ert/emergency',
  RESERVATION_COUNT: '/ert/wforeservation/countsubordinate',
  MOOD: '/cms/mood/mymood',
  VACCINE_VALIDATION: '/family/myFamily/vaccine-status',
  CONFIG: '/config',
  TIPS: '/config/Tips',
  /** Of the user's own team, or of everybody. */
  MEMBER_COUNT: (all: boolean, name: 'HealthSub' | 'HealthNotSub' | 'Healthy' | 'Unwell') =>
    `/dashboard/${all ? 'All' : 'MyTeam'}${name}Count`,
};

export const getERTType = (token: Token) =>
  Api<Envelope<ErtType>>(ApiEndpoint.GET_ERT_TYPE, 'GET', token);

const getAppValues = (token: Token, code: Parameters<typeof ApiEndpoint.APP_VALUE>[0]) =>
  Api<Envelope<AppValue[]>>(ApiEndpoint.APP_VALUE(code), 'GET', token);
export const getErtWorkplace = (token: Token) => getAppValues(token, 'ERT_WORKPLACE');
export const getHybridErtWorkplace = (token: Token) => getAppValues(token, 'ERT_WORKING_STATUS');
export const getEmergencyData = (token: Token, { code }: { code: EmergencyList }) =>
  getAppValues(token, code);

export const submitDailyHealthAssessmentData = (token: Token, body: DailyHealthSubmission) =>
  Api<Envelope<DailyHealth>>(ApiEndpoint.SUBMIT_DAILY_HEALTH, 'POST', token, null, body);

export const getDailyHealthAssessmentData = (token: Token) =>
  Api<Envelope<DailyHealth>>(ApiEndpoint.GET_DAILY_HEALTH, 'GET', token);

export const getWorkingStatus = (token: Token) =>
  Api<Envelope<WorkingStatus>>(ApiEndpoint.WORKING_STATUS, 'GET', token);

export const changeWorkingStatus = (
  token: Token,
  body: { status: string; reason: string; latitude?: string; longitude?: string } | null,
  method: 'POST' | 'DELETE',
) => Api<Envelope<WorkingStatus>>(ApiEndpoint.WORKING_STATUS, method, token, null, body);

export const sendQRScan = (token: Token, body: QRScanSubmission) =>
  Api<Envelope<{ qrScanned?: boolean }>>(ApiEndpoint.SUBMIT_QR_SCAN, 'POST', token, null, body);

export const getMoodAPI = (token: Token) => Api<Envelope<UserMood>>(ApiEndpoint.MOOD, 'GET', token);

export const saveMoodAPI = (token: Token, body: UserMoodSubmission) =>
  Api<Envelope<UserMood>>(ApiEndpoint.MOOD, 'POST', token, null, body);

export const getVaccineValidationAPI = (token: Token) =>
  Api<Envelope<VaccineValidation>>(ApiEndpoint.VACCINE_VALIDATION, 'GET', token);

/** "true" while an emergency is declared. */
export const getEmergencyStatus = (token: Token) =>
  Api<Envelope<string>>(ApiEndpoint.EMERGENCY_STATUS, 'GET', token);

export const getEmergencySubmissionStatus = (token: Token) =>
  Api<Envelope>(ApiEndpoint.EMERGENCY_SUBMISSION_STATUS, 'GET', token);

export const submitEmergencyData = (token: Token, body: EmergencyReport) =>
  Api<Envelope>(ApiEndpoint.SUBMIT_EMERGENCY, 'POST', token, null, body);

const getCount = (token: Token, ...which: Parameters<typeof ApiEndpoint.MEMBER_COUNT>) =>
  Api<Envelope<number>>(ApiEndpoint.MEMBER_COUNT(...which), 'GET', token);
export const getSubmitCount = (token: Token, all: boolean) => getCount(token, all, 'HealthSub');
export const getNotSubmitCount = (token: Token, all: boolean) =>
  getCount(token, all, 'HealthNotSub');
export const getHealthyCount = (token: Token, all: boolean) => getCount(token, all, 'Healthy');
export const getUnwellCount = (token: Token, all: boolean) => getCount(token, all, 'Unwell');

export const getReservationCountAPI = (token: Token) =>
  Api<Envelope<{ memberReserved?: number }>>(ApiEndpoint.RESERVATION_COUNT, 'GET', token);

export const sendReportERTLeader = (token: Token, body: { groupName?: string; lang: Language }) =>
  Api<Envelope>(ApiEndpoint.SEND_REPORT_ERT_LEADER, 'POST', token, null, body);

export const getWFOReservationDatesInfo = (token: Token) =>
  Api<Envelope<WfoReservationSummary>>(ApiEndpoint.WFO_DASHBOARD_RESERVATION, 'GET', token);

export const getCovidTestInfo = (token: Token) =>
  Api<Envelope<CovidTestInfo>>(ApiEndpoint.GET_COVID_TEST_INFO, 'GET', token);

export const getConfigInfo = (token: Token) =>
  Api<Envelope<ConfigEntry[]>>(ApiEndpoint.CONFIG, 'GET', token);

export const getTips = (token: Token) => Api<Envelope<HealthTips>>(ApiEndpoint.TIPS, 'GET', token);

export const getBeaconList = (
  token: Token,
  query: { order: string; pageNo: number; pageSize: number },
) => Api<Envelope<OfficeBeacon[]>>(ApiEndpoint.GET_BEACON_LIST, 'GET', token, query);
