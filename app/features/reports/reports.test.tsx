/*
 * Runs the reports feature in a started app, where the tests answer each request by hand and then
 * look at the screen, and checks the helpers for filters and declarations with tables of cases.
 * The text given to a reply may be just the beginning of a request, so it holds only the part that
 * matters to that test. Replies, presses and clock changes depend on their order, because each
 * step creates the request that the next reply answers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import type { AppliedFilter } from '@/core/overlay-actions';
import { press, startApp } from '@/main/testing';
import { wakeAt } from '@/today/testing';

import { reports } from '.';
import { iconOf, isGood, labelOf, statusLineOf } from './declaration';
import * as filters from './filter';
import type { Declaration } from './types';

const good = { status: 200 };

test('each filter starts at its first page, even if it was left on another', async () => {
  const app = startApp([reports]);
  await app.open({
    name: 'HealthWorkingStatusReportContainer',
    params: { reportType: 'EVENTS', cardType: 'NOT_JOINED' },
  });
  const asked = 'GET /timemgt/events/not-joined?sortOrder=';
  // The total of three pages is what makes a second page reachable.
  const page = (...names: string[]) => ({
    ...good,
    data: names.map((event) => ({ event, date: '2026-03-04' })),
    pageTotal: 3,
  });
  await app.reply(`${asked}DESC&pageNo=1&pageSize=5`, page('Town Hall'));
  await press('Next');
  await app.reply(`${asked}DESC&pageNo=2&pageSize=5`, page('Safety Day'));
  await press('Filter');
  fireEvent.press(await screen.findByRole('radio', { name: 'Oldest' }));
  await press('Apply');
  // Page 2 was open when the filter was applied, so pageNo=1 proves that the page was reset.
  // "Oldest" turns the order from DESC to ASC.
  await app.reply(`${asked}ASC&pageNo=1&pageSize=5`, page('Open Day'));
  await press('Filter, active');
  await press('Reset');
  // Taking the filter back asks for page 1 in the default order again.
  await app.reply(`${asked}DESC&pageNo=1&pageSize=5`, page('Town Hall'));
  expect(screen.getByText('Town Hall')).toBeVisible();
});

test('ignores a page that arrives after the next search', async () => {
  const app = startApp([reports]);
  await app.open({ name: 'WFOReservationReport' });
  const TEAM = 'GET /ert/wforeservation/mysubordinate?';
  const page = (name: string) => ({ ...good, data: [{ name }], pageTotal: 2 });
  await app.reply(TEAM, page('Ayu'));
  // With fake timers the new text is still waiting in the field while page 2 is pressed. Advancing
  // the clock by a second then releases the search, so the page request goes out before the search
  // request.
  jest.useFakeTimers();
  fireEvent.changeText(screen.getByRole('searchbox'), 'bay');
  fireEvent.press(screen.getByRole('button', { name: '2' }));
  act(() => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
  // Dimas answers the request for page 2, which the search has already replaced. Bayu answers the
  // search, and only that row may end up on the screen.
  await app.reply(TEAM, page('Dimas'));
  await app.reply(TEAM, page('Bayu'));
  expect(await screen.findByRole('button', { name: '1' })).toBeSelected();
  expect(screen.getByText('Bayu')).toBeVisible();
  expect(app.sent.join()).toContain('pageNo=1&pageSize=5&employeeName=bay');
});

test('a report that was left open shows who comes today', async () => {
  setClock('2026-03-05T17:00');
  const app = startApp([reports]);
  await app.open({ name: 'WFOReservationReport' });
  const TEAM = 'GET /ert/wforeservation/mysubordinate?reservationDate=';
  await app.reply(`${TEAM}2026-03-05`, { ...good, data: [{ name: 'Ayu' }] });
  // Nobody has picked a date, so the change of day alone must lead to a new request and a new date
  // in the field.
  wakeAt('2026-03-06T07:00');
  await app.reply(`${TEAM}2026-03-06`, { ...good, data: [{ name: 'Bayu' }] });
  expect(screen.getByText('6 March 2026')).toBeVisible();
  expect(screen.getByText('Bayu')).toBeVisible();
});

test('a failed summary keeps its title, and can be reloaded on its own', async () => {
  // Layer 2.5 lies within the limits of 2 and 4 that the screen sets for the time and event cards.
  // Outside them the requests answered below would not be made.
  const app = startApp([reports], { accessToken: 'first', layer: 'Layer 2.5' });
  await app.open({ name: 'ProductivityReportContainer' });
  await app.reply('GET /dashboard/MyHealthDeclaration', { ...good, data: { Declared: 1 } });
  expect(screen.getByText('1 Day')).toBeVisible();
  // A failure without a message leaves the card with a button to retry. The next one has a
  // message, which the saga turns into data, so the card shows that text instead.
  await app.reply('GET /timemgt/clockify/emp-summary?', { status: 500 });
  await press('Retry');
  const reason = { status: 500, message: 'The time tracker rests.' };
  await app.reply('GET /timemgt/clockify/emp-summary?', reason);
  expect(screen.getByText('The time tracker rests.')).toBeVisible();
  await app.reply('GET /timemgt/events/summary', { status: 500 });
  expect(screen.getByRole('heading', { name: 'Mandatory Corp Event' })).toBeVisible();
  await press('Retry');
  // The counts stand beside the status in the reply, not inside data, and 7 of 12 becomes "7/12".
  await app.reply('GET /timemgt/events/summary', { ...good, joined: 7, total: 12 });
  expect(screen.getByText('7/12')).toBeVisible();
});

// Chips of one group are joined with "|" in the order in which they were chosen, so REJECTED
// before ALLOWED gives "false|true". Particular kinds of leave take the place of LEAVES: WFO and
// LEAVES with SICK and OTHER become "WFO|SICK|OTHER". LEAVES is sent as it is when no kind is
// chosen.
test.each<[AppliedFilter['chosen'], object]>([
  [{}, { condition: '', workplace: '', allowed: '', scanned: '' }],
  [{ places: ['LEAVES'] }, { workplace: 'LEAVES' }],
  [{ places: ['WFO', 'LEAVES'], leaves: ['SICK', 'OTHER'] }, { workplace: 'WFO|SICK|OTHER' }],
  [{ leaves: ['SICK'] }, { workplace: 'SICK' }],
  [
    { conditions: ['GOOD', 'UNWELL'], permissions: ['REJECTED', 'ALLOWED'], scans: ['SCANNED'] },
    { condition: 'GOOD|UNWELL', allowed: 'false|true', scanned: 'true' },
  ],
])('the chips %j are asked for as %j', (chosen, query) => {
  const filter = { ...filters.REPORTS_DEFAULT_FILTER_DATA, chosen };
  // Compares only the listed fields, so a case can leave out the groups that it does not touch.
  expect(filters.declarationQuery(filter)).toMatchObject({ ...query, order: 'NEWEST' });
});

const called = { hybridAssessment: false, healthStatus: 'GOOD' };
const hybrid = { hybridAssessment: true };

// Each case holds the declaration, its label, its status line and the end of its icon address.
// UNWELL outranks the workplace: it becomes the label, and both the line and the icon stay empty.
test.each<[Partial<Declaration>, string, string, string | undefined]>([
  [
    { ...called, workplace: 'HOLIDAY', assesmentAllowed: true, qrScanned: false },
    'LEAVE',
    'Call Tree - on_leave - allowed - qr_not_scanned',
    'palm',
  ],
  [{ ...called, healthStatus: 'UNWELL', workplace: 'SICK' }, 'UNWELL', '', undefined],
  [{ ...hybrid, workplace: 'WFH', qrScanned: true }, 'WFH', 'WFH', 'WFH/icon'],
  [{ ...hybrid, workplace: 'SICK' }, 'LEAVE', 'on_leave - SICK', 'HOLIDAY/icon'],
  [
    { ...hybrid, workplace: 'LEAVE', reason: 'Cuti Tahunan', qrScanned: false },
    'LEAVE',
    'on_leave - ANNUAL - qr_not_scanned',
    'HOLIDAY/icon',
  ],
])('the declaration %j is shown as %s, with "%s"', (told, label, line, icon) => {
  const declaration = { submitTime: '2026-03-04T08:00:00', ...told };
  // Returns the key instead of a translation, so that the expected lines do not depend on a
  // language.
  const t = (key: string) => key.replace('general.', '');
  expect(labelOf(declaration, t)).toBe(label);
  expect(statusLineOf(declaration, t)).toBe(line);
  // Keeps what follows the folder name of a built address. The icon "palm" from the given list has
  // no such folder and stays whole, and a missing icon stays undefined.
  expect(
    iconOf(declaration, [{ code: 'HOLIDAY', icon: 'palm' }])
      ?.split('ERT_WORKPLACE/')
      .pop(),
  ).toBe(icon);
  // The hybrid cases have no health status at all, and these count as good too.
  expect(isGood(declaration)).toBe(told.healthStatus !== 'UNWELL');
});
