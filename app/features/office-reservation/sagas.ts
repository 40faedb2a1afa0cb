import { put } from 'typed-redux-saga';

import type { Envelope, Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { orNone, request } from '@/core/backend/request';
import { look, sender } from '@/core/backend/sender';
import { answer, quietly, worker } from '@/core/backend/worker';
import { reloadShown } from '@/core/loading/data-version';
import { loader } from '@/core/loading/loader';
import { navigateToHealthDashboard } from '@/core/navigation/destinations';
import { setToaster } from '@/core/overlay-actions';
import { translate } from '@/i18n';

import * as actions from './actions';
import * as api from './api';
import { daysOfMonth } from './office-calendar';
import type { ReservationGroup, ReservationStatus } from './types';

/** Tells whoever waits for the reply. A card or a field shows by itself that it failed. */
function tellWhoeverWaits(failure: Failure, { callback }: { callback?: unknown }) {
  return (callback ? handleErrors : quietly)(failure);
}

/** The day may have been decided or taken back elsewhere: whoever sees it still would try in vain for ever. */
function* tellAndReload(failure: Failure) {
  yield* handleErrors(failure);
  reloadShown();
}

/** One that waits for the leader counts, too. */
const isValid = (status: ReservationStatus) => status === 'APPROVED' || status === 'NEEDAPPROVAL';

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
  busy: ({ callback }) => !!callback,
  run: () => orNone(request(api.requestWhitelistDataAPI), {}),
  failed: tellWhoeverWaits,
});

const requestToCheckLimitSaga = loader(actions.requestToCheckLimit, {
  // Whoever wants to reserve waits for the reply; the card of the list shows by itself that it loads.
  busy: ({ callback }) => !!callback,
  run: ({ selectedDate }) => request(api.requestToCheckLimitAPI, { selectedDate }),
  failed: tellWhoeverWaits,
});

const requestToCheckOfficeAvailabilitySaga = loader(actions.checkOfficeAvailability, {
  *run({ buildingId, reservationDates }) {
    const query = { buildingId, reservationDates };
    const { data } = yield* request(api.requestToCheckOfficeAvailabilityAPI, query);
    return { data: data?.exceededQuota === true };
  },
});

const requestToGetOfficesCapacitySaga = loader(actions.getOfficesCapacities, {
  *run({ buildingId, month }) {
    const query = { buildingId, reservationDates: daysOfMonth(month).join(',') };
    const reply = yield* request(api.requestToCheckOfficeAvailabilityAPI, query);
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
    const query = { confirmed: true, startDate: date, endDate: date };
    const reply = yield* orNone(request(api.requestWFOReservationsAPI, query), []);
    return { data: reservationsIn(reply).filter(({ status }) => isValid(status)) };
  },
});

const requestMonthReservationsSaga = loader(actions.requestMonthReservations, {
  *run({ month }) {
    const days = daysOfMonth(month);
    const query = { startDate: days[0], endDate: days.at(-1) };
    return { data: reservationsIn(yield* request(api.requestWFOReservationsAPI, query)) };
  },
});

const requestLeaderReservationsListSaga = loader(actions.requestLeaderRequestsList, {
  isPaged: true,
  *run({ status, order, pageNo }) {
    const query = { status, order, pageNo, confirmed: true };
    const page = yield* request(api.requestLeaderReservationsListAPI, query);
    return { ...page, data: reservationsIn(page) };
  },
});

type Wanted = ReturnType<typeof actions.requestAddToReservation>['payload'];

function* reserve({ floorId, dates, isMultiple, month }: Omit<Wanted, 'callback'>) {
  const reply = isMultiple
    ? yield* request(api.requestAddMultipleReservationsAPI, { floorId, reservationDates: dates })
    : yield* request(api.requestAddReservationAPI, { floorId, date: dates[0] });
  // The screen stays covered until the month shows the change: else it seems that nothing was changed.
  yield* requestMonthReservationsSaga({ month });
  return reply;
}

const requestAddToReservationSaga = sender(actions.requestAddToReservation, {
  send: reserve,
  // After a lost answer the floor may be full by the user's own day.
  *resend({ dates, ...wanted }) {
    const days = [...dates].sort();
    const period = { startDate: days[0], endDate: days.at(-1) };
    const data = yield* look(request(api.requestWFOReservationsAPI, period));
    const own = reservationsIn({ data }).filter(
      ({ floorId, status }) => floorId === wanted.floorId && isValid(status),
    );
    const missing = days.filter((date) => !own.some((each) => each.date === date));
    if (missing.length > 0) return yield* reserve({ ...wanted, dates: missing });
    yield* requestMonthReservationsSaga({ month: wanted.month });
    return {};
  },
  tells: () => 'added',
  *failed(failure, { callback }) {
    // Any code says that no place is left.
    if (failure.reply?.status === 400 && failure.errorCode) yield* answer(callback, 'full');
    else yield* handleErrors(failure);
  },
});

const removeReservationSaga = sender(actions.removeReservation, {
  once: ({ reservationId }) => reservationId,
  *send({ reservationId, month }) {
    yield* request(api.removeWFOReservationAPI, reservationId);
    yield* requestMonthReservationsSaga({ month });
  },
  *failed(failure, { onError }) {
    if (failure.errorCode === 25002) yield* answer(onError);
    else yield* tellAndReload(failure);
  },
});

const resetReservationsSaga = worker(actions.requestToReset, {
  once: true,
  busy: true,
  *run({ ids, month }) {
    yield* request(api.resetReservationsAPI, ids);
    if (month) yield* requestMonthReservationsSaga({ month });
  },
});

const confirming = (action: typeof actions.requestToConfirmApproved) =>
  worker(action, {
    once: true,
    busy: true,
    *run({ ids, callback }) {
      const reply = ids.length > 0 ? yield* request(api.confirmReservationsAPI, ids) : {};
      // Without a list all have been confirmed in time.
      const days = Array.isArray(reply.data) ? reply.data : [];
      const timedOut = days.filter(({ status }) => status === 'TIMEOUT');
      yield* answer(callback, timedOut);
    },
  });

const requestToConfirmApprovedSaga = confirming(actions.requestToConfirmApproved);
const requestToConfirmNeedApprovalSaga = confirming(actions.requestToConfirmNeedApproval);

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
    yield* answer(callback, reply.data);
  },
});

const requestToAddAndConfirmReservationSaga = worker(actions.requestToAddAndConfirmReservation, {
  once: true,
  busy: true,
  *run({ floorId, date, hasChanged, callback }) {
    yield* request(api.requestToAddReservationWhitelistUserAPI, { floorId, date });
    const news = hasChanged ? 'success_update' : 'success_new';
    const title = translate(`self_assessment.wfo_reservation.reservation.${news}`);
    yield* put(setToaster({ title, type: 'SUCCESS' }));
    yield* answer(callback);
  },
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
  failed: quietly,
});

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
