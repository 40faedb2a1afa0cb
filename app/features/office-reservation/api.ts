/*
 * Describes the backend calls of the office reservation. Each function passes an address, a method
 * and the token to Api, followed where needed by a query or a body. It returns what Api returns,
 * typed by the envelope it expects, and leaves errors and empty replies to the caller.
 */
import { Api, path, type Envelope, type Token } from '@/core/backend/api';

import type {
  BeaconCheckIn,
  Floor,
  LeaderTab,
  Office,
  OfficeDateCapacity,
  Reservation,
  ReservationConfig,
  ReservationGroup,
  ReservationLimits,
  ReservationQuery,
  SeenAt,
  UserDefaultFloor,
  Whitelist,
} from './types';

/**
 * RESERVATIONS and RESERVATION_ADD are the same address: GET lists, POST adds.
 */
const ApiEndpoint = {
  RESERVATION_OFFICES: '/ert/building',
  RESERVATION_FLOORS: '/ert/floor',
  RESERVATION_FLOOR_DETAILS: (id: string) => path`/ert/floor/${id}`,
  RESERVATIONS: '/ert/wforeservation',
  RESERVATION_ADD: '/ert/wforeservation',
  RESERVATION_MULTIPLE_RESERVATIONS: '/ert/wforeservation/multiple',
  // For the id 09 this gives /ert/wforeservation/09.
  RESERVATION_REMOVE: (id: string) => path`/ert/wforeservation/${id}`,
  RESERVATION_RESET: '/ert/wforeservation/cancel',
  RESERVATION_CONFIRM: '/ert/wforeservation/confirm',
  RESERVATION_LEADER_LIST: '/ert/wforeservation/myapproval',
  // The decision is the last part of the address, so approving and rejecting need no body.
  RESERVATION_CHANGE_STATUS: (id: string, decision: string) =>
    path`/ert/wforeservation/${id}/${decision}`,
  RESERVATION_WHITELIST_CHECK: '/ert/wforeswhitelist/check',
  RESERVATION_WHITELIST_USER: '/ert/wforeservation/whitelistuser',
  RESERVATION_CHECK_LIMIT: '/ert/wforeservation/check-limit',
  RESERVATION_USER_DEFAULT_FLOOR: '/user/myFloor',
  RESERVATION_AVAILABLE_OFFICE: '/ert/wforeservation/available-building',
  RESERVATION_CONFIG: '/ert/wforeswhitelist/book-validation-capacity',
  RESERVATIONS_BEACON: '/ert/wfo/ai-scan-ble',
};

export const requestOfficesAPI = (token: Token) =>
  Api<Envelope<Office[]>>(ApiEndpoint.RESERVATION_OFFICES, 'GET', token);

/**
 * Without selectedDate the floors are not asked for a certain day; floorStatus has to be given in
 * either case.
 */
export const requestFloorsAPI = (
  token: Token,
  query: { buildingId: string; floorStatus: boolean; selectedDate?: string },
) => Api<Envelope<Floor[]>>(ApiEndpoint.RESERVATION_FLOORS, 'GET', token, query);

export const requestFloorDetailsAPI = (token: Token, id: string, query: { selectedDate: string }) =>
  Api<Envelope<Floor>>(ApiEndpoint.RESERVATION_FLOOR_DETAILS(id), 'GET', token, query);

export const requestWFOReservationsAPI = (token: Token, query: ReservationQuery) =>
  Api<Envelope<ReservationGroup[]>>(ApiEndpoint.RESERVATIONS, 'GET', token, { ...query });

/**
 * The null holds the place of the query: Api takes the body as its fifth argument, and one place
 * earlier it would count as the query.
 */
export const requestAddReservationAPI = (token: Token, body: { floorId: string; date: string }) =>
  Api<Envelope>(ApiEndpoint.RESERVATION_ADD, 'POST', token, null, body);

/**
 * Takes several days for one floor under reservationDates, where the call for a single day has
 * date.
 */
export const requestAddMultipleReservationsAPI = (
  token: Token,
  body: { floorId: string; reservationDates: string[] },
) => Api<Envelope>(ApiEndpoint.RESERVATION_MULTIPLE_RESERVATIONS, 'POST', token, null, body);

export const removeWFOReservationAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.RESERVATION_REMOVE(id), 'DELETE', token);

/**
 * The body is the bare list of ids, such as ["09"], not an object around it.
 */
export const resetReservationsAPI = (token: Token, ids: string[]) =>
  Api<Envelope>(ApiEndpoint.RESERVATION_RESET, 'POST', token, null, ids);

/**
 * The reply can hold the reservations with their new status, from which the days that came too
 * late can be told.
 */
export const confirmReservationsAPI = (token: Token, ids: string[]) =>
  Api<Envelope<Reservation[]>>(ApiEndpoint.RESERVATION_CONFIRM, 'POST', token, null, ids);

/**
 * The reply comes in groups, while requestLeaderRequestsList is typed as a flat list, so the
 * groups have to be joined in between. One call asks for one page.
 */
export const requestLeaderReservationsListAPI = (
  token: Token,
  query: { status: LeaderTab; order?: string; pageNo: number; confirmed: boolean },
) => Api<Envelope<ReservationGroup[]>>(ApiEndpoint.RESERVATION_LEADER_LIST, 'GET', token, query);

export const requestChangeReservationStatusAPI = (
  token: Token,
  id: string,
  decision: 'approve' | 'reject',
) => Api<Envelope>(ApiEndpoint.RESERVATION_CHANGE_STATUS(id, decision), 'POST', token);

export const requestWhitelistDataAPI = (token: Token) =>
  Api<Envelope<Whitelist>>(ApiEndpoint.RESERVATION_WHITELIST_CHECK, 'GET', token);

/**
 * Takes the same body as requestAddReservationAPI, but goes to another address.
 */
export const requestToAddReservationWhitelistUserAPI = (
  token: Token,
  body: { floorId: string; date: string },
) => Api<Envelope>(ApiEndpoint.RESERVATION_WHITELIST_USER, 'POST', token, null, body);

export const requestToCheckLimitAPI = (token: Token, query: { selectedDate?: string }) =>
  Api<Envelope<ReservationLimits>>(ApiEndpoint.RESERVATION_CHECK_LIMIT, 'GET', token, query);

export const requestUserDefaultDataForReservationAPI = (token: Token) =>
  Api<Envelope<UserDefaultFloor>>(ApiEndpoint.RESERVATION_USER_DEFAULT_FLOOR, 'GET', token);

/** The days are separated by commas. */
export const requestToCheckOfficeAvailabilityAPI = (
  token: Token,
  query: { buildingId: string; reservationDates: string },
) =>
  Api<Envelope<{ exceededQuota?: boolean; data?: OfficeDateCapacity[] }>>(
    ApiEndpoint.RESERVATION_AVAILABLE_OFFICE,
    'GET',
    token,
    query,
  );

export const requestReservationConfigAPI = (token: Token) =>
  Api<Envelope<ReservationConfig>>(ApiEndpoint.RESERVATION_CONFIG, 'GET', token);

export const requestReservationsBeaconAPI = (token: Token, body: BeaconCheckIn) =>
  Api<Envelope<SeenAt>>(ApiEndpoint.RESERVATIONS_BEACON, 'POST', token, null, body);
