import { now } from '../../app/core/clock';
import { envelope, Refusal, type Backend, type Call } from '../backend';
import { teamOf, type Employee } from '../employees';
import { buildings, floors } from '../meeting-rooms';
import { officeAccess } from '../office-access';
import {
  FEWEST_IN_A_MONTH,
  floorOf,
  isByBuilding,
  MOST_IN_A_WEEK,
  officeDays,
  usualFloorOf,
  WHITELISTED,
  type OfficeDay,
} from '../office-days';
import { paged } from '../seeds';

const today = () => now().format('YYYY-MM-DD');
const byDate = (a: OfficeDay, b: OfficeDay) => a.date.localeCompare(b.date);

/** As the backend tells it. */
function show({ employee, floorId, ...officeDay }: OfficeDay) {
  const { floorName, buildingId, buildingName } = floorOf(floorId);
  const { id: userId, name } = employee;
  return { ...officeDay, floorId, floorName, buildingId, buildingName, userId, name };
}

const grouped = (days: OfficeDay[], groupOf: (date: string) => string) =>
  [...new Set(days.map(({ date }) => groupOf(date)))].map((groupDate) => ({
    groupDate,
    reservations: days.filter(({ date }) => groupOf(date) === groupDate).map(show),
  }));

export default (): Backend => {
  const days = officeDays();

  const own = (employee: Employee, ids: string[]) =>
    days.ofEmployee(employee).filter(({ id }) => ids.includes(id));

  const team = ({ id }: Employee) =>
    days.all().filter(({ employee, confirmed }) => employee.leader === id && confirmed);

  function decide({ employee, params }: Call, status: 'APPROVED' | 'REJECTED') {
    const asked = team(employee).find(({ id }) => id === params.id);
    if (asked?.status !== 'NEEDAPPROVAL') throw new Refusal(400);
    days.decide(asked, status);
    return envelope();
  }

  const membersOn = (leader: string, date: string) =>
    teamOf(leader).filter((member) => days.dayOf(member, date));

  return {
    'GET /ert/building': () => envelope(buildings.map(({ id, name }) => ({ id, name }))),

    /** Meeting rooms and coaching sessions choose among them too. */
    'GET /ert/floor': ({ query: { buildingId, selectedDate } }) =>
      envelope(
        floors
          .filter((floor) => floor.buildingId === buildingId)
          .map(({ id, floorName, floorNumber }) => ({
            id,
            floorName,
            floorNumber,
            ...days.placesOn(id, selectedDate),
          })),
      ),

    'GET /ert/floor/:id': ({ params: { id }, query }) =>
      envelope({
        id,
        floorName: floorOf(id).floorName,
        ...days.placesOn(id, query.selectedDate),
      }),

    'GET /user/myFloor': ({ employee }) => {
      const { id, floorName, buildingId } = usualFloorOf(employee);
      const { buildingName } = floorOf(id);
      return envelope({ floorId: id, floorName, buildingId, buildingName });
    },

    'GET /ert/wforeservation': ({ employee, query: { startDate, endDate, confirmed } }) => {
      const found = days
        .ofEmployee(employee)
        .filter(({ date }) => (!startDate || date >= startDate) && (!endDate || date <= endDate))
        .filter((each) => !confirmed || String(each.confirmed) === confirmed)
        .sort(byDate);
      const months = grouped(found, (date) => `${date.slice(0, 7)}-01`);
      // The latest month first, since those before are only looked up.
      return envelope(months.reverse());
    },

    'POST /ert/wforeservation': ({ employee, body }: Call<{ floorId: string; date: string }>) => {
      days.add(employee, body.date, body.floorId);
      return envelope();
    },

    'POST /ert/wforeservation/multiple': ({
      employee,
      body: { floorId, reservationDates },
    }: Call<{ floorId: string; reservationDates: string[] }>) => {
      const { buildingId } = floorOf(floorId);
      const free = reservationDates.filter((date) => !days.isBuildingFull(buildingId, date));
      if (free.length === 0) throw new Refusal(400, 25001, 'The building is full.');
      free.forEach((date) => days.add(employee, date, floorId));
      return envelope();
    },

    'DELETE /ert/wforeservation/:id': ({ employee, params }) => {
      const [gone] = own(employee, [params.id]);
      if (!gone) throw new Refusal(400);
      if (officeAccess().hasCode(employee, gone.date))
        throw new Refusal(400, 25002, 'Cancel the QR code first.');
      days.remove([gone]);
      return envelope();
    },

    'POST /ert/wforeservation/cancel': ({ employee, body }: Call<string[]>) => {
      days.remove(own(employee, body).filter(({ confirmed }) => !confirmed));
      return envelope();
    },

    'POST /ert/wforeservation/confirm': ({ employee, body }: Call<string[]>) => {
      const picked = own(employee, body).filter(({ confirmed }) => !confirmed);
      picked.forEach(days.confirm);
      return envelope(picked.map(show));
    },

    'GET /ert/wforeservation/myapproval': ({ employee, query }) => {
      const found = team(employee)
        .filter(({ status, approvedDatetime }) =>
          query.status === 'NEEDAPPROVAL' ? status === query.status : approvedDatetime,
        )
        .sort(byDate);
      if (query.order === 'RESERVATEDDESC') found.reverse();
      return paged(
        grouped(found, (date) => date),
        query,
        5,
      );
    },
    'POST /ert/wforeservation/:id/approve': (call) => decide(call, 'APPROVED'),
    'POST /ert/wforeservation/:id/reject': (call) => decide(call, 'REJECTED'),

    'GET /ert/wforeswhitelist/check': ({ employee: { id } }) =>
      envelope({ optionalReservation: WHITELISTED.includes(id) }),

    'GET /ert/wforeswhitelist/book-validation-capacity': ({ employee }) =>
      envelope({ buildingTotalCapacity: isByBuilding(employee) }),

    /** The day is moved to that floor, or reserved and confirmed at once. */
    'POST /ert/wforeservation/whitelistuser': ({
      employee,
      body: { date, floorId },
    }: Call<{ floorId: string; date: string }>) => {
      const before = days.held(employee, date);
      const sure = { floorId: floorOf(floorId).id, status: 'APPROVED', confirmed: true } as const;
      if (before) Object.assign(before, sure);
      else days.add(employee, date, floorId, true);
      return envelope();
    },

    'GET /ert/wforeservation/check-limit': ({ employee, query }) =>
      envelope({
        weeklyLimitExceed: days.countOfWeek(employee, query.selectedDate) >= MOST_IN_A_WEEK,
        weeklyReservationLimit: MOST_IN_A_WEEK,
        monthlyReservationLimit: FEWEST_IN_A_MONTH,
      }),

    'GET /ert/wforeservation/available-building': ({ query }) => {
      const data = query.reservationDates.split(',').map((date) => ({
        date,
        overCapacity: days.isBuildingFull(query.buildingId, date),
      }));
      return envelope({ exceededQuota: data.some(({ overCapacity }) => overCapacity), data });
    },

    'GET /ert/wforeservation/countsubordinate': ({ employee: { id } }) =>
      envelope({ memberReserved: membersOn(id, today()).length }),

    'GET /ert/wforeservation/mysubordinate': ({ employee, query }) => {
      const name = query.employeeName?.toLowerCase() ?? '';
      const members = membersOn(employee.id, query.reservationDate ?? today());
      return paged(
        members
          .filter((member) => member.name.toLowerCase().includes(name))
          .map(({ name, title, partnerName, department }) => ({
            name,
            position: title ?? partnerName,
            department,
          })),
        query,
        5,
      );
    },
  };
};
