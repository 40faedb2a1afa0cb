import type { AssessmentDay, ShuttleWish } from '../../app/features/self-assessment/types';
import { now } from '../../app/core/clock';
import { envelope, Refusal, type Backend, type Call } from '../backend';
import { dateOf, officeAccess } from '../office-access';

const routes = [
  { ID: 'south', name: 'Depok - Lenteng Agung', departTime: '06:15:00', returnTime: '17:30:00' },
  { ID: 'west', name: 'Tangerang - Kebon Jeruk', departTime: '06:00:00', returnTime: '17:30:00' },
  { ID: 'east', name: 'Bekasi - Kalimalang', departTime: '05:45:00', returnTime: '17:45:00' },
];
const FULL = 'east';

/** Seats for a day are ordered and cancelled until this hour of the day before. */
const TIME_LIMIT = '16:00';
const FEE = 15000;

const refuse = (errorCode: number, data?: object) => envelope(data, { status: 400, errorCode });

export default (): Backend => {
  const access = officeAccess();

  const seatNamed = ({ employee, params }: Call) => {
    const [key, seat] = [...access.seats].find(([, { ID }]) => ID === params.id) ?? [];
    if (!key?.startsWith(`${employee.id}-`) || !seat)
      throw new Refusal(400, undefined, 'There is no such seat.');
    return { key, seat };
  };

  return {
    'GET /ert/route': () => envelope(routes.map(({ ID, name }) => ({ ID, name }))),

    'POST /ert/transreserve': ({
      employee,
      body,
    }: Call<ShuttleWish & { reserveDate: AssessmentDay }>) => {
      const { routeID, pickUp, dropOff, reserveDate } = body;
      const key = access.keyOf(employee, dateOf(reserveDate));
      const route = routes.find(({ ID }) => ID === routeID);
      const isTooLate = reserveDate === 'today' || now().format('HH:mm') >= TIME_LIMIT;
      if (!route || !(pickUp || dropOff)) return refuse(20001);
      if (isTooLate) return refuse(20004, { timeLimitEnd: TIME_LIMIT });
      if (access.seats.has(key)) return refuse(20005);
      if (routeID === FULL) return refuse(20006);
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
      access.seats.set(key, seat);
      return envelope(seat);
    },

    'POST /ert/transreserve/:id/confirm': (call) => {
      const assessment = access.assessments.get(seatNamed(call).key);
      if (assessment) assessment.responseStatus = 'COMPLETE';
      return envelope();
    },

    'POST /ert/transreserve/:id/cancel': (call) => {
      access.seats.delete(seatNamed(call).key);
      return envelope();
    },
  };
};
