/*
 * Names the requests that the call tree screens can make; the sagas answer them. Type arguments
 * state what a load action delivers, and getSummaryDirectator also takes a kind, which ends up in
 * the path of its request.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type {
  ContractSummary,
  GroupHeadSummary,
  PieData,
  UnwellMovement,
  WeeklyHealth,
} from './types';

export const getUnwellMovement = createLoadAction<UnwellMovement>('GET_UNWELL_MOVEMENT_DATA');
export const getWeeklyHealthBar = createLoadAction<WeeklyHealth>('GET_WEEKLY_HEALTH_BAR_DATA');
export const getHealthSubmissionPie = createLoadAction<PieData>('GET_HEALTH_SUBMISSION_PIE_DATA');
export const getWorkPlacesPie = createLoadAction<PieData>('GET_WORK_PLACE_PIE_DATA');

/** Counts the whole company, or only the user's own team. */
export const getSummaryDirectator = createLoadAction<
  ContractSummary[],
  { kind: 'ertsummary' | 'spvsummary' }
>('GET_SUMMARY_DIRECTATOR');

export const getGroups = createLoadAction<GroupHeadSummary[]>('GET_GROUP_DATA');
/**
 * A command with no value to keep, hence a plain action and no load action.
 */
export const notifyToLeader = createAction<{ groupName: string }>('NOTIFY_TO_LEADER_BREAKDOWN');
