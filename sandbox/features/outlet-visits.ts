import dayjs from 'dayjs';

import { now } from '../../app/core/clock';
import { envelope, Refusal, type Backend, type Call } from '../backend';
import { outlets, seedVisits, surveyAnswers, type Outlet, type Visit } from '../outlets';
import { day, paged } from '../seeds';
import { findPlace, provinces } from './regions';

const DATE = 'YYYY-MM-DD';
/** Between two visits to an outlet. */
const DAYS_OF_REST = 2;

const holds = (search = '', ...texts: string[]) =>
  texts.join('\n').toLowerCase().includes(search.trim().toLowerCase());

const statusOf = ({ ended, date }: Visit) =>
  ended ?? (date < now().format(DATE) ? 'overdue' : 'scheduled');

const toRow = (visit: Visit) => ({
  id: visit.id,
  roID: visit.outlet.id,
  scheduleDate: `${visit.date} 00:00:00`,
  status: statusOf(visit),
  roName: visit.outlet.roName,
  roCityName: visit.outlet.places[1].name,
});

function findOutlet(id: string) {
  const outlet = outlets.find((each) => each.id === id);
  if (!outlet) throw new Refusal(404, undefined, 'outlet not found');
  return outlet;
}

export default (): Backend => {
  const answers = surveyAnswers();
  const visits = seedVisits();
  let made = 0;

  /** The open ones first, as they come; then what is over, from the latest. */
  const visitsOf = ({ employee }: Call) => {
    const own = visits.filter(({ employeeId }) => employeeId === employee.id);
    const today = now().format(DATE);
    own.sort((a, b) => a.date.localeCompare(b.date));
    return [
      ...own.filter(({ date }) => date >= today),
      ...own.filter(({ date }) => date < today).reverse(),
    ];
  };

  function findOwn(call: Call) {
    const visit = visitsOf(call).find(({ id }) => id === call.params.id);
    if (!visit) throw new Refusal(404, undefined, 'schedule not found');
    return visit;
  }

  /** A visit that is being moved does not stand in its own way. */
  function nextAvailableDate(outlet: Outlet, except?: string) {
    const planned = visits.filter(
      ({ id, outlet: visited, ended }) => visited === outlet && !ended && id !== except,
    );
    const rested = planned.map(({ date }) => dayjs(date).add(DAYS_OF_REST, 'day').format(DATE));
    return [day(outlet.closedFor).format(DATE), ...rested].sort().at(-1) ?? '';
  }

  function checkDay(outlet: Outlet, date: string, except?: string) {
    if (date < nextAvailableDate(outlet, except))
      throw new Refusal(400, undefined, 'this RO cannot be visited on that day');
  }

  return {
    'GET /cms/ro-locations': ({ query }) => {
      const parts =
        query.loctype === 'regions' ? provinces : findPlace(provinces, query.parentID)?.parts;
      return envelope((parts ?? []).map(({ id, name }) => ({ ID: id, name })));
    },

    'GET /cms/retail-outlet': ({ query }) => {
      const { regionID, cityID, districtID, subDistrictID } = query;
      const wanted = [regionID, cityID, districtID, subDistrictID];
      const found = outlets.filter(
        ({ places, roName }) =>
          wanted.every((id, level) => !id || places[level].id === id) &&
          holds(query.search, roName),
      );
      const { pageNo, data } = paged(found, query);
      const rows = data?.map(({ id, roName, ownerName, ownerNumber, address }) => {
        return { id, roName, ownerName, ownerNumber, address };
      });
      return envelope(rows, { pageNo });
    },

    'GET /cms/retail-outlet/:id': ({ params, query }) => {
      const { places, closedFor: _closedFor, ...outlet } = findOutlet(params.id);
      const [region, city, district, subDistrict] = places;
      return envelope({
        ...outlet,
        ...{ roRegionID: region.id, roRegionName: region.name },
        ...{ roCityID: city.id, roCityName: city.name },
        ...{ roDistrictID: district.id, roDistrictName: district.name },
        ...{ roSubDistrictID: subDistrict.id, roSubDistrictName: subDistrict.name },
        nextAvailableDate: nextAvailableDate(findOutlet(params.id), query.scheduleID),
      });
    },
    'POST /cms/retail-outlet/:id/report': (call: Call<{ reportText?: string }>) => {
      findOwn(call);
      if (!call.body.reportText?.trim()) throw new Refusal(400, undefined, 'the report is empty');
      return envelope();
    },

    'GET /cms/ro-schedule': (call) => {
      const found = visitsOf(call)
        .map(toRow)
        .filter(({ roName, roCityName }) => holds(call.query.search, roName, roCityName));
      const { pageNo, data } = paged(found, call.query);
      return envelope(data, { pageNo });
    },
    'GET /cms/ro-schedule/:id': (call) => {
      const visit = findOwn(call);
      return envelope({
        ...toRow(visit),
        roFeedbackStatus: answers.has(`ro-survey/${visit.id}`),
        customerFeedbackStatus: answers.has(`customer-survey/${visit.id}`),
      });
    },
    'POST /cms/ro-schedule': ({
      body: { scheduleDate, roid },
      employee,
    }: Call<{ scheduleDate: string; roid: string }>) => {
      const outlet = findOutlet(roid);
      checkDay(outlet, scheduleDate);
      made += 1;
      visits.push({ id: `made-${made}`, outlet, employeeId: employee.id, date: scheduleDate });
      return envelope();
    },
    'PUT /cms/ro-schedule/update/:id': (call: Call<{ scheduleDate: string }>) => {
      const visit = findOwn(call);
      if (visit.ended) throw new Refusal(400, undefined, 'this visit is over');
      checkDay(visit.outlet, call.body.scheduleDate, visit.id);
      visit.date = call.body.scheduleDate;
      return envelope();
    },
    'PUT /cms/ro-schedule/cancel/:id': (call) => {
      const visit = findOwn(call);
      if (visit.ended) throw new Refusal(400, undefined, 'this visit is over');
      visit.ended = 'canceled';
      return envelope();
    },
    'PUT /cms/ro-schedule/fulfill/:id': (call) => {
      const visit = findOwn(call);
      const isAnswered = ['ro-survey', 'customer-survey'].every((survey) =>
        answers.has(`${survey}/${visit.id}`),
      );
      if (!isAnswered || visit.date !== now().format(DATE))
        throw new Refusal(400, undefined, 'the surveys are missing');
      visit.ended = 'fulfilled';
      return envelope();
    },
  };
};
