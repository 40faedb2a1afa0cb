/*
 * Reserves, confirms and cancels seats in the shuttle car. A seat is stored under the same
 * employee and day key as the assessment for that day, which is how confirming a seat can complete
 * the assessment. Refused reservations return an error envelope with a code of their own, and
 * store nothing.
 */
import { now } from '../../app/core/clock';
import type { AssessmentDay, ShuttleWish } from '../../app/features/self-assessment/types';
import { envelope, refuse, type Backend, type Call } from '../backend';
import { assessments, dateOf, keyOf, seats } from '../records/office-access';

const routes = [
  { ID: 'south', name: 'Depok - Lenteng Agung', departTime: '06:15:00', returnTime: '17:30:00' },
  { ID: 'west', name: 'Tangerang - Kebon Jeruk', departTime: '06:00:00', returnTime: '17:30:00' },
  { ID: 'east', name: 'Bekasi - Kalimalang', departTime: '05:45:00', returnTime: '17:45:00' },
];
/**
 * Reservations on this route are always refused as full, whatever seats are stored.
 */
const FULL = 'east';

/** Seats for a day are ordered and cancelled until this hour of the day before. */
const TIME_LIMIT = '16:00';
/**
 * Price of one direction; a seat both ways costs 2 * 15000 = 30000.
 */
const FEE = 15000;

/** Some refusals carry more than their code. */
const refused = (errorCode: number, data?: object) => envelope(data, { status: 400, errorCode });

export default (): Backend => ({
  'GET /ert/route': () => envelope(routes.map(({ ID, name }) => ({ ID, name }))),

  'POST /ert/transreserve': ({
    employee,
    body,
  }: Call<ShuttleWish & { reserveDate: AssessmentDay }>) => {
    const { routeID, pickUp, dropOff, reserveDate } = body;
    const key = keyOf(employee, dateOf(reserveDate));
    const route = routes.find(({ ID }) => ID === routeID);
    // Times in HH:mm compare correctly as text. The limit itself is too late: 15:59 still passes
    // for tomorrow, 16:00 does not.
    const isTooLate = reserveDate === 'today' || now().format('HH:mm') >= TIME_LIMIT;
    // The order of the checks decides which code is returned when several apply: a late request
    // without a direction gets 20001, not 20004.
    if (!route || !(pickUp || dropOff)) return refused(20001);
    if (isTooLate) return refused(20004, { timeLimitEnd: TIME_LIMIT });
    if (seats().has(key)) return refused(20005);
    if (routeID === FULL) return refused(20006);
    // A direction that was not chosen has an empty time and cannot be cancelled.
    const seat = {
      ID: `seat-${key}`,
      reserveDate: `${dateOf(reserveDate)} 00:00:00`,
      departTime: pickUp ? route.departTime : '',
      returnTime: dropOff ? route.returnTime : '',
      routeName: route.name,
      pickUp,
      dropOff,
      pickupCancelable: pickUp,
      dropOffCancelable: dropOff,
      totalFee: pickUp && dropOff ? 2 * FEE : FEE,
    };
    seats().set(key, seat);
    return envelope(seat);
  },

  'POST /ert/transreserve/:id/confirm': (call) => {
    // Seat and assessment share the key. Without an assessment for that day, confirming changes
    // nothing and still succeeds.
    const assessment = assessments().get(seatNamed(call).key);
    if (assessment) assessment.responseStatus = 'COMPLETE';
    return envelope();
  },

  'POST /ert/transreserve/:id/cancel': (call) => {
    // Frees the day for a new reservation; the status of the assessment is not touched.
    seats().delete(seatNamed(call).key);
    return envelope();
  },
});

const seatNamed = ({ employee, params }: Call) => {
  // Searches by the seat's id and gets the map key along with it. The empty array leaves both
  // undefined when nothing matches.
  const [key, seat] = [...seats()].find(([, { ID }]) => ID === params.id) ?? [];
  // The key must begin with the caller's id. The hyphen is part of the test, so that an id which
  // merely begins like another one does not match.
  if (!key?.startsWith(`${employee.id}-`) || !seat) refuse(400, 'There is no such seat.');
  return { key, seat };
};
