/*
 * Checks when a beacon near the phone checks the user in at the office, by running the beacon
 * component in a started app with faked platform parts. Each test opens home with a given working
 * status, brings a beacon near, and counts the check-in requests sent so far. Requests stay
 * unanswered until the test replies to them, so the time between request and answer can be tested
 * as well.
 */
import { screen } from '@testing-library/react-native';
import { act } from 'react';

import { setClock } from '@/core/clock';
import { officeReservation } from '@/features/office-reservation';
import { unwellQuestionnaire } from '@/features/unwell-questionnaire';
import { press, startApp } from '@/main/testing';
import { bringBeaconNear } from '@/platform/beacons/fake';
import { bluetooth } from '@/platform/bluetooth';
import { foregroundService } from '@/platform/foreground-service';
import { permissions } from '@/platform/permissions';
import { phoneSettings } from '@/platform/phone-settings';
import {
  saveDailyHealthAssessment,
  setErtType,
  setWorkingStatus,
  submitWorkingStatus,
} from '@/today/actions';
import { turnTo, wakeAt } from '@/today/testing';

import { home } from '.';
import { OfficeBeacons } from './components/OfficeBeacons';

const beacon = { uuid: 'ABC', major: 100, minor: 1 };
const POST = 'POST /ert/wfo/ai-scan-ble';
const good = (data?: unknown) => ({ status: 200, data });

/**
 * Without an argument the working status is not set at all, which differs from false: it stands
 * for a status that is not known yet. The clock is set before the app starts, so that the day is
 * fixed from the beginning.
 */
async function openHome(isSubmitted?: boolean) {
  setClock('2026-03-05T09:00');
  const features = [home, officeReservation, unwellQuestionnaire];
  const app = startApp(features, { accessToken: 'first', userType: 'AzureUser' });
  app.dispatch(setErtType({ healthAssessment: false }));
  if (isSubmitted !== undefined) app.dispatch(setWorkingStatus({ isSubmitted }));
  const view = app.show(<OfficeBeacons />);
  await app.workersReady();
  // A function and not a number, because tests count again after further steps.
  const checkIns = () => app.sent.filter((line) => line.startsWith(POST)).length;
  return { app, view, checkIns };
}
const goNear = (minor = 1) => act(async () => bringBeaconNear({ ...beacon, minor }));

// Clears the recorded calls, so that the counts of calls to the fakes start at zero in each test.
beforeEach(() => void jest.clearAllMocks());

// The status is unsubmitted but the health report is in: such a report does not count as being
// checked in.
test('a beacon checks in a user who has only reported their health', async () => {
  const { app, checkIns } = await openHome(false);
  app.dispatch(setErtType({ healthAssessment: true }));
  app.dispatch(saveDailyHealthAssessment({ healthStatus: 'GOOD' }));
  await goNear();
  expect(checkIns()).toBe(1);
});

// The second approach comes while the first request is unanswered, and still just one body is
// sent. After the withdrawal the status is open again, yet the count stays at 1: the beacon must
// not undo at once what the user has just changed.
test('a beacon checks in once a day, and the status can be changed', async () => {
  const { app, checkIns } = await openHome(false);
  await goNear();
  await goNear();
  expect(app.bodies).toEqual([{ deviceId: 'ABC', major: 100, minor: 1, status: 'WFO' }]);
  await app.reply(POST, good({ building: 'Tower', floor: '3' }));
  expect(screen.getByText(/in the office \(Tower, floor: 3\) area/)).toBeVisible();
  await app.reply('GET /ert/working-status', good({ status: 'WFO', isSubmitted: true }));

  await press('Change Working Status');
  await press('Yes');
  await app.reply('DELETE /ert/working-status', good());
  expect(app.visited).toEqual(['HealthDashboard', 'HealthSubmission']);
  await goNear();
  expect(checkIns()).toBe(1);
});

test('a beacon checks in on the next day, too, if home has stayed open', async () => {
  const { app, checkIns } = await openHome(false);
  await goNear();
  await app.reply(POST, good());
  // The status of the new day has to be reported as unsubmitted, too, since a submitted or unknown
  // one prevents a check-in.
  wakeAt('2026-03-06T08:00');
  app.dispatch(setWorkingStatus({ isSubmitted: false }));
  await act(async () => undefined);
  await goNear();
  expect(checkIns()).toBe(2);
});

test.each([[true], [undefined]])(
  "a beacon does not check in while today's status is: submitted %s",
  async (isSubmitted) => {
    const { checkIns } = await openHome(isSubmitted);
    await goNear();
    expect(checkIns()).toBe(0);
  },
);

// Withdrawing stores today as the check-in day, which holds the beacon back. Becoming active
// without having been in the background does not lift this; going to the background and returning
// does.
test('a beacon checks in who has withdrawn the status only after they have left the app', async () => {
  const { app, checkIns } = await openHome(true);
  app.dispatch(submitWorkingStatus({ method: 'DELETE', callBack: () => undefined }));
  await app.reply('DELETE /ert/working-status', good());
  turnTo('active');
  await goNear();
  expect(checkIns()).toBe(0);
  turnTo('background');
  turnTo('active');
  await act(async () => undefined);
  await goNear();
  expect(checkIns()).toBe(1);
});

// Two approaches give one request while the first is unanswered. After the refusal the same two
// approaches add exactly one more, which makes 2.
test("a shop's beacon, which is refused, does not keep the office's from being tried", async () => {
  const { app, checkIns } = await openHome(false);
  await goNear(7);
  await goNear();
  expect(checkIns()).toBe(1);
  await app.reply(POST, { status: 400 });
  await goNear(7);
  await goNear();
  expect(checkIns()).toBe(2);
});

test('a refused check-in fails quietly, and is tried again when home is opened again', async () => {
  const { app, view, checkIns } = await openHome(false);
  await goNear();
  await app.reply(POST, { status: 400 });
  expect(screen.queryByRole('alertdialog')).toBeNull();
  // The app and its store stay the same and just the component is new, so a refusal must not
  // outlast the component.
  view.unmount();
  app.show(<OfficeBeacons />);
  await act(async () => undefined);
  await goNear();
  expect(checkIns()).toBe(2);
});

test.each([
  ['the location', 'blocked', 1],
  ['Bluetooth', 'granted', 0],
] as const)(
  'a user who refuses %s is not checked in (location: %s)',
  async (_, location, count) => {
    // These answers hold for one call each; later calls get the fake's usual answer. With the
    // location granted, the refusal concerns Bluetooth, and no alert about the location may
    // appear.
    jest.mocked(permissions.request).mockResolvedValueOnce('blocked');
    jest.mocked(permissions.check).mockResolvedValueOnce(location);
    const { checkIns } = await openHome(false);
    expect(screen.queryAllByText('Location permission disabled!')).toHaveLength(count);
    await goNear();
    expect(checkIns()).toBe(0);
    expect(foregroundService.start).not.toHaveBeenCalled();
  },
);

// If the phone cannot switch Bluetooth on, the user is asked to do it in the settings. A user who
// has just refused is not asked again, so the settings stay closed.
test.each([
  ['unavailable', 1],
  ['refused', 0],
] as const)('when switching Bluetooth on is %s it asks %d times', async (problem, count) => {
  jest.mocked(bluetooth.isOn).mockResolvedValueOnce(false);
  jest.mocked(bluetooth.switchOn).mockResolvedValueOnce({ problem });
  const { app } = await openHome(false);
  await app.reply('GET /user/myMenu', good([]));
  expect(screen.queryAllByText(/^Your Bluetooth is detected as inactive/)).toHaveLength(count);
  if (count > 0) await press('Go to Settings');
  expect(phoneSettings.open).toHaveBeenCalledTimes(count);
});

test('the search and the service end with home', async () => {
  const { view, checkIns } = await openHome(false);
  expect(foregroundService.start).toHaveBeenCalledTimes(1);
  view.unmount();
  // The beacon comes near after home has gone: a count of 0 shows that nobody listens any more.
  await goNear();
  expect(foregroundService.stop).toHaveBeenCalledTimes(1);
  expect(checkIns()).toBe(0);
});
