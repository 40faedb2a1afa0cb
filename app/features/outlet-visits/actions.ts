import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type {
  ListedSchedule,
  Outlet,
  OutletDetail,
  Place,
  Schedule,
  ScheduleResult,
} from './types';

export const getROLocation = createLoadAction<
  Place[],
  { loctype: 'regions' | 'cities' | 'districts' | 'subDistricts'; parentID?: string }
>('ROVIA/REQUEST_RETAIL_OUTLET_LOCATION');
export const getROList = createLoadAction<
  Outlet[],
  { regionID: string; cityID: string; districtID: string; subDistrictID: string }
>('ROVIA/REQUEST_RETAIL_OUTLET_LIST');
export const getROLocationDetail = createLoadAction<Partial<OutletDetail>, { id: string }>(
  'ROVIA/REQUEST_RETAIL_OUTLET_LOCATION_DETAIL',
);

/** The user's own visits. */
export const getScheduleRO = createLoadAction<ListedSchedule[], { search: string }>(
  'ROVIA/REQUEST_GET_SCHEDULE_LIST',
);
export const searchSchedules = createAction<string>('ROVIA/SEARCH_SCHEDULES');
/** Clears the search and shows all visits. Sent after each change of a visit, too. */
export const resetScheduleList = createAction('ROVIA/RESET_SCHEDULE_LIST');

/** Loads the visit that the user opens. */
export const getScheduleRODetail = createAction<{
  id: string;
  /** Loads this outlet, too. */
  roID?: string;
  /** Reloads without covering the screen, because the shown data is already right. */
  inBackground?: boolean;
  callback?: () => void;
}>('ROVIA/REQUEST_GET_SCHEDULE_DETAIL');
export const setScheduleDetail = createAction<Schedule>('ROVIA/SET_SCHEDULE_DETAIL');
/** Marks a survey of the current visit as sent. */
export const noteSurvey = createAction<'roFeedbackStatus' | 'customerFeedbackStatus'>(
  'ROVIA/NOTE_SURVEY',
);

/** A visit with its outlet, for the form that changes its day. */
export const getScheduleToChange = createLoadAction<Schedule, { id: string }>(
  'ROVIA/REQUEST_SCHEDULE_TO_CHANGE',
);
export const postScheduleRO = createAction<{
  body: { scheduleDate: string; roid: string };
  callback: ScheduleResult;
}>('ROVIA/REQUEST_CREATE_SCHEDULE');
export const updateScheduleRO = createAction<{
  id: string;
  body: { scheduleDate: string };
  callback: ScheduleResult;
}>('ROVIA/REQUEST_UPDATE_SCHEDULE');
export const cancelRoviaSchedule = createAction<{
  id: string;
  data: { roid: string; scheduleDate: string };
  callback: () => void;
}>('ROVIA/CANCEL_SCHEDULE');

export const completeSurvey = createAction<{ id: string; callback: () => void }>(
  'ROVIA/COMPLETE_SURVEY',
);
export const submitReportRO = createAction<{
  /** The visit's id, not the outlet's. */
  id: string;
  data: { reportText: string };
  callback: () => void;
}>('ROVIA/REPORT_RO');
