/*
 * Drives the daily health, status, leave and mood screens through a started app, and checks the
 * records that it keeps: requests sent, their bodies and screens visited. A test starts the app in
 * one of two modes, shows a single screen, then alternates presses with server replies. The order
 * matters, because a reply answers a request that an earlier step has caused, and the next screen
 * is checked after the reply that leads to it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';

import type { Tokens } from '@/core/session/session-actions';
import { officeScan } from '@/features/office-scan';
import { startApp } from '@/main/testing';
import * as actions from '@/today/actions';

import { health } from '.';
import HealthSubmissionContainer from './screens/HealthSubmissionContainer';
import MoodSubmissionContainer from './screens/MoodSubmissionContainer';
import OnLeaveSubmissionContainer from './screens/OnLeaveSubmissionContainer';
import QRScanStatusDetailContainer from './screens/QRScanStatusDetailContainer';

const ayu: Tokens = { accessToken: 'first', userType: 'AzureUser' };
const good = (data?: unknown) => ({ status: 200, data });
const place = (code: string) => ({ code, descriptionEN: code, descriptionID: code });
/**
 * `MOON` is still offered as a button, but the first test expects a tap on it to send nothing and
 * open nothing.
 */
const places = ['WFH', 'WFO', 'MOBILE', 'LEAVE', 'SICK', 'MOON'].map(place);

/**
 * The mode is set after the workers are ready and before a screen is shown, so the first render
 * already knows it. Without an argument, the app posts to the working-status path.
 */
const start = async (healthAssessment = false) => {
  const app = startApp([health, officeScan], ayu);
  await app.workersReady();
  app.dispatch(actions.setErtType({ healthAssessment }));
  return app;
};
/**
 * `getByRole` throws unless exactly one button matches, so a press also checks that the button is
 * there.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

const POSTS = { health: 'POST /ert/health', status: 'POST /ert/working-status' };

test.each([
  [true, 'WFH', POSTS.health, []],
  [true, 'WFO', POSTS.health, ['SelfAssessmentIntro']],
  [true, 'LEAVE', POSTS.health, []],
  [true, 'SICK', undefined, []],
  [false, 'WFO', POSTS.status, ['QRScanStatusDetailContainer']],
  [false, 'LEAVE', undefined, ['ON_LEAVE_SUBMISSION']],
  [false, 'SICK', undefined, []],
  [false, 'MOON', undefined, []],
])(
  'with the health told daily: %s, a tap on %s sends %s',
  async (isCallTree, code, line, visited) => {
    const app = await start(isCallTree);
    app.show(<HealthSubmissionContainer />);
    await app.reply('GET /appvalue', good(places));
    const choice = screen.getByRole('button', { name: code });
    fireEvent.press(choice);
    // A second tap before the reply must not send a second request, so the list below holds one
    // line at most.
    if (line) fireEvent.press(choice);
    // The first entry is the request for the places, so it is cut off.
    expect(app.sent.slice(1)).toEqual(line ? [`${line} Bearer first`] : []);
    if (line) await app.reply(line, good({}));
    expect(app.visited).toEqual(visited);
  },
);

test('a refused status raises an alert, and can be sent again', async () => {
  const app = await start();
  app.show(<HealthSubmissionContainer />);
  await app.reply('GET /appvalue/ERT_WORKING_STATUS', { status: 503 });
  press('Retry');
  await app.reply('GET /appvalue/ERT_WORKING_STATUS', good(places));
  press('WFO');
  await app.reply(POSTS.status, { status: 500 });
  press('OK');
  expect(app.visited).toEqual([]);
  fireEvent.press(await screen.findByRole('button', { name: 'WFO' }));
  // No position has been set in this test, so both coordinates go out as '0.0'. The repeated tap
  // must send the same body again.
  expect(app.bodies).toEqual(
    Array(2).fill({ status: 'WFO', reason: '', latitude: '0.0', longitude: '0.0' }),
  );
});

test('another leave needs a reason, which is kept after a refusal and after another choice', async () => {
  const app = await start();
  app.show(<OnLeaveSubmissionContainer />);
  const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
  const submit = () => screen.getByRole('button', { name: 'Submit' });
  choose('Other');
  expect(submit()).toBeDisabled();
  // The radio and the text field share the label 'Other'; the second match is the field.
  const type = (text: string) => fireEvent.changeText(screen.getAllByLabelText('Other')[1], text);
  // Blank text does not count as a reason, and neither does text that starts with a line break.
  ['  ', '\nMoving'].forEach((text) => {
    type(text);
    expect(submit()).toBeDisabled();
  });
  type('Moving');
  fireEvent.press(submit());
  await app.reply(POSTS.status, { status: 500 });
  press('OK');
  fireEvent.press(await screen.findByRole('radio', { name: 'Sick Leave' }));
  choose('Other');
  expect(screen.getByDisplayValue('Moving')).toBeVisible();
  choose('Sick Leave');
  fireEvent.press(submit());
  // The typed reason stays in the form but is not sent with another choice: 'Sick Leave' goes out
  // with its own label as the reason.
  expect(app.bodies).toEqual([
    { status: 'OTHER', reason: 'Moving' },
    { status: 'SICK', reason: 'Sick Leave' },
  ]);
  await app.reply(POSTS.status, good({}));
  expect(app.visited).toEqual(['QRScanStatusDetailContainer']);
});

test('on a new day the status page has no status, and leads to the form', async () => {
  const app = await start();
  app.show(<QRScanStatusDetailContainer />);
  // Status 400 is taken as having no status yet rather than as a failure, so the page offers
  // Check-In.
  await app.reply('GET /ert/working-status', { status: 400 });
  press('Check-In');
  await act(async () => undefined);
  expect(app.visited).toEqual(['HealthSubmission']);
});

test.each([
  [true, { isGood: true }, ['HealthSubmission']],
  [true, { isGood: false }, ['UnwellQuestionnaire']],
  [false, { isGood: false }, ['HealthSubmission']],
  [true, { bypassQuickLinkShortcut: true }, []],
] as const)(
  'with the health told daily: %s, a mood with %j leads to %j',
  async (mode, params, to) => {
    const app = await start(mode);
    app.show(<MoodSubmissionContainer route={{ params }} />);
    const submit = screen.getByRole('button', { name: 'Submit' });
    const remark = screen.getByPlaceholderText('Type Description here');
    // 301 characters are one too many and block Submit even with a mood chosen; 300 are accepted.
    fireEvent.changeText(remark, 'x'.repeat(301));
    fireEvent.press(screen.getByRole('radio', { name: 'Sad' }));
    expect(screen.getByText('Cannot exceed more than 300 characters')).toBeVisible();
    expect(submit).toBeDisabled();
    fireEvent.changeText(remark, 'x'.repeat(300));
    fireEvent.press(screen.getByRole('checkbox', { name: 'Set as anonymous' }));
    fireEvent.press(submit);
    fireEvent.press(submit);
    expect(app.bodies).toEqual([
      { moodType: 'SAD', submitType: 'NOT_ANONYMOUS', remark: 'x'.repeat(300) },
    ]);
    await app.reply('POST /cms/mood/mymood', good({ moodType: 'SAD' }));
    // 'Sad' is chosen in each row, so the mode and the route's parameters decide the target, not
    // the mood.
    expect(app.visited).toEqual(to);
  },
);

test.each([
  ['WFRO', false, ['Work From Regional Office', 'Not Scanned', 'Scan QR', /Leader/], [/success f/]],
  ['WFO', true, ['Work From Office', 'Scanned', /allowed to enter/], ['Scan QR', /Leader/]],
  ['SICK', false, ['On Leave', /Leader/, /success factors/, /allowed to leave/], ['QR Code :']],
  ['MOBILE', false, [/^Mobile Working/, /Leader/], [/success factors/]],
  ['WFH', false, [/allowed to work from home/], ['QR Code :', /Leader/]],
  ['MOON', false, [/^ - $/], [/Congrats/, /Regional/]],
])('shows %s, scanned: %s', async (status, isScanned, shown, missing) => {
  const app = await start();
  app.show(<QRScanStatusDetailContainer />);
  await app.reply('GET /ert/working-status', good({ status, isScanned, validDate: '2026-03-05' }));
  expect(screen.getByText('05 March 2026')).toBeVisible();
  // By default the library trims a text and joins runs of spaces before it matches. Returning the
  // text untouched lets /^ - $/ find the spaces at both ends.
  const exactly = { normalizer: (text: string) => text };
  shown.forEach((text) => expect(screen.getByText(text, exactly)).toBeVisible());
  missing.forEach((text) => expect(screen.queryByText(text, exactly)).toBeNull());
});

test('a status is withdrawn before another is chosen, unless that is refused', async () => {
  const app = await start();
  app.show(<QRScanStatusDetailContainer />);
  await app.reply('GET /ert/working-status', good({ status: 'WFH' }));
  const withdraw = async () => {
    press('Change Working Status');
    press('Yes');
    await act(async () => undefined);
  };
  // After the refusal the old status must still be shown and the form must stay closed; the
  // second, accepted withdrawal opens it.
  await withdraw();
  await app.reply('DELETE /ert/working-status', { status: 500 });
  press('OK');
  expect(app.visited).toEqual([]);
  expect(await screen.findByText('Work From Home')).toBeVisible();
  await withdraw();
  await app.reply('DELETE /ert/working-status', good());
  expect(app.visited).toEqual(['HealthSubmission']);
});
