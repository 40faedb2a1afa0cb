/*
 * Connects the reservation actions to the backend. Loaders fetch the lists and records that
 * screens show, senders make changes and may define how to repeat one whose answer was lost, and
 * workers run the remaining single calls. Adding or removing days runs the month's loader within
 * the same saga, so the calendar has caught up by the time the change is finished. Outcomes that a
 * caller waits for go to the callbacks in the payload.
 */
import { call, put } from 'typed-redux-saga';

import type { Envelope, Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { orNone, request } from '@/core/backend/request';
import { look, sender } from '@/core/backend/sender';
import { alertIfAwaited, answer, quietly, worker } from '@/core/backend/worker';
import { reloadShown } from '@/core/loading/data-version';
import { loader } from '@/core/loading/loader';
import { navigateToHealthDashboard } from '@/core/navigation/destinations';
import { setToaster } from '@/core/overlay-actions';
import { translate } from '@/i18n';

import * as actions from './actions';
import * as api from './api';
import { daysOfMonth } from './office-calendar';
import type { Reservation, ReservationGroup, ReservationStatus } from './types';

/** Somebody else may have decided or removed the day. Without a reload it would stay and fail each time. */
function* tellAndReload(failure: Failure) {
  yield* handleErrors(failure);
  reloadShown();
}

/** Days that wait for the leader's approval count, too. */
const isValid = (status: ReservationStatus) => status === 'APPROVED' || status === 'NEEDAPPROVAL';

/**
 * Turns the groups by date into one flat list, in the order of the reply. A reply without data or
 * a group without reservations adds nothing; the defaults stand in for undefined, not for null.
 */
const reservationsIn = ({ data = [] }: Envelope<ReservationGroup[]>) =>
  data.flatMap(({ reservations = [] }) => reservations);

const requestOfficesSaga = loader(actions.requestOffices, {
  run: () => request(api.requestOfficesAPI),
});

const requestFloorsSaga = loader(actions.requestFloors, {
  run: ({ buildingId, selectedDate }) =>
    request(api.requestFloorsAPI, { buildingId, floorStatus: true, selectedDate }),
});

const requestUserDefaultDataForReservationSaga = loader(actions.requestUserDefaultData, {
  run: () => request(api.requestUserDefaultDataForReservationAPI),
});

const requestReservationConfigSaga = loader(actions.requestReservationConfig, {
  run: () => request(api.requestReservationConfigAPI),
  failed: quietly,
});

const requestWhitelistDataSaga = loader(actions.requestWhitelistData, {
  // With a callback somebody is waiting for the answer; without one the request runs unnoticed.
  busy: ({ callback }) => !!callback,
  run: () => orNone(request(api.requestWhitelistDataAPI), {}),
  failed: alertIfAwaited,
});

const requestToCheckLimitSaga = loader(actions.requestToCheckLimit, {
  // The user waits for it before a reservation. The card has its own loading look.
  busy: ({ callback }) => !!callback,
  run: ({ selectedDate }) => request(api.requestToCheckLimitAPI, { selectedDate }),
  failed: alertIfAwaited,
});

const requestToCheckOfficeAvailabilitySaga = loader(actions.checkOfficeAvailability, {
  *run({ buildingId, reservationDates }) {
    const query = { buildingId, reservationDates };
    const { data } = yield* request(api.requestToCheckOfficeAvailabilityAPI, query);
    // Reduces the reply to a yes or no. Missing data or any value other than true gives false.
    return { data: data?.exceededQuota === true };
  },
});

const requestToGetOfficesCapacitySaga = loader(actions.getOfficesCapacities, {
  *run({ buildingId, month }) {
    // Uses the same request as the check above, but for a whole month: for 2026-02-01 it sends 28
    // dates joined by commas, up to 2026-02-28.
    const query = { buildingId, reservationDates: daysOfMonth(month).join(',') };
    const reply = yield* request(api.requestToCheckOfficeAvailabilityAPI, query);
    // The list of days sits one level deeper, in the `data` of the reply's own data. It is lifted
    // up here, and a missing one becomes an empty list.
    return { ...reply, data: reply.data?.data ?? [] };
  },
});

const requestWFOReservationsSaga = loader(actions.requestWFOReservations, {
  run: ({ confirmed, startDate, endDate }) =>
    request(api.requestWFOReservationsAPI, { confirmed, startDate, endDate }),
});

const getWFOReservationStatusSaga = loader(actions.getWFOReservationStatus, {
  busy: ({ callback }) => !!callback,
  *run({ date }) {
    // Start and end are the same day, so the query covers that day alone.
    const query = { confirmed: true, startDate: date, endDate: date };
    const reply = yield* orNone(request(api.requestWFOReservationsAPI, query), []);
    // Rejected reservations are dropped, so a day with nothing else comes back as an empty list
    // and counts as not reserved.
    return { data: reservationsIn(reply).filter(({ status }) => isValid(status)) };
  },
});

const requestMonthReservationsSaga = loader(actions.requestMonthReservations, {
  *run({ month }) {
    const days = daysOfMonth(month);
    // `daysOfMonth` counts upwards, so its ends bound the month: for 2026-04-01 they are
    // 2026-04-01 and 2026-04-30. The query does not narrow by `confirmed`, as the calendar also
    // marks drafts.
    const query = { startDate: days[0], endDate: days.at(-1) };
    return { data: reservationsIn(yield* request(api.requestWFOReservationsAPI, query)) };
  },
});

const requestLeaderReservationsListSaga = loader(actions.requestLeaderRequestsList, {
  isPaged: true,
  *run({ status, order, pageNo }) {
    const query = { status, order, pageNo, confirmed: true };
    const page = yield* request(api.requestLeaderReservationsListAPI, query);
    // The other fields of the page are kept and only its groups are replaced by flat rows.
    return { ...page, data: reservationsIn(page) };
  },
});

type Wanted = ReturnType<typeof actions.requestAddToReservation>['payload'];

/**
 * Needs at least one date. If `isMultiple` is false, the first date is sent and any others are
 * ignored. A refused request throws before the month is reloaded, so the failure handler takes
 * over directly.
 */
function* reserve({ floorId, dates, isMultiple, month }: Omit<Wanted, 'callback'>) {
  const reply = isMultiple
    ? yield* request(api.requestAddMultipleReservationsAPI, { floorId, reservationDates: dates })
    : yield* request(api.requestAddReservationAPI, { floorId, date: dates[0] });
  // The loader stays until the month has reloaded. Otherwise it would seem that nothing has changed.
  yield* requestMonthReservationsSaga({ month });
  // The caller gets the answer to the reservation, not that of the reload.
  return reply;
}

const requestAddToReservationSaga = sender(actions.requestAddToReservation, {
  send: reserve,
  // The days may have been reserved although the answer was lost. Only the missing ones are sent again.
  *resend({ dates, ...wanted }) {
    // Sorting works in place, so it is done on a copy to leave the action's payload untouched.
    // Dates as YYYY-MM-DD sort by text in time order, which makes the first and last the bounds of
    // the period.
    const days = [...dates].sort();
    const period = { startDate: days[0], endDate: days.at(-1) };
    const data = yield* look(request(api.requestWFOReservationsAPI, period));
    // A day held on another floor, or one that was rejected, is no proof that the lost request
    // went through.
    const own = reservationsIn({ data }).filter(
      ({ floorId, status }) => floorId === wanted.floorId && isValid(status),
    );
    // If the 10th, 11th and 12th were wanted and the 11th is found, the 10th and 12th are sent
    // again. `isMultiple` keeps its value, so even a single missing day goes through the request
    // for several days.
    const missing = days.filter((date) => !own.some((each) => each.date === date));
    if (missing.length > 0) return yield* reserve({ ...wanted, dates: missing });
    // Nothing needs sending, but `reserve` did not run, so the month is reloaded here to show the
    // days that were found.
    yield* requestMonthReservationsSaga({ month: wanted.month });
    return {};
  },
  // The counterpart of 'full' below: the two words let the caller tell success from a lack of
  // places.
  tells: () => 'added',
  *failed(failure, { callback }) {
    // Every error code here means that no place is left.
    if (failure.reply?.status === 400 && failure.errorCode) yield* answer(callback, 'full');
    else yield* handleErrors(failure);
  },
});

const removeReservationSaga = sender(actions.removeReservation, {
  // Keyed by reservation, so removing one day is kept apart from removing another.
  once: ({ reservationId }) => reservationId,
  *send({ reservationId, month }) {
    yield* request(api.removeWFOReservationAPI, reservationId);
    yield* requestMonthReservationsSaga({ month });
  },
  *failed(failure, { onError }) {
    // This one code is left to the caller, who gets `onError` without a message from here. Other
    // failures are told to the user and followed by a reload.
    if (failure.errorCode === 25002) yield* answer(onError);
    else yield* tellAndReload(failure);
  },
});

const resetReservationsSaga = worker(actions.requestToReset, {
  once: true,
  busy: true,
  *run({ ids, month }) {
    yield* request(api.resetReservationsAPI, ids);
    // The month is optional: without it the days are reset and no calendar is reloaded.
    if (month) yield* requestMonthReservationsSaga({ month });
  },
});

/** Returns the days that were confirmed too late. */
function* confirm({ ids }: { ids: string[] }) {
  // With no ids there is nothing to confirm, so no request goes out and no day counts as late.
  if (ids.length === 0) return [];
  const { data } = yield* request(api.confirmReservationsAPI, ids);
  // A reply without a list means that all days were confirmed in time.
  return Array.isArray(data) ? data.filter(({ status }) => status === 'TIMEOUT') : [];
}

/**
 * Approved days and days for the leader are confirmed in the same way and differ in their action
 * alone. The caller is told the late days, an empty list meaning that all went well.
 */
const confirming = { send: confirm, tells: (timedOut: Reservation[]) => timedOut };
const requestToConfirmApprovedSaga = sender(actions.requestToConfirmApproved, confirming);
const requestToConfirmNeedApprovalSaga = sender(actions.requestToConfirmNeedApproval, confirming);

const requestChangeReservationStatusSaga = sender(actions.requestChangeReservationStatus, {
  once: ({ reservationId }) => reservationId,
  send: ({ reservationId, decision }) =>
    request(api.requestChangeReservationStatusAPI, reservationId, decision),
  failed: tellAndReload,
});

const requestFloorDetailsSaga = worker(actions.requestFloorDetails, {
  once: true,
  busy: true,
  *run({ floorId, selectedDate, callback }) {
    const reply = yield* request(api.requestFloorDetailsAPI, floorId, { selectedDate });
    // The details go straight to the caller.
    yield* answer(callback, reply.data);
  },
});

const requestToAddAndConfirmReservationSaga = worker(actions.requestToAddAndConfirmReservation, {
  once: true,
  busy: true,
  *run({ floorId, date, hasChanged, callback }) {
    // Moving to another floor uses the same request as a new reservation. If it throws, neither
    // the success message nor the callback below is reached.
    yield* request(api.requestToAddReservationWhitelistUserAPI, { floorId, date });
    const news = hasChanged ? 'success_update' : 'success_new';
    const title = translate(`self_assessment.wfo_reservation.reservation.${news}`);
    yield* put(setToaster({ title, type: 'SUCCESS' }));
    yield* answer(callback);
  },
  // The callback is not answered here, so the assessment does not open. The user sees the message
  // and is taken to the dashboard before the error itself is handled.
  *failed(failure, { hasChanged }) {
    const news = hasChanged ? 'failed_update' : 'failed_new';
    const title = translate(`self_assessment.wfo_reservation.reservation.${news}`);
    yield* put(setToaster({ title, type: 'FAIL' }));
    navigateToHealthDashboard();
    yield* handleErrors(failure);
  },
});

const requestReservationBeaconSaga = worker(actions.requestReservationBeacon, {
  once: true,
  repeatable: true,
  *run({ deviceId, major, minor, status, callback }) {
    const seen = { deviceId, major, minor, status };
    const reply = yield* request(api.requestReservationsBeaconAPI, seen);
    yield* answer(callback, reply);
  },
  *failed(failure, { callback }) {
    yield* call(quietly, failure);
    // The caller is answered after a failure too, but without a reply, so it can go on and tell
    // the two cases apart.
    yield* answer(callback);
  },
});

/**
 * The month's loader belongs here although other sagas call it directly, because screens can also
 * ask for it by its action.
 */
export const officeReservationSagas = [
  requestOfficesSaga,
  requestFloorsSaga,
  requestUserDefaultDataForReservationSaga,
  requestReservationConfigSaga,
  requestWhitelistDataSaga,
  requestToCheckLimitSaga,
  requestToCheckOfficeAvailabilitySaga,
  requestToGetOfficesCapacitySaga,
  requestWFOReservationsSaga,
  getWFOReservationStatusSaga,
  requestMonthReservationsSaga,
  requestLeaderReservationsListSaga,
  requestAddToReservationSaga,
  removeReservationSaga,
  resetReservationsSaga,
  requestToConfirmApprovedSaga,
  requestToConfirmNeedApprovalSaga,
  requestChangeReservationStatusSaga,
  requestFloorDetailsSaga,
  requestToAddAndConfirmReservationSaga,
  requestReservationBeaconSaga,
];
