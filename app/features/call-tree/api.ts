/*
 * Maps the call tree requests to backend paths and types their answers. The sagas call these
 * functions with the token first, then the one argument that varies. Four chart requests share a
 * path pattern that depends on isErt, while the summary takes its last path segment from the
 * caller.
 */
import { Api, path, type Envelope, type Token } from '@/core/backend/api';

import type {
  CountsByContract,
  GroupHeadSummary,
  PieData,
  UnwellMovement,
  WeeklyHealth,
} from './types';

/**
 * Works in two steps, first the chart and then the audience: chart('WorkplacePie')(false) gives
 * /dashboard/MyTeamWorkplacePie, and with true it gives /dashboard/AllWorkplacePie.
 */
const chart = (name: string) => (isErt: boolean) => `/dashboard/${isErt ? 'All' : 'MyTeam'}${name}`;

const ApiEndpoint = {
  GET_UNWELL_MOVEMENT_DATA: chart('UnwellMovement'),
  GET_HEALTH_SUBMISSION_PIE_DATA: chart('SubmitCountPie'),
  GET_WORK_PLACES_PIE_DATA: chart('WorkplacePie'),
  GET_WEEKLY_HEALTH_BAR_DATA: chart('WeeklyHealthBarchart'),
  GET_SUMMARY_DIRECTORATE: (kind: string) => path`/dashboard/${kind}`,
  GET_GROUP_DATA: '/dashboard/ertgroup',
  NOTIFY_TO_LEADER: '/ert/reminder/grouphead',
};

export const requestUnwellMovementData = (token: Token, isErt: boolean) =>
  Api<Envelope<UnwellMovement>>(ApiEndpoint.GET_UNWELL_MOVEMENT_DATA(isErt), 'GET', token);

export const requestHealthSubmissionPieData = (token: Token, isErt: boolean) =>
  Api<Envelope<PieData>>(ApiEndpoint.GET_HEALTH_SUBMISSION_PIE_DATA(isErt), 'GET', token);

export const requestWorkPlacesPieData = (token: Token, isErt: boolean) =>
  Api<Envelope<PieData>>(ApiEndpoint.GET_WORK_PLACES_PIE_DATA(isErt), 'GET', token);

export const requestWeeklyHealthBarData = (token: Token, isErt: boolean) =>
  Api<Envelope<WeeklyHealth>>(ApiEndpoint.GET_WEEKLY_HEALTH_BAR_DATA(isErt), 'GET', token);

/**
 * The answer is one object with the counts under permanent and mr; the saga turns it into a list
 * of two.
 */
export const getSummaryDirectator = (token: Token, kind: string) =>
  Api<Envelope<CountsByContract>>(ApiEndpoint.GET_SUMMARY_DIRECTORATE(kind), 'GET', token);

export const requestGroupData = (token: Token) =>
  Api<Envelope<GroupHeadSummary[]>>(ApiEndpoint.GET_GROUP_DATA, 'GET', token);

/**
 * The body is the fifth argument of Api, so null has to fill the fourth place.
 */
export const sendNotificationToLeader = (token: Token, body: { groupName: string }) =>
  Api<Envelope>(ApiEndpoint.NOTIFY_TO_LEADER, 'POST', token, null, body);
