/*
 * Tests the health feature through a started app: actions go in, the requests they cause are
 * answered by hand, and the stored state, the alerts and the callbacks are checked. Because each
 * reply is given explicitly, a test can fix the order in which answers arrive. A thread through
 * the cases is the difference between a known "nothing" and a value that could not be loaded.
 */
import type { Tokens } from '@/core/app-actions';
import { setClock } from '@/core/clock';
import { startApp } from '@/main/testing';

import { health } from '.';
import * as actions from './actions';

const MODE = 'GET /ert/config';
const employee: Tokens = { accessToken: 'first', userType: 'AzureUser' };

/**
 * Waiting for the workers comes first, as an action dispatched before they listen would be missed.
 * slice is a function so that each call reads the present state and not an old snapshot.
 */
async function start(tokens = employee) {
  const app = startApp([health], tokens);
  await app.workersReady();
  return { ...app, slice: () => app.getState().healthReducer };
}

// The server replies false in both rows. The employee keeps that value, while the guest ends up
// with true and therefore gets the other list.
test.each([
  ['employees get the mode that the server chose', 'AzureUser', false, 'ERT_WORKING_STATUS'],
  ['guests always tell how they are', 'ExternalUser', true, 'ERT_WORKPLACE'],
] as const)('%s', async (_, userType, healthAssessment, list) => {
  const app = await start({ accessToken: 'first', userType });
  app.dispatch(actions.getErtWorkPlaces());
  // Until the mode is known it is not clear which list to ask for, so no request goes out. The
  // action is dispatched again below, after the mode has arrived.
  expect(app.sent).toEqual([]);

  app.dispatch(actions.getErtType());
  await app.reply(MODE, { status: 200, data: { healthAssessment: false } });
  expect(app.slice().ertType).toEqual({ healthAssessment });
  app.dispatch(actions.getErtWorkPlaces());
  await app.reply(`GET /appvalue/${list}`, { status: 200, data: [{ code: 'WFH' }] });
  expect(app.slice().ert_workplace).toEqual([{ code: 'WFH' }]);
});

const record = { healthStatus: 'GOOD' };
const working = { status: 'WFO', isSubmitted: true };

// A 400 is the answer that nothing exists, stored as false or as an empty object. A 500 or 503
// says nothing about the day, so the value stays undefined. A success without a record is unknown
// for the health, but means "none" for the working status.
test.each([
  ['health', 'record', { status: 200, data: record }, record],
  ['health', '400', { status: 400 }, false],
  ['health', 'failure', { status: 500 }, undefined],
  ['health', 'reply without a record', { status: 200 }, undefined],
  ['working status', 'record', { status: 200, data: working }, working],
  ['working status', '400', { status: 400 }, {}],
  ['working status', 'reply without a record', { status: 200, data: null }, {}],
  ['working status', 'failure', { status: 503 }, undefined],
])("today's %s after a %s", async (kind, _, reply, stored) => {
  const app = await start();
  const isHealth = kind === 'health';
  const value = () => app.slice()[isHealth ? 'dailyHealthData' : 'hybridReservationDetails'];
  app.dispatch(isHealth ? actions.getSubmittedHealthData() : actions.getWorkingStatus());
  expect(value()).toBeUndefined();
  await app.reply(isHealth ? 'GET /ert/health/myhealth' : 'GET /ert/working-status', reply);
  expect(value()).toEqual(stored);
  // A failed look-up stays silent, unlike a refused submission.
  expect(app.getState().appReducer.alert.show).toBe(false);
});

const sendHealth = (callBack = jest.fn()) =>
  actions.submitDailyHealthAssessment({ healthStatus: 'GOOD', workplace: 'WFH', callBack });

test('a look-up from before the submission cannot take it back', async () => {
  const app = await start();
  app.dispatch(actions.getSubmittedHealthData(), sendHealth());
  await app.reply('POST /ert/health', { status: 200, data: record });
  // This look-up was dispatched first but is answered last. Taken at face value, its 400 would
  // store false over the record that has just been submitted.
  await app.reply('GET /ert/health/myhealth', { status: 400 });
  expect(app.slice().dailyHealthData).toEqual(record);
});

test.each([
  ['its own words', { status: 400, message: 'The day is closed.' }, 'The day is closed.'],
  ['the general alert', { status: 500 }, 'Do try again later.'],
  ['no words of a gateway', '<html>Bad request</html>', 'Do try again later.'],
])('a refused submission is told in %s', async (_, reply, body) => {
  const app = await start();
  const callBack = jest.fn();
  // The second submission comes while the first is under way, so it causes neither a request nor a
  // callback of its own.
  app.dispatch(sendHealth(callBack), sendHealth(callBack));
  expect(app.sent).toHaveLength(1);
  await app.reply('POST /ert/health', reply, 400);
  expect(app.getState().appReducer.alert).toMatchObject({ show: true, body });
  // Comparing the whole list of calls proves both the argument and that there was just one call.
  expect(callBack.mock.calls).toEqual([[false]]);
  expect(app.slice().dailyHealthData).toBeUndefined();
});

test("yesterday's answer counts no more today, even if today's cannot be loaded", async () => {
  setClock('2026-03-05T17:00');
  const app = await start();
  app.dispatch(actions.getSubmittedHealthData());
  await app.reply('GET /ert/health/myhealth', { status: 200, data: record });
  setClock('2026-03-06T07:00');
  app.dispatch(actions.getSubmittedHealthData());
  // The failure brings no new value, so yesterday's record would still be there if the change of
  // day did not clear it. The result is undefined and not false, since today's answer is unknown.
  await app.reply('GET /ert/health/myhealth', { status: 503 });
  expect(app.slice().dailyHealthData).toBeUndefined();
});

// Each row holds the stored location, then the coordinates expected with the health, then those
// with the status. A missing coordinate is sent as an empty text with the health and left out of
// the status. A numeric 0 becomes an empty text in the former and '0' in the latter. The tiny 1e-7
// becomes '0' in both, not a text with an exponent.
test.each([
  [{}, { latitude: '', longitude: '' }, {}],
  [
    { latitude: '0.0', longitude: '0.0' },
    { latitude: '0.0', longitude: '0.0' },
    { latitude: '0.0', longitude: '0.0' },
  ],
  [
    { latitude: -6.2, longitude: 0 },
    { latitude: '-6.2', longitude: '' },
    { latitude: '-6.2', longitude: '0' },
  ],
  [
    { latitude: 1e-7, longitude: 109.25 },
    { latitude: '0', longitude: '109.25' },
    { latitude: '0', longitude: '109.25' },
  ],
] as const)('%j is sent as %j with the health, as %j with the status', async (at, ...sent) => {
  const app = await start();
  const status = { status: 'WFO', reason: '' } as const;
  // The location has to be stored before the health is sent, because that action carries no
  // coordinates. The status action gets them directly.
  app.dispatch(
    actions.setLocationData(at),
    sendHealth(),
    actions.submitWorkingStatus({ method: 'POST', ...status, ...at, callBack: jest.fn() }),
  );
  // The bodies are compared in the order of dispatch, the health before the status.
  expect(app.bodies).toEqual([
    { healthStatus: 'GOOD', workplace: 'WFH', ...sent[0] },
    { ...status, ...sent[1] },
  ]);
});

test('a withdrawn status leaves none, a refused withdrawal leaves it', async () => {
  const app = await start();
  const callBack = jest.fn();
  // Puts a status in place without a request, so that there is something to withdraw.
  app.dispatch(actions.setWorkingStatus({ status: 'WFH' }));
  app.dispatch(actions.submitWorkingStatus({ method: 'DELETE', callBack }));
  await app.reply('DELETE /ert/working-status', { status: 500 });
  expect(app.slice().hybridReservationDetails).toEqual({ status: 'WFH' });
  expect(callBack).not.toHaveBeenCalled();

  app.dispatch(actions.submitWorkingStatus({ method: 'DELETE', callBack }));
  await app.reply('DELETE /ert/working-status', { status: 200 });
  // The empty object is the known absence of a status; undefined would mean that it has not been
  // loaded.
  expect(app.slice().hybridReservationDetails).toEqual({});
  // The same mock serves both attempts, so one call in total belongs to the successful one.
  expect(callBack).toHaveBeenCalledTimes(1);
});

test.each([
  ['the emergency team counts everybody', ['ROLE_USER', 'ERT_TEAM'], 'All'],
  ['a leader counts the team', ['ROLE_USER'], 'MyTeam'],
])('%s', async (_, role, whose) => {
  const app = await start({ ...employee, role });
  app.dispatch(actions.getMemberCounts());
  await app.reply(`GET /dashboard/${whose}HealthSubCount`, { status: 200, data: 3 });
  await app.reply(`GET /dashboard/${whose}HealthNotSubCount`, { status: 200, data: 2 });
  await app.reply(`GET /dashboard/${whose}HealthyCount`, { status: 200, data: 4 });
  // A reply without data counts as 0. The total below is 3 + 2 = 5, made from the two submission
  // counts and not from the 4 healthy members.
  await app.reply(`GET /dashboard/${whose}UnwellCount`, { status: 200 });
  expect(app.slice()).toMatchObject({
    totalMemberCount: 5,
    submitMemberCount: 3,
    notSubmitMemberCount: 2,
    healthyMemberCount: 4,
    unwellMemberCount: 0,
  });
});

// A reported 0 must survive as 0, while a reply without the number gives -1 for "not known".
test.each([
  [{ status: 200, data: { memberReserved: 0 } }, 0],
  [{ status: 200, data: {} }, -1],
])('the reply %j gives %i reserved days', async (reply, count) => {
  const app = await start();
  app.dispatch(actions.getReservationCount());
  await app.reply('GET /ert/wforeservation/countsubordinate', reply);
  expect(app.slice().reservationCount).toBe(count);
});

test('a refused code goes back to the scanner, not to an alert', async () => {
  const app = await start();
  const callback = jest.fn();
  const data = { qrCode: 'a', date: '2026-03-05 08:00:00', latitude: '1', longitude: '2' };
  app.dispatch(actions.submitQRData({ data, callback }));
  await app.reply('POST /ert/wfo/scan', { status: 400, message: 'Unknown' });
  // The scanner shows the refusal itself, so it gets the server's message through the callback and
  // the general alert stays closed.
  expect(callback).toHaveBeenCalledWith({ isError: true, message: 'Unknown' });
  expect(app.getState().appReducer.alert.show).toBe(false);
});

test('the saved mood is read anew, since others may add to it', async () => {
  const app = await start();
  const callback = jest.fn();
  const mood = { moodType: 'SAD', submitType: 'ANONYMOUS', remark: '' } as const;
  app.dispatch(actions.requestToSaveUserMood({ ...mood, callback }));
  await app.reply('POST /cms/mood/mymood', { status: 200, data: mood });
  // The callback has already run here, before the second look-up is answered, so the user need not
  // wait for it.
  expect(callback).toHaveBeenCalled();
  const contactInformation = { phone: '021' };
  // Only this reply holds the contact details. Storing the reply to the submission alone would
  // leave them out.
  await app.reply('GET /cms/mood/mymood', { status: 200, data: { ...mood, contactInformation } });
  expect(app.slice().mood).toEqual({ ...mood, contactInformation });
});
