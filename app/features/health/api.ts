/*
 * Describes the backend requests of the health feature. The exported functions take the token
 * first, pick an address from `ApiEndpoint` and leave the sending to `Api`. The type in `Envelope`
 * states what the reply should carry; it does not exist at run time, so it checks nothing there.
 * Some replies have another shape than the load action of the same feature, and their callers have
 * to convert them.
 */
import { Api, path, type Envelope, type Token } from '@/core/backend/api';
import type { Language } from '@/i18n';
import type { AppValue } from '@/today/types';

import type {
  ConfigEntry,
  EmergencyList,
  EmergencyReport,
  HealthTips,
  WfoReservationSummary,
} from './types';

/**
 * Fixed addresses are strings, and those that depend on an argument are functions. Callers must
 * therefore call `EMERGENCY_DATA` and `MEMBER_COUNT` to get an address.
 */
const ApiEndpoint = {
  EMERGENCY_STATUS: '/ert/emergency/status',
  EMERGENCY_SUBMISSION_STATUS: '/ert/emergency/myemergency',
  EMERGENCY_DATA: (code: EmergencyList) => path`/appvalue/${code}`,
  SUBMIT_EMERGENCY: '/ert/emergency',
  /** Counts the user's own team, or everybody. */
  MEMBER_COUNT: (all: boolean, name: 'HealthSub' | 'HealthNotSub' | 'Healthy' | 'Unwell') =>
    `/dashboard/${all ? 'All' : 'MyTeam'}${name}Count`,
  RESERVATION_COUNT: '/ert/wforeservation/countsubordinate',
  SEND_REPORT_ERT_LEADER: '/ert/health/ghsummary',
  WFO_DASHBOARD_RESERVATION: '/ert/wfo/dashboard',
  CONFIG: '/config',
  TIPS: '/config/Tips',
};

/** "true" while an emergency is declared. */
export const getEmergencyStatus = (token: Token) =>
  Api<Envelope<string>>(ApiEndpoint.EMERGENCY_STATUS, 'GET', token);

export const getEmergencySubmissionStatus = (token: Token) =>
  Api<Envelope>(ApiEndpoint.EMERGENCY_SUBMISSION_STATUS, 'GET', token);

export const getEmergencyData = (token: Token, { code }: { code: EmergencyList }) =>
  Api<Envelope<AppValue[]>>(ApiEndpoint.EMERGENCY_DATA(code), 'GET', token);

/**
 * The null fills the fourth place of `Api`, so that the body arrives in the fifth.
 */
export const submitEmergencyData = (token: Token, body: EmergencyReport) =>
  Api<Envelope>(ApiEndpoint.SUBMIT_EMERGENCY, 'POST', token, null, body);

/**
 * Shared by the four counts below. The rest parameter borrows its types from `MEMBER_COUNT`, so a
 * misspelt name does not compile. With true and 'Healthy' the address is
 * /dashboard/AllHealthyCount, with false and 'HealthNotSub' it is
 * /dashboard/MyTeamHealthNotSubCount.
 */
const getCount = (token: Token, ...which: Parameters<typeof ApiEndpoint.MEMBER_COUNT>) =>
  Api<Envelope<number>>(ApiEndpoint.MEMBER_COUNT(...which), 'GET', token);
export const getSubmitCount = (token: Token, all: boolean) => getCount(token, all, 'HealthSub');
export const getNotSubmitCount = (token: Token, all: boolean) =>
  getCount(token, all, 'HealthNotSub');
export const getHealthyCount = (token: Token, all: boolean) => getCount(token, all, 'Healthy');
export const getUnwellCount = (token: Token, all: boolean) => getCount(token, all, 'Unwell');

/**
 * The number comes inside an object and may be absent, whereas the `getReservationCount` action
 * holds a plain number. The caller has to take it out and decide what an absent one means.
 */
export const getReservationCountAPI = (token: Token) =>
  Api<Envelope<{ memberReserved?: number }>>(ApiEndpoint.RESERVATION_COUNT, 'GET', token);

export const sendReportERTLeader = (token: Token, body: { groupName?: string; lang: Language }) =>
  Api<Envelope>(ApiEndpoint.SEND_REPORT_ERT_LEADER, 'POST', token, null, body);

export const getWFOReservationDatesInfo = (token: Token) =>
  Api<Envelope<WfoReservationSummary>>(ApiEndpoint.WFO_DASHBOARD_RESERVATION, 'GET', token);

/**
 * Gives the raw entries. The action of the same name holds the result of `contactsIn`, so they
 * must pass through that function first.
 */
export const getConfigInfo = (token: Token) =>
  Api<Envelope<ConfigEntry[]>>(ApiEndpoint.CONFIG, 'GET', token);

export const getTips = (token: Token) => Api<Envelope<HealthTips>>(ApiEndpoint.TIPS, 'GET', token);
