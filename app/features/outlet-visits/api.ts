/*
 * Sends the backend requests for outlets, their places and the visits planned to them. Each
 * function takes the token first, picks a path from the table below and hands both to `Api` with
 * the HTTP method. Reads use GET and name the data type they expect inside the envelope; creating
 * a visit and reporting on it use POST, while changing, cancelling and completing one use PUT. No
 * state is kept and no error is caught here, so a failed call is left to the caller.
 */
import { Api, path, type Envelope, type Token } from '@/core/backend/api';

import type { ListedSchedule, Outlet, OutletDetail, Place, Schedule } from './types';

const ApiEndpoint = {
  GET_RO_LOCATION: '/cms/ro-locations',
  GET_RETAIL_OUTLET: '/cms/retail-outlet',
  GET_DETAIL_RETAIL_OUTLET: (id: string) => path`/cms/retail-outlet/${id}`,
  SUBMIT_REPORT_RO: (id: string) => path`/cms/retail-outlet/${id}/report`,
  GET_SCHEDULE_ROVIA: '/cms/ro-schedule',
  GET_SCHEDULE_ROVIA_DETAIL: (id: string) => path`/cms/ro-schedule/${id}`,
  UPDATE_SCHEDULE_ROVIA: (id: string) => path`/cms/ro-schedule/update/${id}`,
  CANCEL_SCHEDULE: (id: string) => path`/cms/ro-schedule/cancel/${id}`,
  COMPLETE_SURVEY: (id: string) => path`/cms/ro-schedule/fulfill/${id}`,
};

export const requestRetailOutletLocation = (
  token: Token,
  query: { loctype: string; parentID?: string },
) => Api<Envelope<Place[]>>(ApiEndpoint.GET_RO_LOCATION, 'GET', token, query);

/**
 * The literal type of `status` means that a caller cannot ask for outlets in another state without
 * changing this signature.
 */
export const requestRetailOutletList = (
  token: Token,
  query: {
    pageNo: number;
    pageSize: number;
    search: string;
    regionID: string;
    cityID: string;
    districtID: string;
    subDistrictID: string;
    status: 'active';
  },
) => Api<Envelope<Outlet[]>>(ApiEndpoint.GET_RETAIL_OUTLET, 'GET', token, query);

/** The outlet's next free day depends on its planned visits. The visit that is being changed does not count. */
export const requestRetailOutletLocationDetail = (
  token: Token,
  id: string,
  query: { edit: boolean; scheduleID: string },
) => Api<Envelope<OutletDetail>>(ApiEndpoint.GET_DETAIL_RETAIL_OUTLET(id), 'GET', token, query);

/**
 * Uses the same endpoint as the function above but sends no query, so the backend isn't told about
 * a visit that is being changed.
 */
export const requestGetRoDetail = (token: Token, id: string) =>
  Api<Envelope<OutletDetail>>(ApiEndpoint.GET_DETAIL_RETAIL_OUTLET(id), 'GET', token);

export const requestGetSchedule = (
  token: Token,
  query: { pageNo: number; pageSize: number; search: string; byUserID: true },
) => Api<Envelope<ListedSchedule[]>>(ApiEndpoint.GET_SCHEDULE_ROVIA, 'GET', token, query);

export const requestGetScheduleDetail = (token: Token, id: string) =>
  Api<Envelope<Schedule>>(ApiEndpoint.GET_SCHEDULE_ROVIA_DETAIL(id), 'GET', token);

/**
 * Creating shares its path with the list of visits; the method alone tells them apart. The `null`
 * fills the place of the query, because the body is the fifth argument.
 */
export const requestCreateSchedule = (token: Token, body: { scheduleDate: string; roid: string }) =>
  Api<Envelope>(ApiEndpoint.GET_SCHEDULE_ROVIA, 'POST', token, null, body);

export const requestUpdateSchedule = (token: Token, id: string, body: { scheduleDate: string }) =>
  Api<Envelope>(ApiEndpoint.UPDATE_SCHEDULE_ROVIA(id), 'PUT', token, null, body);

export const requestCancelSchedule = (
  token: Token,
  id: string,
  body: { roid: string; scheduleDate: string },
) => Api<Envelope>(ApiEndpoint.CANCEL_SCHEDULE(id), 'PUT', token, null, body);

export const completeSurvey = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.COMPLETE_SURVEY(id), 'PUT', token);

/** The path holds the id of the visit, not of the outlet. */
export const reportRO = (token: Token, id: string, body: { reportText: string }) =>
  Api<Envelope>(ApiEndpoint.SUBMIT_REPORT_RO(id), 'POST', token, null, body);
