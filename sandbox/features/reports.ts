/*
 * Makes up reports about health declarations, tracked time and company events. Nothing is stored:
 * the rows are computed on each request from the date and from draws keyed by employee and day or
 * event. Totals and lists agree only as long as the same key gives the same draw. Lists then pass
 * through a shared date filter and sort before they are cut into pages.
 */
import type {
  CompanyEvent,
  Declaration,
  EventSummary,
  TimeSummary,
} from '../../app/features/reports/types';
import { envelope, paged, refuse, withoutSignIn, type Backend, type Call } from '../backend';
import type { Employee } from '../seeds/employees';
import { isCallTree } from '../seeds/who-sees-what';
import { between, day, oneOf } from '../seeds/values';

const ISO = 'YYYY-MM-DD';
/** These departments work at all hours. */
const IN_SHIFTS = ['Retail Sales'];
/** These employees have no account with the time tracker yet. */
const WITHOUT_ACCOUNT = ['nadia'];
const DAYS_BACK = 45;

/**
 * Runs from yesterday back to 45 days ago, the newest first. Sunday is 0 and Saturday 6, so the
 * remainder by 6 is 0 for just these two and drops them.
 */
const workingDays = () =>
  Array.from({ length: DAYS_BACK }, (_, at) => day(-1 - at)).filter((date) => date.day() % 6 > 0);

/**
 * The last word of the key keeps this draw apart from the others for the same employee and day.
 */
const isTold = (employee: Employee, date: string) =>
  between(0, 5, `${employee.id} ${date} told`) > 0;

const declarationsOf = (employee: Employee): Declaration[] =>
  workingDays()
    .filter((date) => isTold(employee, date.format(ISO)))
    .map((date) => {
      const key = `${employee.id} ${date.format(ISO)}`;
      const hybridAssessment = !isCallTree(employee);
      // WFO and WFH stand twice among the eight entries, so an even pick gives each of them two
      // chances in eight.
      const places = ['WFO', 'WFO', 'WFH', 'WFH', 'MOBILE', 'WFRO', 'SICK'];
      const workplace = oneOf([...places, hybridAssessment ? 'LEAVE' : 'HOLIDAY'], `${key} place`);
      // Only a day at the office has the allowed and scanned marks; on other days they stay
      // undefined.
      const comes = workplace === 'WFO';
      return {
        submitTime: date.format('YYYY-MM-DDTHH:mm:ss'),
        healthStatus: hybridAssessment ? undefined : workplace === 'SICK' ? 'UNWELL' : 'GOOD',
        workplace,
        hybridAssessment,
        reason: workplace === 'LEAVE' ? 'Annual Leave' : undefined,
        assesmentAllowed: comes ? between(0, 4, `${key} allowed`) > 0 : undefined,
        qrScanned: comes ? between(0, 3, `${key} scanned`) > 0 : undefined,
        division: employee.department,
      };
    });

const EVENTS = [
  'Town Hall with the Directors',
  'Information Security Awareness',
  'Code of Conduct Refresher',
  'Evacuation Drill',
  'Health Talk: A Better Back',
  'Data Privacy for Everyone',
  'Customer Day',
  'Safety Induction',
  'Anti-Bribery Training',
  'Quarterly Results',
  'Diversity Week Opening',
  'Volunteer Day',
];

/**
 * The same draw decides both lists: above 0 is joined, 0 is not. So an event is in exactly one of
 * them, and the two counts add up to the total. Events lie six days apart, the first 3 days ago
 * and the twelfth 3 + 11 * 6 = 69 days ago.
 */
const eventsOf = (employee: Employee, hasJoined: boolean): CompanyEvent[] =>
  EVENTS.map((event, at) => ({ event, date: day(-3 - at * 6).format(ISO) })).filter(
    ({ event }) => between(0, 2, `${employee.id} ${event}`) > 0 === hasJoined,
  );

type Query = Record<string, string>;

const within = <Row>(rows: Row[], dateOf: (row: Row) => string, query: Query) => {
  // Missing limits leave the range open: an empty text sorts before any date, and "9999" after the
  // dates used here.
  const { startDate = '', endDate = '9999', sortOrder, order } = query;
  // Only the first ten characters are compared, so a row submitted during the end date still
  // counts. The filter returns a new array, which sort and reverse may then change.
  const chosen = rows
    .filter((row) => dateOf(row).slice(0, 10) >= startDate && dateOf(row).slice(0, 10) <= endDate)
    .sort((one, other) => dateOf(other).localeCompare(dateOf(one)));
  return sortOrder === 'ASC' || order === 'OLDEST' ? chosen.reverse() : chosen;
};

/**
 * A filter may name several values, as in "GOOD|UNWELL"; without one everything matches. Values
 * are compared as text, so true matches "true", while undefined matches neither "true" nor
 * "false".
 */
const matches = (wanted: string | undefined, value: unknown) =>
  !wanted || wanted.split('|').includes(String(value));

const LEAVES = ['HOLIDAY', 'LEAVE', 'SICK', 'OTHER'];

function isAt(wanted: string | undefined, workplace = '') {
  // Widens the group name before matching: "WFO|LEAVES" becomes "WFO|HOLIDAY|LEAVE|SICK|OTHER".
  return matches(wanted?.replace('LEAVES', LEAVES.join('|')), workplace);
}

export default (): Backend => {
  // Builds the handler for either list, so that joined and not joined filter, sort and page alike.
  const events =
    (hasJoined: boolean) =>
    ({ employee, query }: Call) =>
      paged(
        within(eventsOf(employee, hasJoined), ({ date }) => date, query),
        query,
        5,
      );

  return {
    'GET /appvalue/ERT_WORKPLACE/:code/icon': withoutSignIn(({ params, reply }) =>
      reply.redirect(`/prod/pictures/sample/workplaces/${encodeURIComponent(params.code)}.png`),
    ),

    'GET /dashboard/MyHealthDeclaration': ({ employee }) => {
      // Declarations exist only for working days, at most one a day, so the rest of the working
      // days are the undeclared ones.
      const Declared = declarationsOf(employee).length;
      return envelope({
        Declared,
        Undeclared: workingDays().length - Declared,
        startdate: day(-DAYS_BACK).format(ISO),
        enddate: day(-1).format(ISO),
      });
    },

    'GET /ert/health/mydeclaration': ({ employee, query }) => {
      const found = declarationsOf(employee).filter(
        (each) =>
          matches(query.condition, each.healthStatus) &&
          isAt(query.workplace, each.workplace) &&
          matches(query.allowed, each.assesmentAllowed) &&
          matches(query.scanned, each.qrScanned),
      );
      return paged(
        within(found, ({ submitTime }) => submitTime, query),
        query,
        5,
      );
    },

    'GET /timemgt/clockify/emp-summary': ({ employee, query }): TimeSummary => {
      if (WITHOUT_ACCOUNT.includes(employee.id)) refuse(404, 'You have no Clockify account yet.');
      const dates = workingDays().map((date) => ({ date: date.format(ISO) }));
      // Limits the days first, so that the totals cover the chosen range and not the whole period.
      const asked = within(dates, ({ date }) => date, query);
      const missing = asked
        .filter(({ date }) => between(0, 2, `${employee.id} ${date} time`) === 0)
        .map(({ date }) => ({ date, category: 'Not Declared' }));
      // With 20 days in the range and 6 of them missing, 14 are declared, which makes 14 * 8 = 112
      // hours. The totals count the whole range, although missing is sent in pages.
      const declaredDates = asked.length - missing.length;
      return {
        ...paged(missing, query, 5),
        employeeShiftType: IN_SHIFTS.includes(employee.department) ? 'SHIFT' : 'NON_SHIFT',
        fromDate: query.startDate,
        toDate: query.endDate,
        declaredDates,
        notDeclaredDates: missing.length,
        totalHours: declaredDates * 8,
      };
    },

    'GET /timemgt/events/summary': ({ employee }): EventSummary => ({
      ...envelope(),
      startDate: day(-3 - (EVENTS.length - 1) * 6).format(ISO),
      endDate: day(0).format(ISO),
      joined: eventsOf(employee, true).length,
      notJoined: eventsOf(employee, false).length,
      total: EVENTS.length,
    }),
    'GET /timemgt/events/joined': events(true),
    'GET /timemgt/events/not-joined': events(false),
  };
};
