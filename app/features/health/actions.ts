/*
 * Defines the actions by which the health screens load data and submit reports. Those made with
 * `createLoadAction` name the type of the loaded value, and a second type if the load needs a
 * parameter. The two plain actions carry a callback for the screen instead.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';
import type { AppValue } from '@/today/types';

import type { contactsIn } from './contacts';
import type {
  EmergencyList,
  EmergencyReport,
  HealthTips,
  MemberCounts,
  WfoReservationSummary,
} from './types';

/** "true" while an emergency is declared. */
export const getEmergencyStatus = createLoadAction<string>('GET_EMERGENCY_STATUS');
/** Whether the user has reported their situation in the emergency. */
export const getEmergencySubmissionStatus = createLoadAction<boolean>(
  'GET_EMERGENCY_SUBMISSION_STATUS',
);
/**
 * The code in the payload chooses which list of options is loaded.
 */
export const getEmergencyData = createLoadAction<AppValue[], { code: EmergencyList }>(
  'GET_EMERGENCY_TYPES',
);
export const submitEmergencyData = createAction<{ data: EmergencyReport; callback: () => void }>(
  'SET_EMERGENCY_DATA',
);

export const getMemberCounts = createLoadAction<MemberCounts>('GET_MEMBER_COUNTS');
/** How many of the user's team have reserved an office day. */
export const getReservationCount = createLoadAction<number>(
  'HEALTH_DASHBOARD/GET_RESERVATION_COUNT',
);
export const sendSummaryEmailERTTeamByGH = createAction<{ callback: () => void }>(
  'SEND_SUMMARY_EMAIL_ERT_TEAM_BY_GH',
);

export const getWFOReservationInfo = createLoadAction<WfoReservationSummary>('GET_WFO_RESERVATION');
/**
 * Holds what `contactsIn` returns, not the entries that the backend sends. The type follows that
 * function, so a change there shows up where the value is used.
 */
export const getConfigInfo = createLoadAction<ReturnType<typeof contactsIn>>('GET_CONFIG_INFO');
export const getTips = createLoadAction<HealthTips>('GET_TIPS');
