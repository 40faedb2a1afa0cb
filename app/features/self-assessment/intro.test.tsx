/*
 * Tests the path from the choice of a day to the screen it opens. Replies for the reservation, the
 * whitelist and the existing assessment are fed in by hand, so a test also controls their order.
 * The results are read from the visited routes and from the notice that a reservation is needed.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { officeReservation } from '@/features/office-reservation';
import { press, startApp } from '@/main/testing';

import { selfAssessment } from '.';
import SelfAssessmentIntro from './screens/SelfAssessmentIntro';

const good = (data: unknown) => ({ status: 200, data });
const none = { status: 400 };
const reserved = (status: string) =>
  good([{ groupDate: '2027-01-01', reservations: [{ id: 'r', status }] }]);
/**
 * Asks for a single day, so start and end are the same date.
 */
const DAY = 'GET /ert/wforeservation?confirmed=true&startDate=2027-01-01&endDate=2027-01-01';
const WHITELIST = 'GET /ert/wforeswhitelist/check';
/**
 * This request names the day by a word such as `tomorrow`, unlike the reservation request with its
 * dates.
 */
const LOOKUP = 'GET /ert/assessment/myresponse?requestedDate=';

async function openIntro(layer?: string) {
  // Half an hour before the new year, so "tomorrow" crosses a month and a year: 2027-01-01.
  setClock('2026-12-31T23:30');
  const person = { accessToken: 'first', userType: 'AzureUser', layer } as const;
  const app = startApp([officeReservation, selfAssessment], person);
  app.show(<SelfAssessmentIntro />);
  await app.workersReady();
  return app;
}

const NEEDED = /can't do WFO Assessment yet/;
const [STEPS, FLOOR] = ['SelfAssessment', 'SelfAssessmentWFOReservationContainer'];
// Columns: layer, reply for the day, whitelist reply, expected route. Without a route, the notice
// has to show instead.
test.each<[string | undefined, unknown, unknown, string | undefined]>([
  ['Layer 1', 'not asked for', good({ optionalReservation: true }), STEPS],
  ['Layer 2', 'not asked for', good({}), FLOOR],
  ['Layer 4', 'not asked for', good({ optionalReservation: true }), FLOOR],
  ['Layer 4', reserved('APPROVED'), good({}), STEPS],
  [undefined, reserved('APPROVED'), none, STEPS],
  ['Layer 4', reserved('APPROVED'), { status: 500 }, STEPS],
  ['Layer 3', good([]), none, undefined],
  ['Layer 1.7', 'not asked for', good({}), FLOOR],
  ['Layer 3', reserved('NEEDAPPROVAL'), good({}), STEPS],
  ['Layer 3', reserved('REJECTED'), good({}), undefined],
  ['Layer 3', reserved('TIMEOUT'), good({}), undefined],
])('%s, whose day is %j and whitelist entry %j, comes to %s', async (layer, day, entry, route) => {
  const app = await openIntro(layer);
  await app.reply(WHITELIST, entry);
  await press('Tomorrow');
  // The marker string means that no such request is expected, so there is none to answer.
  if (day !== 'not asked for') await app.reply(DAY, day);
  if (route) await app.reply(`${LOOKUP}tomorrow`, none);
  expect(app.visited).toEqual(route ? [route] : []);
  expect(screen.queryAllByText(NEEDED)).toHaveLength(route ? 0 : 1);
});

test('does not ask for a reservation before it knows that one is needed', async () => {
  const app = await openIntro('Layer 3');
  await press('Tomorrow');
  await app.reply(DAY, { status: 500 });
  await press('OK');
  expect(screen.queryByText(NEEDED)).toBeNull();

  await press('Tomorrow');
  // An empty day does not settle the matter while the whitelist is unanswered. The optional
  // reservation then lets the choice go on to the lookup, whose 500 keeps the user here.
  await app.reply(DAY, good([]));
  expect(screen.queryByText(NEEDED)).toBeNull();
  await app.reply(WHITELIST, good({}));
  await app.reply(WHITELIST, good({ optionalReservation: true }));
  await app.reply(`${LOOKUP}tomorrow`, { status: 500 });
  await press('OK');
  expect(app.visited).toEqual([]);
});

test('only the last chosen day opens', async () => {
  const app = await openIntro('Layer 3');
  const today = DAY.replaceAll('2027-01-01', '2026-12-31');
  await press('Today');
  // A quick second tap can come before the loader.
  fireEvent.press(screen.getByText('Tomorrow', { includeHiddenElements: true }));
  await app.reply(DAY, reserved('APPROVED'));
  // The reply for the first tap comes last and must not open a second screen.
  await app.reply(today, reserved('APPROVED'));
  await app.reply(`${LOOKUP}tomorrow`, good({ assessmentStatus: 'Allowed' }));
  expect(app.visited).toEqual([STEPS]);
});
