/*
 * Plays the outlet side and the visit side of a visit planner on top of one in-memory list of
 * visits. The outlet routes look places and outlets up and work out the first free date, while the
 * visit routes plan, move, cancel and fulfill visits by changing that same list. Visits are looked
 * up through the caller's own ones, but the date rules look at the visits of all employees. Dates
 * are handled as YYYY-MM-DD text, so plain string comparison is also date order.
 */
import dayjs from 'dayjs';

import { now } from '../../app/core/clock';
import { envelope, paged, refuse, type Backend, type Call } from '../backend';
import { surveyAnswers } from '../records/portal-answers';
import { outlets, seedVisits, type Outlet, type Visit } from '../seeds/outlets';
import { findPlace, provinces } from '../seeds/regions';
import { day } from '../seeds/values';

const DATE = 'YYYY-MM-DD';
/** Days between two visits to an outlet. */
const DAYS_OF_REST = 2;

export default (): Backend => {
  // Both route groups must receive this same array: a visit pushed by one has to move the next
  // free date that the other reports.
  const visits = seedVisits();
  return { ...outletRoutes(visits), ...visitRoutes(visits) };
};

const outletRoutes = (visits: Visit[]): Backend => ({
  'GET /cms/ro-locations': ({ query }) => {
    // Without loctype "regions", the list holds the parts of the place named by parentID; a place
    // that is not found gives an empty list.
    const parts = query.loctype === 'regions' ? provinces : findPlace(query.parentID)?.parts;
    return envelope((parts ?? []).map(({ id, name }) => ({ ID: id, name })));
  },

  'GET /cms/retail-outlet': ({ query }) => {
    const { regionID, cityID, districtID, subDistrictID } = query;
    // The order must match the order of places in an outlet (region, city, district,
    // sub-district), because the filter compares both by index. A level without an id in the query
    // is not checked.
    const wanted = [regionID, cityID, districtID, subDistrictID];
    const found = outlets.filter(
      ({ places, roName }) =>
        wanted.every((id, level) => !id || places[level].id === id) && holds(query.search, roName),
    );
    const { pageNo, data } = paged(found, query);
    const rows = data?.map(({ id, roName, ownerName, ownerNumber, address }) => {
      return { id, roName, ownerName, ownerNumber, address };
    });
    return envelope(rows, { pageNo });
  },

  'GET /cms/retail-outlet/:id': ({ params, query }) => {
    // Takes places and closedFor out of the reply: places goes out flattened into id and name
    // pairs, and closedFor only shows through nextAvailableDate.
    const { places, closedFor: _closedFor, ...outlet } = findOutlet(params.id);
    const [region, city, district, subDistrict] = places;
    return envelope({
      ...outlet,
      ...{ roRegionID: region.id, roRegionName: region.name },
      ...{ roCityID: city.id, roCityName: city.name },
      ...{ roDistrictID: district.id, roDistrictName: district.name },
      ...{ roSubDistrictID: subDistrict.id, roSubDistrictName: subDistrict.name },
      nextAvailableDate: nextAvailableDate(visits, findOutlet(params.id), query.scheduleID),
    });
  },

  'POST /cms/retail-outlet/:id/report': (call: Call<{ reportText?: string }>) => {
    // The id is matched against the caller's visits, so an unknown one is refused with 404 before
    // the text is looked at.
    findOwn(visits, call);
    if (!call.body.reportText?.trim()) refuse(400, 'the report is empty');
    return envelope();
  },
});

function visitRoutes(visits: Visit[]): Backend {
  const answers = surveyAnswers();
  const isAnswered = (survey: string, { id }: Visit) => answers.has(`${survey}/${id}`);
  // Numbers the visits made here, giving made-1, made-2 and so on. It only grows, so an id is not
  // handed out twice.
  let made = 0;

  // Moving and cancelling go through here, so a visit that was canceled or fulfilled can no longer
  // change.
  function findOpen(call: Call) {
    const visit = findOwn(visits, call);
    return visit.ended ? refuse(400, 'this visit is over') : visit;
  }

  return {
    'GET /cms/ro-schedule': (call) => {
      const found = visitsOf(visits, call)
        .map(toRow)
        .filter(({ roName, roCityName }) => holds(call.query.search, roName, roCityName));
      const { pageNo, data } = paged(found, call.query);
      return envelope(data, { pageNo });
    },
    'GET /cms/ro-schedule/:id': (call) => {
      const visit = findOwn(visits, call);
      return envelope({
        ...toRow(visit),
        roFeedbackStatus: isAnswered('ro-survey', visit),
        customerFeedbackStatus: isAnswered('customer-survey', visit),
      });
    },
    'POST /cms/ro-schedule': (call: Call<{ scheduleDate: string; roid: string }>) => {
      const { scheduleDate: date, roid } = call.body;
      const outlet = findOutlet(roid);
      // Must run before the push, or the new visit would count as planned and block its own date.
      checkDay(visits, outlet, date);
      made += 1;
      visits.push({ id: `made-${made}`, outlet, employeeId: call.employee.id, date });
      return envelope();
    },
    'PUT /cms/ro-schedule/update/:id': (call: Call<{ scheduleDate: string }>) => {
      const visit = findOpen(call);
      // The visit's own id is left out of the check; otherwise moving it by a day would collide
      // with its present date.
      checkDay(visits, visit.outlet, call.body.scheduleDate, visit.id);
      visit.date = call.body.scheduleDate;
      return envelope();
    },
    'PUT /cms/ro-schedule/cancel/:id': (call) => {
      // The visit stays in the list with its new status, but no longer holds back the outlet's
      // next free date.
      findOpen(call).ended = 'canceled';
      return envelope();
    },
    'PUT /cms/ro-schedule/fulfill/:id': (call) => {
      const visit = findOwn(visits, call);
      // Fulfilling takes both surveys, answered under this visit's id, and a visit dated today.
      const hasBoth = isAnswered('ro-survey', visit) && isAnswered('customer-survey', visit);
      if (!hasBoth || visit.date !== now().format(DATE)) refuse(400, 'the surveys are missing');
      visit.ended = 'fulfilled';
      return envelope();
    },
  };
}

const findOutlet = (id: string) =>
  outlets.find((each) => each.id === id) ?? refuse(404, 'outlet not found');

const findOwn = (visits: Visit[], call: Call) =>
  visitsOf(visits, call).find(({ id }) => id === call.params.id) ??
  refuse(404, 'schedule not found');

/** Future visits come first, the nearest at the top. Past ones follow, from the latest. */
function visitsOf(visits: Visit[], { employee }: Call) {
  // The filter makes a new array, so the sort below leaves the shared list in its order.
  const own = visits.filter(({ employeeId }) => employeeId === employee.id);
  const today = now().format(DATE);
  // Ascending order serves the first half as it is and the second half reversed: with today the
  // 10th, visits on the 8th, 9th, 10th and 12th come out as 10, 12, 9, 8.
  own.sort((a, b) => a.date.localeCompare(b.date));
  return [
    ...own.filter(({ date }) => date >= today),
    ...own.filter(({ date }) => date < today).reverse(),
  ];
}

/** `except` is the id of a visit that is being moved: it does not conflict with itself. */
function nextAvailableDate(visits: Visit[], outlet: Outlet, except?: string) {
  // Outlets are compared by identity, so a visit must hold the very object from the outlets list,
  // not a copy.
  const planned = visits.filter(
    ({ id, outlet: visited, ended }) => visited === outlet && !ended && id !== except,
  );
  // The latest date wins: with closedFor falling on 2030-05-03 and a visit planned on 2030-05-06,
  // the list is 05-03 and 05-08, and 2030-05-08 is returned. Days before a planned visit are
  // therefore not offered either.
  const rested = planned.map(({ date }) => dayjs(date).add(DAYS_OF_REST, 'day').format(DATE));
  return [day(outlet.closedFor).format(DATE), ...rested].sort().at(-1) ?? '';
}

function checkDay(visits: Visit[], outlet: Outlet, date: string, except?: string) {
  if (date < nextAvailableDate(visits, outlet, except))
    refuse(400, 'this RO cannot be visited on that day');
}

/**
 * An empty search matches everything. The line break keeps a one-line search from matching across
 * the end of one text and the start of the next.
 */
const holds = (search = '', ...texts: string[]) =>
  texts.join('\n').toLowerCase().includes(search.trim().toLowerCase());

/**
 * An ended visit keeps its ended status whatever its date; the others are overdue from the day
 * after their date.
 */
const toRow = (visit: Visit) => ({
  id: visit.id,
  roID: visit.outlet.id,
  scheduleDate: `${visit.date} 00:00:00`,
  status: visit.ended ?? (visit.date < now().format(DATE) ? 'overdue' : 'scheduled'),
  roName: visit.outlet.roName,
  roCityName: visit.outlet.places[1].name,
});
