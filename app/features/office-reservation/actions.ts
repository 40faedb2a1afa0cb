import { createAction } from '@reduxjs/toolkit';

import type { Envelope } from '@/core/backend/api';
import { createLoadAction } from '@/core/loading/loaded';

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

export const requestOffices = createLoadAction<Office[]>('WFO_RESERVATION/REQUEST_OFFICES');
/** With `selectedDate`, each floor comes with its free places on that day. */
export const requestFloors = createLoadAction<
  Floor[],
  { buildingId: string; selectedDate?: string }
>('WFO_RESERVATION/REQUEST_FLOORS');
export const requestUserDefaultData = createLoadAction<UserDefaultFloor>(
  'WFO_RESERVATION/REQUEST_USER_DEFAULT_DATA_FOR_RESERVATION',
);
export const requestReservationConfig = createLoadAction<ReservationConfig>(
  'WFO_RESERVATION/REQUEST_CONFIG',
);
export const requestWhitelistData = createLoadAction<Whitelist>(
  'WFO_RESERVATION/REQUEST_WHITELIST_DATA',
);
/** The limits of the week around the day, or of the present week. */
export const requestToCheckLimit = createLoadAction<ReservationLimits, { selectedDate?: string }>(
  'WFO_RESERVATION/REQUEST_TO_CHECK_LIMIT',
);
/** Whether the building is full on at least one of the days, which are separated by commas. */
export const checkOfficeAvailability = createLoadAction<
  boolean,
  { buildingId: string; reservationDates: string }
>('WFO_RESERVATION/REQUEST_T0_CHECK_OFFICE_AVAILABILITY');
/** How full the building is on each day of a month. `month` is its first day. */
export const getOfficesCapacities = createLoadAction<
  OfficeDateCapacity[],
  { buildingId: string; month: string }
>('WFO_RESERVATION/REQUEST_T0_GET_OFFICES_CAPACITY');

/** The user's own reservations, by month. */
export const requestWFOReservations = createLoadAction<ReservationGroup[], ReservationQuery>(
  'WFO_RESERVATION/REQUEST_WFO_RESERVATIONS',
);
/** Whether the user has reserved that day. */
export const getWFOReservationStatus = createLoadAction<Reservation[], { date: string }>(
  'GET_WFO_RESERVATION_STATUS',
);
/** All reservations of a month, including unconfirmed ones. `month` is its first day. */
export const requestMonthReservations = createLoadAction<Reservation[], { month: string }>(
  'WFO_RESERVATION/REQUEST_MONTH_RESERVATIONS',
);
/** The next time, the calendar opens with the month of this day. Undefined for the current month. */
export const setSelectedMonthDate = createAction<string | undefined>(
  'WFO_RESERVATION/SET_SELECTED_MONTH_DATE',
);
/** The reservations of the user's team members. */
export const requestLeaderRequestsList = createLoadAction<
  Reservation[],
  { status: LeaderTab; order?: 'RESERVATEDASC' | 'RESERVATEDDESC' }
>('WFO_RESERVATION/REQUEST_RESERVATIONS_LIST');

export const requestAddToReservation = createAction<{
  floorId: string;
  dates: string[];
  /** Several days may go at once: only where the building's places count. */
  isMultiple: boolean;
  /** The month on the screen, to reload it. */
  month: string;
  callback: (outcome: 'added' | 'full') => void;
}>('WFO_RESERVATION/REQUEST_ADD_TO_RESERVATION');
export const removeReservation = createAction<{
  reservationId: string;
  month: string;
  callback: () => void;
  /** Called when the QR code of that day has to be cancelled first. */
  onError: () => void;
}>('WFO_RESERVATION/REMOVE_RESERVATION');
/** Removes days that are not confirmed yet. With `month`, that month reloads. */
export const requestToReset = createAction<{ ids: string[]; month?: string }>(
  'WFO_RESERVATION/REQUEST_TO_RESET',
);

interface Confirmation {
  ids: string[];
  callback: (timedOut: Reservation[]) => void;
}

export const requestToConfirmApproved = createAction<Confirmation>(
  'WFO_RESERVATION/REQUEST_TO_CONFIRM_APPROVED',
);
/** Sends days to the leader. */
export const requestToConfirmNeedApproval = createAction<Confirmation>(
  'WFO_RESERVATION/REQUEST_TO_CONFIRM_NEED_APPROVAL',
);

export const requestChangeReservationStatus = createAction<{
  reservationId: string;
  decision: 'approve' | 'reject';
  callback: () => void;
}>('WFO_RESERVATION/REQUEST_TO_CHANGE_RESERVATION_STATUS');
export const requestFloorDetails = createAction<{
  floorId: string;
  selectedDate: string;
  callback: (floor?: Floor) => void;
}>('WFO_RESERVATION/REQUEST_FLOOR_DETAILS');

/** Reserves and confirms a day in one step, for users who start the assessment without a reservation. */
export const requestToAddAndConfirmReservation = createAction<{
  floorId: string;
  date: string;
  /** Whether an existing reservation is moved. */
  hasChanged: boolean;
  callback: () => void;
}>('WFO_RESERVATION/REQUEST_TO_ADD_AND_CONFIRM_RESERVATION');

/** Reports that the phone has detected a beacon. The callback gets no reply if that fails. */
export const requestReservationBeacon = createAction<
  BeaconCheckIn & { callback: (reply?: Envelope<SeenAt>) => void }
>('REQUEST_RESERVATION_BEACON');
