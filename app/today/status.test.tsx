/*
 * Runs the daily reports against a started app whose backend the test plays. Actions are
 * dispatched, reply answers a request named by its method and path, and the selectors then tell
 * what the store holds. Because the test picks the order of the replies, it can let an older one
 * come late. A screen is shown only where text on it is looked for.
 */
import { screen } from '@testing-library/react-native';

import { Text } from '@/components/text/Typography';
import { setClock } from '@/core/clock';
import type { Tokens } from '@/core/session/session-actions';
import { startApp } from '@/main/testing';

import * as actions from './actions';
import { dailyHealthSelector, moodSelector, workingStatusSelector } from './selectors';
import { useWorkPlaces } from './use-work-places';

const employee: Tokens = { accessToken: 'first', userType: 'AzureUser' };

const Places = () => <Text>{useWorkPlaces().places?.map(({ code }) => code)}</Text>;

/**
 * Adds two readers to the app. They are functions, since the selectors have to see the state and
 * the day at the moment of each call.
 */
async function start(tokens = employee) {
  const app = startApp([], tokens);
  await app.workersReady();
  return {
    ...app,
    health: () => dailyHealthSelector(app.getState()),
    status: () => workingStatusSelector(app.getState()),
  };
}

test.each([
  ['employees get the mode that the server chose', 'AzureUser', 'ERT_WORKING_STATUS'],
  ['guests always report their health', 'ExternalUser', 'ERT_WORKPLACE'],
] as const)('%s', async (_, userType, list) => {
  const app = await start({ accessToken: 'first', userType });
  app.show(<Places />);
  // The server's choice is the same in both cases. With false, an employee gets ERT_WORKING_STATUS
  // while a guest still gets ERT_WORKPLACE, so the user type outranks the reply.
  await app.reply('GET /ert/config', { status: 200, data: { healthAssessment: false } });
  await app.reply(`GET /appvalue/${list}`, { status: 200, data: [{ code: 'WFH' }] });
  expect(screen.getByText('WFH')).toBeVisible();
  expect(app.sent).toHaveLength(2);
});

const record = { healthStatus: 'GOOD' };
const working = { status: 'WFO', isSubmitted: true };

// A 400 and a reply without data both mean that nothing was reported, stored as false for the
// health and as {} for the working status. A server error proves nothing, so the value stays
// undefined, as before the reply.
test.each([
  ['health', 'record', { status: 200, data: record }, record],
  ['health', '400', { status: 400 }, false],
  ['health', 'failure', { status: 500 }, undefined],
  ['health', 'reply without a record', { status: 200 }, false],
  ['working status', 'record', { status: 200, data: working }, working],
  ['working status', '400', { status: 400 }, {}],
  ['working status', 'reply without a record', { status: 200, data: null }, {}],
  ['working status', 'failure', { status: 503 }, undefined],
])("today's %s after a %s", async (kind, _, reply, stored) => {
  const app = await start();
  const isHealth = kind === 'health';
  const value = isHealth ? app.health : app.status;
  app.show(<></>);
  app.dispatch(isHealth ? actions.getSubmittedHealthData() : actions.getWorkingStatus());
  expect(value()).toBeUndefined();
  await app.reply(isHealth ? 'GET /ert/health/myhealth' : 'GET /ert/working-status', reply);
  expect(value()).toEqual(stored);
  expect(screen.queryByText('Do try again later.')).toBeNull();
});

const sendHealth = (callBack = jest.fn()) =>
  actions.submitDailyHealthAssessment({ healthStatus: 'GOOD', workplace: 'WFH', callBack });

test('a late reply to an earlier load does not overwrite a submission', async () => {
  const app = await start();
  app.dispatch(actions.getSubmittedHealthData(), sendHealth());
  await app.reply('POST /ert/health', { status: 200, data: record });
  // This load was asked for before the submission. Its 400 would store false, and the record just
  // sent would seem never to have been made.
  await app.reply('GET /ert/health/myhealth', { status: 400 });
  expect(app.health()).toEqual(record);
});

test.each([
  ['its own words', { status: 400, message: 'The day is closed.' }, 'The day is closed.'],
  ['the general alert', { status: 500 }, 'Do try again later.'],
  ['no words of a gateway', '<html>Bad request</html>', 'Do try again later.'],
])('a refused submission is told in %s', async (_, reply, body) => {
  const app = await start();
  const callBack = jest.fn();
  app.show(<></>);
  app.dispatch(sendHealth(callBack), sendHealth(callBack));
  // The second submission is dropped while the first is under way, so one request goes out and the
  // callback is called once, not twice.
  expect(app.sent).toHaveLength(1);
  await app.reply('POST /ert/health', reply, 400);
  expect(screen.getByText(body)).toBeVisible();
  expect(callBack.mock.calls).toEqual([[false]]);
  expect(app.health()).toBeUndefined();
});

test("yesterday's answers do not count today, even before today's have loaded", async () => {
  setClock('2026-03-05T17:00');
  const app = await start();
  app.dispatch(actions.saveDailyHealthAssessment({ healthStatus: 'GOOD' }));
  app.dispatch(actions.setWorkingStatus({ status: 'WFO' }));
  expect([app.health(), app.status()]).toEqual([record, { status: 'WFO' }]);
  setClock('2026-03-06T07:00');
  expect([app.health(), app.status()]).toEqual([undefined, undefined]);
  app.dispatch(actions.setWorkingStatus({ status: 'WFH' }));
  // Both answers share one stored day. Saving a status moves that day to the 6th, so the health
  // answer of the 5th has to be dropped with it, or it would count as today's.
  expect([app.health(), app.status()]).toEqual([undefined, { status: 'WFH' }]);
});

test('of two loads, the newer counts', async () => {
  const app = await start();
  app.dispatch(actions.getWorkingStatus(), actions.getWorkingStatus());
  await app.reply('GET /ert/working-status', { status: 400 });
  await app.reply('GET /ert/working-status', { status: 200, data: working });
  expect(app.status()).toEqual(working);
});

// The health is sent with '' for a missing axis, the status without that axis. The number 0 counts
// as missing in the first, though the text '0.0' does not. 1e-7 goes out as '0', not in the
// exponent form that String would give it.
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
  // The health takes its position from the store, so the location has to be set first; the status
  // carries its own.
  app.dispatch(
    actions.setLocationData(at),
    sendHealth(),
    actions.submitWorkingStatus({ method: 'POST', ...status, ...at, callBack: jest.fn() }),
  );
  expect(app.bodies).toEqual([
    { healthStatus: 'GOOD', workplace: 'WFH', ...sent[0] },
    { ...status, ...sent[1] },
  ]);
});

test('a withdrawn status is removed, unless the withdrawal is refused', async () => {
  const app = await start();
  const callBack = jest.fn();
  app.dispatch(actions.setWorkingStatus({ status: 'WFH' }));
  app.dispatch(actions.submitWorkingStatus({ method: 'DELETE', callBack }));
  await app.reply('DELETE /ert/working-status', { status: 500 });
  expect(app.status()).toEqual({ status: 'WFH' });
  // Unlike a refused health submission, which calls back with false, a refused withdrawal does not
  // call back at all.
  expect(callBack).not.toHaveBeenCalled();

  app.dispatch(actions.submitWorkingStatus({ method: 'DELETE', callBack }));
  await app.reply('DELETE /ert/working-status', { status: 200 });
  expect(app.status()).toEqual({});
  expect(callBack).toHaveBeenCalledTimes(1);
});

test('a refused code is reported to the scanner, not by an alert', async () => {
  const app = await start();
  const callback = jest.fn();
  app.show(<></>);
  const data = { qrCode: 'a', date: '2026-03-05 08:00:00', latitude: '1', longitude: '2' };
  app.dispatch(actions.submitQRData({ data, callback }));
  await app.reply('POST /ert/wfo/scan', { status: 400, message: 'Unknown' });
  expect(callback).toHaveBeenCalledWith({ isError: true, message: 'Unknown' });
  expect(screen.queryByText('Do try again later.')).toBeNull();
});

test('the mood is reloaded after saving, since the server adds to it', async () => {
  const app = await start();
  const callback = jest.fn();
  const mood = { moodType: 'SAD', submitType: 'ANONYMOUS', remark: '' } as const;
  app.dispatch(actions.requestToSaveUserMood({ ...mood, callback }));
  await app.reply('POST /cms/mood/mymood', { status: 200, data: mood });
  expect(callback).toHaveBeenCalled();
  const contactInformation = { phone: '021' };
  // The contact information is not part of what was saved. It reaches the store only through this
  // second request, which the app sends by itself after the save.
  await app.reply('GET /cms/mood/mymood', { status: 200, data: { ...mood, contactInformation } });
  expect(moodSelector(app.getState())).toEqual({ ...mood, contactInformation });
});
