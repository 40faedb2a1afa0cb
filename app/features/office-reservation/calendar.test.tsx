/*
 * Runs the reservation calendar inside the started app and plays the backend by hand. openCalendar
 * opens the screens and answers the first requests, choosePlace picks the building and the floor,
 * and the tests then press buttons and answer what follows. app.bodies holds what was sent, so a
 * test can also show that nothing has gone out yet. An address given to app.reply may be just the
 * beginning of the requested one, as with LIMIT.
 */
import { fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { press, startApp } from '@/main/testing';
import { saveDailyHealthAssessment } from '@/today/actions';
import { wakeAt } from '@/today/testing';

import { officeReservation } from '.';
import type { Reservation } from './types';

/**
 * The clock stands at 5 March 2026, so this is the month asked for when the calendar first opens.
 */
const MONTH = 'GET /ert/wforeservation?startDate=2026-03-01&endDate=2026-03-31';
const FEBRUARY = 'GET /ert/wforeservation?startDate=2026-02-01&endDate=2026-02-28';
const LIMIT = 'GET /ert/wforeservation/check-limit';
const place = { buildingId: 't', buildingName: 'Tower', floorId: 'f', floorName: '5' };

/**
 * The day of the month is also the id: day('09') is the reservation 09 on 2026-03-09. Sent ids can
 * therefore be read as days.
 */
const day = (date: string, status: Reservation['status'], confirmed = false): Reservation => ({
  ...{ ...place, id: date, date: `2026-03-${date}`, status, confirmed },
  ...{ userId: 'nurul', name: 'Nurul' },
});
const month = (...reservations: Reservation[]) => ({
  status: 200,
  data: reservations.length > 0 ? [{ groupDate: '2026-03-01', reservations }] : [],
});

/**
 * With isMultiple the config lets several days be chosen at once, otherwise one day at a time.
 */
async function openCalendar(reservations: Reservation[] = [], isMultiple = false) {
  // Set before the app starts, since the month answered below has to be the present one.
  setClock('2026-03-05T09:00');
  const app = startApp([officeReservation], {
    accessToken: 'first',
    userType: 'AzureUser',
    layer: 'Layer 4',
  });
  // The list of reservations lies under the calendar, so Back leads to it.
  await app.open({ name: 'WFOReservationContainer' }, { name: 'WFOReservationCalendarContainer' });
  await app.reply('GET /ert/wforeswhitelist/book', {
    status: 200,
    data: { buildingTotalCapacity: isMultiple },
  });
  await app.reply('GET /ert/wforeswhitelist/check', { status: 200, data: {} });
  await app.reply('GET /ert/building', { status: 200, data: [{ id: 't', name: 'Tower' }] });
  await app.reply(MONTH, month(...reservations));
  return app;
}

/**
 * onDay is the end of the floor request: a single chosen day is added to it, while several days go
 * without.
 */
async function choosePlace(app: ReturnType<typeof startApp>, onDay = '') {
  await press(/^Select Office/);
  await press('Continue');
  await app.reply(`GET /ert/floor?buildingId=t&floorStatus=true${onDay}`, {
    status: 200,
    data: [{ id: 'f', floorName: '5', remainSlot: 2, remainBuffer: 0 }],
  });
  await press(/^Select Floor/);
  await press('Continue');
}

test('one day is reserved after the week was looked at, and a full floor says so', async () => {
  const app = await openCalendar();
  await press('9 March 2026');
  await choosePlace(app, '&selectedDate=2026-03-09');
  expect(screen.getByText('Floor 5: 2 Slots')).toBeVisible();
  await press('Add to Reservation');
  const limits = { weeklyLimitExceed: true, weeklyReservationLimit: 3, monthlyReservationLimit: 8 };
  await app.reply(`${LIMIT}?selectedDate=2026-03-09`, { status: 200, data: limits });
  // Over the weekly limit the app asks first: nothing is sent until Confirm is pressed.
  expect(app.bodies).toEqual([]);
  await press('Confirm');
  expect(app.bodies).toEqual([{ floorId: 'f', date: '2026-03-09' }]);
  // After this refusal the floor drops from 2 slots to 0 and the button is disabled, with no new
  // reply about floors.
  await app.reply('POST /ert/wforeservation', { status: 400, errorCode: 25001 });
  expect(await screen.findByText('Floor 5: 0 Slots')).toBeVisible();
  expect(screen.getByText('Sorry, the maximum capacity has been exceeded.')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Add to Reservation' })).toBeDisabled();

  // Another day has other places.
  await press('10 March 2026');
  expect(screen.getByRole('button', { name: /^Select Office/ })).toHaveAccessibleName(
    'Select Office, Please Select',
  );
});

test('several days are reserved at once, and an alert tells that nothing is free', async () => {
  const app = await openCalendar([], true);
  await press('9 March 2026');
  await press('10 March 2026');
  await choosePlace(app);
  expect(app.sent.join()).not.toContain('selectedDate');
  const days = [{ date: '2026-03-11', overCapacity: true }];
  const quota = 'GET /ert/wforeservation/available-building?buildingId=t&reservationDates=2026-03-';
  // Answers the request whose days begin with 1 March. It blocks 11 March, but its exceededQuota
  // must not raise the warning, which is about the chosen days.
  await app.reply(`${quota}01`, { status: 200, data: { exceededQuota: true, data: days } });
  expect(screen.getByRole('button', { name: /^11 March 2026/ })).toBeDisabled();
  expect(screen.queryByText(/^Some of the selected dates/)).toBeNull();
  // Now the chosen days themselves are answered, 9 and 10 March with an encoded comma between
  // them, so the warning appears.
  await app.reply(`${quota}09%2C2026-03-10`, { status: 200, data: { exceededQuota: true } });
  expect(screen.getByText(/^Some of the selected dates/)).toBeVisible();
  await press('12 March 2026');
  await app.reply(`${quota}09%2C2026-03-10%2C2026-03-12`, { status: 200, data: {} });
  expect(screen.queryByText(/^Some of the selected dates/)).toBeNull();
  // A second press takes 12 March out again, so the 9th and 10th are what is sent below.
  await press(/^12 March 2026/);
  await press('Add to Reservation');
  const reservationDates = ['2026-03-09', '2026-03-10'];
  expect(app.bodies).toEqual([{ floorId: 'f', reservationDates }]);
  await app.reply('POST /ert/wforeservation/multiple', { status: 400, errorCode: 25001 });
  expect(screen.getByText('Sorry, the maximum capacity has been exceeded.')).toBeVisible();
});

test('what was true yesterday does not count today: a chosen day, and an illness', async () => {
  const app = await openCalendar([], true);
  await press('5 March 2026');
  await press('6 March 2026');
  await press('9 March 2026');
  // The illness closes 5 March, which is today; when the app wakes the next morning, 6 March is
  // open.
  app.dispatch(saveDailyHealthAssessment({ healthStatus: 'UNWELL' }));
  expect(screen.getByRole('button', { name: /^5 March 2026/ })).toBeDisabled();
  wakeAt('2026-03-06T07:00');
  expect(screen.getByRole('button', { name: /^6 March 2026/ })).toBeEnabled();
  await choosePlace(app);
  await press('Add to Reservation');
  // 5 March was chosen too, but is past by now and is left out.
  const reservationDates = ['2026-03-06', '2026-03-09'];
  expect(app.bodies).toEqual([{ floorId: 'f', reservationDates }]);
});

test.each([
  ['none', 'WFO Reservation Success', 'Back to WFO Reservation List'],
  ['one', /However we couldn't confirm/, 'Back to WFO Reservation'],
  ['both', 'Sorry, time has been exceeded for below dates', 'Back to WFO Reservation'],
])('after a confirmation of which %s came too late it says so', async (late, told, next) => {
  const [first, second] = [day('09', 'APPROVED'), day('10', 'APPROVED')];
  // 6 March is confirmed already, so the ids sent are 09 and 10.
  const app = await openCalendar([day('06', 'APPROVED', true), first, second]);
  await press('Confirm');
  // The dialog's button has the same name as the one on the calendar, so the last match is
  // pressed.
  fireEvent.press(screen.getAllByRole('button', { name: 'Confirm' }).at(-1)!);
  expect(app.bodies).toEqual([['09', '10']]);
  const timedOut = { none: 0, one: 1, both: 2 }[late] ?? 0;
  // The first timedOut days come back as TIMEOUT: with one, that is 09, and 10 stays APPROVED.
  const data = [first, second].map((each, at) => ({
    ...each,
    status: at < timedOut ? 'TIMEOUT' : 'APPROVED',
    confirmed: true,
  }));
  await app.reply('POST /ert/wforeservation/confirm', { status: 200, data });
  expect(await screen.findByText(told)).toBeVisible();
  expect(screen.getByRole('button', { name: next })).toBeVisible();
});

test('another month is shown when what is not confirmed is taken back, or cannot be', async () => {
  const app = await openCalendar([day('09', 'NEEDAPPROVAL'), day('10', 'APPROVED', true)]);
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press('Previous');
  expect(screen.getByText(/want to go to the previous month/)).toBeVisible();
  await press('Yes');
  expect(app.bodies).toEqual([['09']]);
  // Even a failed cancel must let the user go on to February once the alert is closed.
  await app.reply('POST /ert/wforeservation/cancel', { status: 500 });
  await press('OK');
  expect(await screen.findByText('February')).toBeVisible();
});

test('the calendar opens again with the month that was confirmed, until it is left by Back', async () => {
  const app = await openCalendar();
  await press('Previous');
  await app.reply(FEBRUARY, month(day('09', 'APPROVED')));
  await press('Confirm');
  fireEvent.press(screen.getAllByRole('button', { name: 'Confirm' }).at(-1)!);
  // A reply without a list means that no day was too late.
  await app.reply('POST /ert/wforeservation/confirm', { status: 200, data: {} });
  await press('Back to WFO Reservation List');
  await press('Make a Reservation');
  expect(await screen.findByText('February')).toBeVisible();
  // Up to here February was remembered; Back clears it, and the present month is shown again.
  await press('Back');
  await press('Make a Reservation');
  expect(await screen.findByText('March')).toBeVisible();
});

test('reserved days that fail to load are not shown as none', async () => {
  const app = startApp([officeReservation]);
  await app.open({ name: 'WFOReservationContainer' });
  // The text for an empty list would claim something that this failed reply does not tell.
  await app.reply('GET /ert/wforeservation?confirmed=true', { status: 400 });
  await press('OK');
  expect(screen.queryByText(/You don't have WFO schedule yet/)).toBeNull();
});

test('the loader stays until a new day is shown, and Back works even if the reset fails', async () => {
  const app = await openCalendar();
  await press('9 March 2026');
  await choosePlace(app, '&selectedDate=2026-03-09');
  await press('Add to Reservation');
  // Below the limit no question comes, so the reservation is sent without Confirm.
  await app.reply(LIMIT, { status: 200, data: { weeklyLimitExceed: false } });
  await app.reply('POST /ert/wforeservation', { status: 200 });
  const [loader] = screen.getAllByText('Please wait');
  expect(loader).toBeVisible();
  // The loader outlasts the successful POST and ends with the reloaded month, which holds the new
  // day.
  await app.reply(MONTH, month(day('09', 'APPROVED')));
  await waitForElementToBeRemoved(() => screen.queryByText('Please wait'));

  await press('Back');
  await press('Yes');
  await app.reply('POST /ert/wforeservation/cancel', { status: 500 });
  await press('OK');
  expect(await screen.findByRole('button', { name: 'Make a Reservation' })).toBeVisible();
});

test('no alert suggests that a cancelled day is still reserved', async () => {
  const app = await openCalendar([day('09', 'NEEDAPPROVAL')]);
  await press('Remove 9th Mar 2026');
  await app.reply('DELETE /ert/wforeservation/09', { status: 200 });
  // The removal has succeeded and just the reload fails, so the message must speak of old data,
  // not of trying again.
  await app.reply(MONTH, { status: 500 });
  expect(await screen.findByText('This may be out of date.')).toBeVisible();
  expect(screen.queryByText('Do try again later.')).toBeNull();
});
