/*
 * Serves office reservations: floors and their places, the employee's own days, the limits, and
 * the leader's view of the team. The rules and records of days live in `office-days`, and the
 * routes here pick days, pass them on and shape the answer. A route reaches only days of the
 * caller or of the caller's team, through `daysWith` or `daysOfTeam`. Lists of days are sorted
 * before `grouped`, which keeps the order it is given.
 */
import { envelope, paged, refuse, type Backend, type Call } from '../backend';
import { hasCode } from '../records/office-access';
import {
  addDay,
  confirmDay,
  countOfWeek,
  daysOf,
  daysOfTeam,
  decideDay,
  FEWEST_IN_A_MONTH,
  floorOf,
  heldDay,
  isBuildingFull,
  isByBuilding,
  MOST_IN_A_WEEK,
  placesOn,
  removeDays,
  sureDay,
  today,
} from '../records/office-days';
import { buildingNames, floors } from '../seeds/buildings';
import { teamOf, type Employee } from '../seeds/employees';
import { usualFloorOf, WHITELISTED, type OfficeDay } from '../seeds/office-days';

interface Place {
  floorId: string;
  date: string;
}

export default (): Backend => ({ ...places, ...ownDays, ...rules, ...team });

const places: Backend = {
  'GET /ert/building': () => envelope(buildingNames),

  /** Meeting rooms and coaching sessions ask for the floors, too. */
  'GET /ert/floor': ({ query: { buildingId, selectedDate } }) =>
    envelope(
      floors
        .filter((floor) => floor.buildingId === buildingId)
        .map(({ id, floorName, floorNumber }) => ({
          ...{ id, floorName, floorNumber },
          ...placesOn(id, selectedDate),
        })),
    ),

  'GET /ert/floor/:id': ({ params: { id }, query }) => {
    const { floorName } = floorOf(id);
    return envelope({ id, floorName, ...placesOn(id, query.selectedDate) });
  },

  'GET /user/myFloor': ({ employee }) => {
    const { id: floorId, floorName, buildingId, buildingName } = usualFloorOf(employee);
    return envelope({ floorId, floorName, buildingId, buildingName });
  },

  'GET /ert/wforeservation/available-building': ({ query }) => {
    // The dates come as one text with commas. Each gets its own answer, and a single full day is
    // enough to set `exceededQuota`.
    const data = query.reservationDates.split(',').map((date) => ({
      date,
      overCapacity: isBuildingFull(query.buildingId, date),
    }));
    return envelope({ exceededQuota: data.some(({ overCapacity }) => overCapacity), data });
  },
};

const ownDays: Backend = {
  'GET /ert/wforeservation': ({ employee, query: { startDate, endDate, confirmed } }) => {
    // Both bounds are inclusive, and a missing one leaves that side open. `filter` makes new
    // arrays, so the sort does not reorder the records.
    const found = daysOf(employee)
      .filter(({ date }) => (!startDate || date >= startDate) && (!endDate || date <= endDate))
      .filter((each) => !confirmed || String(each.confirmed) === confirmed)
      .sort(byDate);
    // Groups by month under its first day: '2030-05-17' falls under '2030-05-01'. Reversing
    // afterwards turns only the months around, and the days within each still run from early to
    // late.
    const months = grouped(found, (date) => `${date.slice(0, 7)}-01`);
    // The latest month comes first: earlier ones are rarely needed.
    return envelope(months.reverse());
  },

  'POST /ert/wforeservation': ({ employee, body }: Call<Place>) => {
    addDay(employee, body.date, body.floorId);
    return envelope();
  },

  'POST /ert/wforeservation/multiple': ({
    employee,
    body: { floorId, reservationDates },
  }: Call<{ floorId: string; reservationDates: string[] }>) => {
    const { buildingId } = floorOf(floorId);
    // Full days are left out without a word and the others are reserved. The request is refused
    // only if no day remains, which also covers an empty list.
    const free = reservationDates.filter((date) => !isBuildingFull(buildingId, date));
    if (free.length === 0) refuse(400, 25001, 'The building is full.');
    free.forEach((date) => addDay(employee, date, floorId));
    return envelope();
  },

  /** A reserved day is moved to that floor, any other is reserved and confirmed at once. */
  'POST /ert/wforeservation/whitelistuser': ({ employee, body }: Call<Place>) => {
    const { date, floorId } = body;
    const before = heldDay(employee, date);
    const sure = { floorId: floorOf(floorId).id, status: 'APPROVED', confirmed: true } as const;
    // The day already held is changed in place and so keeps its id, whatever its status was
    // before.
    if (before) Object.assign(before, sure);
    else addDay(employee, date, floorId, true);
    return envelope();
  },

  'DELETE /ert/wforeservation/:id': ({ employee, params }) => {
    // Another employee's id finds nothing in the caller's days and ends in the same refusal as an
    // unknown one.
    const [gone] = daysWith(employee, [params.id]);
    if (!gone) refuse(400);
    // A day with a QR code must stay until the code is cancelled, or the code would outlive its
    // reservation.
    if (hasCode(employee, gone.date)) refuse(400, 25002, 'Cancel the QR code first.');
    removeDays([gone]);
    return envelope();
  },

  'POST /ert/wforeservation/cancel': ({ employee, body }: Call<string[]>) => {
    // Confirmed days, and ids that are not the caller's, are skipped without an error.
    removeDays(daysWith(employee, body).filter(({ confirmed }) => !confirmed));
    return envelope();
  },

  'POST /ert/wforeservation/confirm': ({ employee, body }: Call<string[]>) => {
    // The days are picked before any is confirmed, so the list still holds them when the answer is
    // made. Days confirmed earlier are missing from the answer.
    const picked = daysWith(employee, body).filter(({ confirmed }) => !confirmed);
    picked.forEach(confirmDay);
    return envelope(picked.map(show));
  },
};

/**
 * The weekly limit counts as exceeded once it is reached, not only when passed, because the
 * question is whether one more day fits.
 */
const rules: Backend = {
  'GET /ert/wforeswhitelist/check': ({ employee: { id } }) =>
    envelope({ optionalReservation: WHITELISTED.includes(id) }),

  'GET /ert/wforeswhitelist/book-validation-capacity': ({ employee }) =>
    envelope({ buildingTotalCapacity: isByBuilding(employee) }),

  'GET /ert/wforeservation/check-limit': ({ employee, query }) =>
    envelope({
      weeklyLimitExceed: countOfWeek(employee, query.selectedDate) >= MOST_IN_A_WEEK,
      weeklyReservationLimit: MOST_IN_A_WEEK,
      monthlyReservationLimit: FEWEST_IN_A_MONTH,
    }),
};

const team: Backend = {
  'GET /ert/wforeservation/myapproval': ({ employee, query }) => {
    // 'NEEDAPPROVAL' gives the days still open. Any other status, or none, gives those that carry
    // an `approvedDatetime`.
    const found = daysOfTeam(employee)
      .filter(({ status, approvedDatetime }) =>
        query.status === 'NEEDAPPROVAL' ? status === query.status : approvedDatetime,
      )
      .sort(byDate);
    // Turned around before grouping, so both the groups and their pages follow the wanted order.
    if (query.order === 'RESERVATEDDESC') found.reverse();
    // A page holds five dates, each with all its reservations, and not five reservations.
    return paged(
      grouped(found, (date) => date),
      query,
      5,
    );
  },
  'POST /ert/wforeservation/:id/approve': (call) => decide(call, 'APPROVED'),
  'POST /ert/wforeservation/:id/reject': (call) => decide(call, 'REJECTED'),

  'GET /ert/wforeservation/countsubordinate': ({ employee: { id } }) =>
    envelope({ memberReserved: membersOn(id, today()).length }),

  'GET /ert/wforeservation/mysubordinate': ({ employee, query }) => {
    // Without a name the empty text matches every member, and without a date the list is for
    // today.
    const wanted = query.employeeName?.toLowerCase() ?? '';
    const members = membersOn(employee.id, query.reservationDate ?? today());
    return paged(
      members
        .filter(({ name }) => name.toLowerCase().includes(wanted))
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

/**
 * Keeps the members for whom `sureDay` finds a day on that date. The count and the list both use
 * this, so they agree for today.
 */
const membersOn = (leader: string, date: string) =>
  teamOf(leader).filter((member) => sureDay(member, date));

function decide({ employee, params }: Call, status: 'APPROVED' | 'REJECTED') {
  const asked = daysOfTeam(employee).find(({ id }) => id === params.id);
  // An unknown id and a day already decided are both refused, so a decision cannot be taken twice.
  if (asked?.status !== 'NEEDAPPROVAL') refuse(400);
  decideDay(asked, status);
  return envelope();
}

/**
 * Ids that match none of the employee's days are dropped, so callers must handle a result shorter
 * than `ids`, or empty.
 */
const daysWith = (employee: Employee, ids: string[]) =>
  daysOf(employee).filter(({ id }) => ids.includes(id));

/**
 * Dates written with year, month and day in that order sort correctly as text.
 */
const byDate = (a: OfficeDay, b: OfficeDay) => a.date.localeCompare(b.date);

/**
 * A Set keeps the order in which it meets its values, so the groups follow the days. Days on the
 * 3rd, 3rd and 5th, grouped by date, give two groups, with two reservations and one.
 */
const grouped = (days: OfficeDay[], groupOf: (date: string) => string) =>
  [...new Set(days.map(({ date }) => groupOf(date)))].map((groupDate) => ({
    groupDate,
    reservations: days.filter(({ date }) => groupOf(date) === groupDate).map(show),
  }));

/**
 * The employee object is taken out and only id and name are passed on, so the rest of the
 * colleague's data stays out of the answer.
 */
function show({ employee, floorId, ...officeDay }: OfficeDay) {
  const { floorName, buildingId, buildingName } = floorOf(floorId);
  const { id: userId, name } = employee;
  return { ...officeDay, floorId, floorName, buildingId, buildingName, userId, name };
}
