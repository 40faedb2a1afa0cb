/*
 * Runs the outlet visits as a user would: the app starts with this one feature, screens are opened
 * and pressed, and the backend's answers are given by hand. An action or press that causes a
 * request therefore comes before the matching `app.reply`, and what the screen shows is checked
 * after it. Some tests put a visit straight into the store to skip its loading.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { pressBack } from '@/core/navigation/navigation';
import { openScreens, press, startApp } from '@/main/testing';

import { outletVisits } from '.';
import { getScheduleRO, setScheduleDetail, updateScheduleRO } from './actions';
import { navigateToRoviaProgram } from './routes';

/**
 * The message counts as much as the status, because the sagas take a 200 without "Success" as a
 * refusal or as no news. `more` lands beside `data`, as `pageNo` does for a paged list.
 */
const good = (data?: unknown, more?: object) => ({
  status: 200,
  message: 'Success',
  data,
  ...more,
});

/**
 * Without a name, the choice that the picker opens with is confirmed.
 */
const take = async (field: RegExp, name?: string) => {
  await press(field);
  if (name) fireEvent.press(screen.getByText(name));
  await press('Continue');
};

// Expected days depend on this date: it is the "5th" on which a visit can start, and the earliest
// day to which one can move.
beforeEach(() => setClock('2026-03-05T09:00'));

test('another region clears the places below it, and a refusal keeps all choices', async () => {
  const app = startApp([outletVisits]);
  await app.open(
    { name: 'RoviaLandingPage' },
    { name: 'CreateAndChangeScheduleContainer', params: { id: null } },
  );
  // `level` may carry more of the query, as in "districts&parentID=Hills", which also checks that
  // the chosen city was sent as the parent.
  const places = (level: string, ...names: string[]) =>
    app.reply(
      `GET /cms/ro-locations?loctype=${level}`,
      good(names.map((name) => ({ ID: name, name }))),
    );
  await places('regions', 'North', 'South');
  await take(/^Region/);
  await places('cities', 'Harbour');
  await take(/^City/);
  // Replaces North, whose city Harbour must now vanish, and with it the way to the districts.
  await take(/^Region/, 'South');
  expect(screen.queryByText('Harbour')).toBeNull();
  expect(screen.getByRole('button', { name: /^District/ })).toBeDisabled();

  // The cities are asked for again, now for South.
  await places('cities', 'Hills');
  await take(/^City/);
  await places('districts&parentID=Hills', 'Top');
  await take(/^District/);
  await places('subDistricts&parentID=Top', 'Peak');
  await take(/^Sub District/);
  await press('Find RO');
  await app.reply(
    'GET /cms/retail-outlet?pageNo=1&pageSize=10&search=&regionID=South&cityID=Hills&districtID=Top&subDistrictID=Peak&status=active',
    good([{ id: 'o1', roName: 'Toko Sinar', ownerName: 'Agus' }], { pageNo: 1 }),
  );
  fireEvent.press(await screen.findByRole('radio', { name: 'Toko Sinar' }));
  await press('Yes');
  // Until then, nobody knows which days there are.
  expect(screen.getByRole('button', { name: /^Select Visit Date/ })).toBeDisabled();
  await app.reply(
    'GET /cms/retail-outlet/o1?edit=false',
    good({ nextAvailableDate: '2026-04-02' }),
  );
  await press(/^Select Visit Date/);
  await press('2 April 2026');
  await press('Apply');
  await press('Submit');
  await press('Yes');
  // Some refusals come with a good status.
  await app.reply('POST /cms/ro-schedule', { status: 200, message: 'outlet is closed' });
  // The server wrote "outlet is closed"; the capital letter is added by the app.
  expect(await screen.findByText('Outlet is closed')).toBeVisible();
  // One body in all: the visit was sent once, with the day as "YYYY-MM-DD", although the screen
  // shows 02/04/2026.
  expect(app.bodies).toEqual([{ scheduleDate: '2026-04-02', roid: 'o1' }]);
  // The chosen day is still there, so the refusal has not closed or emptied the form.
  expect(await screen.findByText('02/04/2026')).toBeVisible();
});

// All four statuses must end in the same callback. 401 is not among them, because tellRefusal
// leaves it to the general handling of errors.
test.each([200, 400, 409, 500])('a visit refused with %i shows the reason', async (status) => {
  const app = startApp([outletVisits]);
  await app.workersReady();
  const callback = jest.fn();
  app.dispatch(updateScheduleRO({ id: 'v', body: { scheduleDate: '2026-03-06' }, callback }));
  await app.reply('PUT /cms/ro-schedule/update/v', { status, message: 'outlet is closed' });
  expect(callback).toHaveBeenCalledWith('outlet is closed');
});

// The visit is planned for 20 March, and applying the picker without choosing a day moves it to
// the first free one. That is 12 March in the first case. In the second, 27 February has passed,
// so today, 5 March, takes its place. Without an owner's name the day still moves, but the form
// cannot be submitted.
test.each([
  ['Agus', '2026-03-12', '12/03/2026', true],
  // The first free day is over.
  ['Agus', '2026-02-27', '05/03/2026', true],
  [undefined, '2026-03-12', '12/03/2026', false],
])(
  'a visit to %s, free from %s, moves to %s: %s',
  async (ownerName, nextAvailableDate, day, canMove) => {
    const app = startApp([outletVisits]);
    await app.open({ name: 'CreateAndChangeScheduleContainer', params: { id: 'v' } });
    await app.reply(
      'GET /cms/ro-schedule/v',
      good({ id: 'v', roID: 'o', scheduleDate: '2026-03-20' }),
    );
    await app.reply(
      'GET /cms/retail-outlet/o?edit=true&scheduleID=v',
      good({ id: 'o', roName: 'Toko Sinar', ownerName, nextAvailableDate }),
    );
    await press(/^Select Visit Date, 20/);
    await press('Apply');
    expect(await screen.findByText(day)).toBeVisible();
    const submit = screen.getByRole('button', { name: 'Submit' });
    if (canMove) expect(submit).toBeEnabled();
    else expect(submit).toBeDisabled();
  },
);

test('a form that has been sent closes itself, not what has opened above it', async () => {
  const app = startApp([outletVisits]);
  const params = { id: 'v' };
  await app.open(
    { name: 'RoviaLandingPage' },
    { name: 'CreateAndChangeScheduleContainer', params },
  );
  const planned = { id: 'v', roID: 'o', scheduleDate: '2026-03-20' };
  await app.reply('GET /cms/ro-schedule/v', good(planned));
  await app.reply('GET /cms/retail-outlet/o', good({ id: 'o', ownerName: 'Agus' }));
  await press(/^Select Visit Date/);
  await press('6 March 2026');
  await press('Apply');
  await press('Submit');
  await press('Yes');
  // Opens the list above the form while the change is still waiting for its answer.
  act(() => navigateToRoviaProgram());
  await app.reply('PUT /cms/ro-schedule/update/v', good());
  // The form lay between these two and is gone, while the list on top has stayed.
  expect(openScreens()).toEqual(['RoviaLandingPage', 'RoviaContainer']);
});

const visit = { id: 'v', roID: 'o', roName: 'Toko Sinar', status: 'scheduled' };

test('visits stay if the backend sends nothing new, and an empty list is not a failure', async () => {
  const app = startApp([outletVisits]);
  await app.open({ name: 'RoviaContainer' });
  // Status 200 without "Success", which sends the loader through orOldRows.
  const noNews = { status: 200, message: 'No data found' };
  await app.reply('GET /cms/ro-schedule?pageNo=1', noNews);
  expect(screen.getByText('Schedule Empty')).toBeVisible();
  // The first answer brings the row and the second brings nothing. The row must be visible after
  // both, whereas the same empty answer above, with no rows held yet, gave the empty list.
  for (const reply of [good([visit]), noNews]) {
    app.dispatch(getScheduleRO({ search: '' }));
    await app.reply('GET /cms/ro-schedule?pageNo=1', reply);
    expect(screen.getByText('Toko Sinar')).toBeVisible();
  }
});

// A 500 with a readable reply opens the visit without its outlet. A 400 fails, and so does the
// bare text "Bad gateway", which counts as no answer.
test.each([
  [{ status: 400 }, /^Oops/],
  ['Bad gateway', /^Oops/],
  [{ status: 500 }, 'Start Visit RO'],
])('View Detail, with the outlet answered by %j, shows %s', async (reply, text) => {
  const app = startApp([outletVisits]);
  await app.open({ name: 'RoviaContainer' });
  await app.reply('GET /cms/ro-schedule?pageNo=1', good([visit]));
  await press('View Detail');
  await app.reply('GET /cms/ro-schedule/v', good(visit));
  await app.reply('GET /cms/retail-outlet/o', reply);
  expect(await screen.findByText(text)).toBeVisible();
});

// Only the day counts: 23:30 on the 5th can be started at 09:00, but neither the day before nor
// the day after can.
test.each([
  ['2026-03-04', false],
  ['2026-03-05 23:30:00', true],
  ['2026-03-06', false],
])('a visit planned for %s can be started on the 5th: %s', async (scheduleDate, canStart) => {
  const app = startApp([outletVisits]);
  app.dispatch(setScheduleDetail({ id: 'v', roID: 'o', scheduleDate }));
  await app.open({ name: 'RoviaDetailBookedContainer' });
  const start = screen.getByRole('button', { name: 'Start Visit RO' });
  if (canStart) expect(start).toBeEnabled();
  else expect(start).toBeDisabled();
});

test('the arrow leads from a visit to its details, the back key leaves it', async () => {
  const app = startApp([outletVisits]);
  app.dispatch(setScheduleDetail({ id: 'v', roID: 'o', scheduleDate: '2026-03-05' }));
  await app.open({ name: 'RoviaLandingPage' }, { name: 'RoviaDetailBookedContainer' });
  await press('Start Visit RO');
  await press('Back');
  // Can be pressed again only because the arrow led back to the details.
  await press('Start Visit RO');
  // `void` drops the result of pressBack, so that `act` gets nothing back that it might wait for.
  act(() => void pressBack());
  expect(screen.queryByRole('button', { name: 'Start Visit RO' })).toBeNull();
  // START belongs to the landing page, so the back key has left the visit altogether and not just
  // its second step.
  expect(screen.getByRole('button', { name: 'START' })).toBeVisible();
});

test('keeps a report until it has been sent', async () => {
  const app = startApp([outletVisits]);
  app.dispatch(setScheduleDetail({ id: 'v', roID: 'o' }));
  await app.open({ name: 'RoviaDetailBookedContainer' });
  await press('Report RO');
  // Looked up anew for each use, because the sheet closes and opens again in between.
  const box = () => screen.findByLabelText('Report Retail Outlet');
  // Blanks alone do not make a report.
  fireEvent.changeText(await box(), '  ');
  expect(screen.getByRole('button', { name: 'Send Report' })).toBeDisabled();
  fireEvent.changeText(await box(), 'The sign is broken');
  await press('Send Report');
  // The "v" in the path is the id of the visit, not that of the outlet, "o".
  await app.reply('POST /cms/retail-outlet/v/report', { status: 500 });
  await press('OK');

  await press('Report RO');
  // The failed attempt has not cost the user the text.
  expect(await box()).toHaveProp('value', 'The sign is broken');
  await press('Send Report');
  await app.reply('POST /cms/retail-outlet/v/report', good());
  expect(await screen.findByText('Your feedback has been sent.')).toBeVisible();
  await press('Report RO');
  // After success the kept text is gone, so the next report starts empty.
  expect(await box()).toHaveProp('value', '');
});
