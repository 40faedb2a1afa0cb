/*
 * Exercises the mentoring feature through the whole app rather than through single functions. The
 * tests start the app with the `mentoring` module, then either dispatch an action directly or open
 * screens and press buttons. `reply` plays the server: it names the awaited request, sometimes
 * just by its beginning such as 'DELETE', and gives the answer. What counts is what comes out:
 * calls of the callback, text on the screen, open routes and the requests in `sent` and `bodies`.
 * Steps are order-sensitive, because a reply belongs to a request that the step before it has
 * caused.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { now } from '@/core/clock';
import { navigateToMentoringDashboard } from '@/core/navigation/destinations';
import { navigationRef } from '@/core/navigation/navigation';
import { openScreens, press, startApp } from '@/main/testing';
import { files } from '@/platform/files';
import { photo } from '@/platform/files/fake';

import { mentoring } from '.';
import * as actions from './actions';
import { SessionImagePicker } from './components/SessionImagePicker';
import type { NewSession } from './types';

/**
 * Waits for the general alert: `findByText` retries until the text appears and rejects if it never
 * does, so it has to be awaited.
 */
const problem = () => screen.findByText(/there seems be some problem/);

/**
 * A complete body for creating a session, and also the base for server answers, which add an `id`
 * and replace what a test cares about. Its dates are fixed, so tests that need a session still to
 * come put in their own `startDatetime`.
 */
const session: NewSession = {
  categoryId: 'c1',
  image: '1',
  name: 'Plan',
  description: 'About plans',
  keywords: ['a', 'b', 'c'],
  startDatetime: '2026-03-05 10:00:00',
  endDatetime: '2026-03-05 11:00:00',
  attendees: 'UNLIMITED',
  noAttendees: 0,
  sessionType: 'MENTORING',
  classType: '',
  location: 'OFFLINE_KIVO',
  meetingRoomId: 'toba',
};

/**
 * For tests of actions alone: the empty fragment mounts no mentoring screen that could load data
 * by itself. Each call makes a new mock, so calls are not counted across tests.
 */
const start = () => {
  const app = startApp([mentoring]);
  app.show(<></>);
  return { ...app, callback: jest.fn() };
};

// Status 400 with code 70004 means that the user has no profile, which is a valid result: the
// callback gets empty `data`. Status 500 leaves the question open, so the callback must stay
// silent. Both halves share one mock, so the first check has to come before the second request.
test('a missing profile is not the same as a failed one', async () => {
  const { dispatch, reply, callback } = start();
  dispatch(actions.requestMentorProfile({ callback }));
  await reply('GET /cms/mentoring/asmentor', { status: 500 });
  expect(callback).not.toHaveBeenCalled();
  dispatch(actions.requestMentorProfile({ callback }));
  await reply('GET /cms/mentoring/asmentor', { status: 400, errorCode: 70004 });
  expect(callback).toHaveBeenCalledWith(expect.objectContaining({ data: {} }));
});

// Code 110005 reaches the callback, so that the form can explain it. Code 70009 does not, and
// raises the alert instead. Comparing the whole list of calls with `[[110005]]` also proves that
// the second refusal never got to the callback.
test('the form explains a taken room, and a general alert every other refusal', async () => {
  const { dispatch, reply, callback } = start();
  const refuse = async (errorCode: number) => {
    dispatch(actions.requestToCreateSession({ body: session, callback }));
    await reply('POST /cms/mentoring/asmentor/session', { status: 400, errorCode });
  };
  await refuse(110005);
  await refuse(70009);
  expect(callback.mock.calls).toEqual([[110005]]);
  expect(await problem()).toBeVisible();
});

// A 504 leaves it unknown whether the session was stored. Repeating the same body first looks the
// session up with a GET and takes the match as success. With the name changed to 'Better plan' the
// old attempt is no answer to the new request, so a second POST goes out directly.
test.each([
  ['is sent once', {}, 'GET /cms/mentoring/asmentor/session?'],
  ['is sent when it was changed since, and never cancelled', { name: 'Better plan' }, 'POST'],
])('after a lost answer a session %s', async (_, change, next) => {
  const { dispatch, reply, sent, callback } = start();
  dispatch(actions.requestToCreateSession({ body: session, callback }));
  await reply('POST /cms/mentoring/asmentor/session', '<html>', 504);
  dispatch(actions.requestToCreateSession({ body: { ...session, ...change }, callback }));
  await reply(next, { status: 200, data: [{ ...session, id: '5' }] });
  // One call without arguments is success. The lost answer itself must not have called back, or
  // there would be two entries.
  expect(callback.mock.calls).toEqual([[]]);
  // POST and GET in the first case, POST and POST in the second. A third request would be a
  // duplicate creation or a cancellation.
  expect(sent).toHaveLength(2);
});

test('a failed upload of a cover shows an alert and no picture', async () => {
  const { dispatch, reply, callback } = start();
  const file = { path: 'file:///a/b.png', mime: 'image/png', name: 'b.png' };
  // Sends the same file each time, so the answer alone decides between the alert and the callback
  // with id and address.
  const upload = async (answer: object) => {
    dispatch(actions.requestToUploadSessionImage({ file, callback }));
    await reply('POST /cms/mentoring/session/image', answer);
  };
  await upload({ status: 413 });
  expect(callback).not.toHaveBeenCalled();
  expect(await problem()).toBeVisible();
  await upload({ status: 200, data: { imageId: '1', imageUrl: 'https://x/1' } });
  expect(callback).toHaveBeenCalledWith('1', 'https://x/1');
});

// The rows mark the edges of the rules. The GIF of 2e7 bytes breaks both, and the type is what
// gets reported. The size limit is exclusive: 10,000,000 bytes are refused and 9,999,999 pass. The
// type is compared without regard to case.
test.each([
  [{ mime: 'image/gif', size: 2e7 }, 'Invalid Image Type'],
  [{ mime: 'image/png', size: 10_000_000 }, 'Image size is too large'],
  [{ mime: 'IMAGE/PNG', size: 9_999_999 }, undefined],
])('a cover of %j', async (kind, refusal) => {
  const app = startApp([mentoring]);
  app.show(<SessionImagePicker onChange={jest.fn()} disabled={false} />);
  await app.workersReady();
  // Replaces the picked picture for one call only, keeping the other fields of the fake `photo`.
  jest.mocked(files.picture).mockResolvedValueOnce({ value: { ...photo, ...kind } });
  await act(async () => fireEvent.press(screen.getByRole('button')));
  if (refusal) expect(screen.getByText(refusal)).toBeVisible();
  // A refused picture must not cause any request, while an accepted one is uploaded at once.
  expect(app.sent).toHaveLength(refusal ? 0 : 1);
});

// Cutting that is unavailable is reported with one alert, and a refusal passes silently. `as
// const` keeps the reasons as literal types instead of widening them to `string`.
test.each([
  ['unavailable', 1],
  ['refused', 0],
] as const)('a cover whose cutting is %s shows %s alerts', async (reason, count) => {
  startApp([mentoring]).show(<SessionImagePicker onChange={jest.fn()} disabled={false} />);
  jest.mocked(files.crop).mockResolvedValueOnce({ problem: reason });
  await act(async () => fireEvent.press(screen.getByRole('button')));
  // `queryAllByText` gives an empty list where `getAllByText` would throw, which the case with 0
  // alerts needs.
  expect(screen.queryAllByText(/there seems be some problem/)).toHaveLength(count);
});

// After the 500 the alert has to be dismissed with OK before Retry can load again. Only the answer
// with code 70004 proves that there is no profile, and only then is the invitation shown.
test('a user is only asked to apply if they are not a mentor, not if the profile failed to load', async () => {
  const app = startApp([mentoring]);
  await app.open({ name: 'MentorProgramContainer' });
  await app.reply('GET /cms/mentoring/asmentor', { status: 500 });
  expect(screen.queryByText('Create Profile')).toBeNull();
  await press('OK');
  await press('Retry');
  await app.reply('GET /cms/mentoring/asmentor', { status: 400, errorCode: 70004 });
  expect(screen.getByText('Create Profile')).toBeVisible();
});

test('Back leads from the programme to the dashboard, and then out', async () => {
  const app = startApp([mentoring]);
  await app.open({ name: 'SessionSearchContainer' }, { name: 'MentorProgramContainer' });
  await press('Back');
  expect(screen.getByText('Coaching & Mentoring')).toBeVisible();
  // The dashboard takes the place of the programme instead of lying on top of it, so search and
  // dashboard make two routes. The second Back has to wait for this, or it could act on the old
  // stack.
  await waitFor(() => expect(navigationRef.getRootState()?.routes).toHaveLength(2));
  await press('Back');
  expect(screen.getByRole('heading', { name: 'Search' })).toBeVisible();
});

test('a refused change stays in the form', async () => {
  const app = startApp([mentoring]);
  await app.open(
    { name: 'SessionSearchContainer' },
    { name: 'CreateSessionContainer', params: { id: 'a' } },
  );
  const startDatetime = '2026-03-05T10:00:00+07:00';
  // The answer leaves out `description` and writes the dates with an offset, unlike `session`.
  // Neither may later look like a change by the user.
  const { description, ...told } = session;
  const data = { ...told, id: 'a', startDatetime, endDatetime: startDatetime, noEnrollment: 2 };
  await app.reply('GET /cms/mentoring/asmentor/session/a', { status: 200, data });
  fireEvent.press(screen.getByRole('radio', { name: 'Limited' }));
  fireEvent.changeText(screen.getByPlaceholderText('Type number of attendees'), '5');
  // Saving asks for confirmation first, so the PUT is sent after 'Yes'.
  const save = async (reply: object) => {
    await press('Save');
    await press('Yes');
    await app.reply('PUT /cms/mentoring/asmentor/session/a', reply);
  };
  await save({ status: 500 });
  expect(await problem()).toBeVisible();
  await press('OK');
  expect(await screen.findByDisplayValue('5')).toBeVisible();
  await save({ status: 200 });
  // Only the changed fields are sent: 'UNLIMITED' became 'LIMITED', and the typed text '5' became
  // the number 5.
  expect(app.bodies.at(-1)).toEqual({ attendees: 'LIMITED', noAttendees: 5 });
  expect(screen.queryByDisplayValue('5')).toBeNull();
});

test('a saved certificate is not sent as a new one again', async () => {
  const app = startApp([mentoring]);
  await app.open({ name: 'CreateUpdateMentorProfileContainer' });
  const profile = { status: 'APPROVED', sessions: 1, shortBiography: 'Me', expertises: ['data'] };
  // Called without arguments, it answers with an empty list of certificates.
  const load = (...certificates: object[]) =>
    app.reply('GET /cms/mentoring/asmentor', { status: 200, data: { ...profile, certificates } });
  await load();
  await press('Add Certifications');
  fireEvent.changeText(screen.getByLabelText('Name'), 'Coach');
  fireEvent.changeText(screen.getByLabelText('Organization'), 'Academy');
  // The form and the sheet both have a Save button. The sheet's comes last, and pressing it
  // changes the form without sending anything.
  fireEvent.press(screen.getAllByRole('button', { name: 'Save' }).at(-1)!);
  const certificate = { name: 'Coach', organization: 'Academy' };
  // The first round sends the new certificate with a null id. The reload then brings id '7', which
  // the second round must send, or the server would get the same certificate as a new one.
  for (const idCertificate of [null, '7']) {
    await press('Save');
    await app.reply('PUT /cms/mentoring/asmentor', { status: 200 });
    await load({ idCertificate: '7', ...certificate });
    expect(app.bodies.at(-1)).toMatchObject({ certificates: [{ idCertificate, ...certificate }] });
  }
});

test('an edit of a certificate is kept when the profile reloads under it', async () => {
  const app = startApp([mentoring]);
  await app.open({ name: 'CreateUpdateMentorProfileContainer' });
  const certificates = [{ idCertificate: '7', name: 'Coach', organization: 'Academy' }];
  const profile = { status: 'APPROVED', sessions: 1, shortBiography: 'Me', expertises: ['data'] };
  const load = () =>
    app.reply('GET /cms/mentoring/asmentor', { status: 200, data: { ...profile, certificates } });
  await load();
  await press('Edit Coach');
  fireEvent.changeText(screen.getByLabelText('Name'), 'Master coach');
  // Reloads the profile while the sheet is open, so the certificate being edited is replaced by
  // the loaded one with the same id '7'.
  app.dispatch(actions.requestMentorProfile({ inBackground: true }));
  await load();
  fireEvent.press(screen.getAllByRole('button', { name: 'Save' }).at(-1)!);
  expect(await screen.findByText('Master coach')).toBeVisible();
});

test('a typed but unconfirmed expertise is saved too, if there is room', async () => {
  const app = startApp([mentoring]);
  await app.open({ name: 'CreateUpdateMentorProfileContainer' });
  const profile = { status: 'APPROVED', sessions: 1, shortBiography: 'Me', certificates: [] };
  const load = (...expertises: string[]) =>
    app.reply('GET /cms/mentoring/asmentor', { status: 200, data: { ...profile, expertises } });
  // Four expertises leave room for exactly one more, since five is the maximum.
  await load('a', 'b', 'c', 'd');
  const type = (text: string) =>
    fireEvent.changeText(screen.getByPlaceholderText('Add Expertise'), text);
  type(' patience ');
  // On phones, a tap on the button does not take the focus from the field.
  await press('Save');
  expect(app.bodies.at(-1)).toMatchObject({ expertises: ['a', 'b', 'c', 'd', 'patience'] });
  await app.reply('PUT /cms/mentoring/asmentor', { status: 200 });
  await load('a', 'b', 'c', 'd', 'patience');
  expect(await screen.findByRole('button', { name: 'Remove patience' })).toBeVisible();

  type('sixth');
  expect(screen.getByRole('alert')).toHaveTextContent(/maximum 5 tags/);
  await press('Save');
  // 'sixth' was over the limit and stays out, and the five stored ones are unharmed.
  expect(app.bodies.at(-1)).toMatchObject({ expertises: ['a', 'b', 'c', 'd', 'patience'] });
});

test('a first expertise need not be confirmed before the user applies', async () => {
  const app = startApp([mentoring]);
  await app.open({ name: 'CreateUpdateMentorProfileContainer' });
  // Without a profile the form offers to apply instead of to save.
  await app.reply('GET /cms/mentoring/asmentor', { status: 400, errorCode: 70004 });
  fireEvent.changeText(screen.getByPlaceholderText('Explain about yourself'), 'Me');
  fireEvent.changeText(screen.getByPlaceholderText('Add Expertise'), 'patience');
  // On phones, a tap on the button does not take the focus from the field.
  await press('Apply as a Mentor');
  await press('Yes');
  expect(app.bodies.at(-1)).toMatchObject({ expertises: ['patience'] });
});

test('a cancelled session closes its page, and not what a link has opened above it', async () => {
  const app = startApp([mentoring]);
  await app.open(
    { name: 'MentorProgramContainer' },
    { name: 'SessionDetailsContainer', params: { id: 'a', isMentor: true } },
  );
  // Tomorrow, because the mentor's buttons disappear once the session has started.
  const startDatetime = now().add(1, 'day').format();
  const data = { ...session, id: 'a', startDatetime, endDatetime: startDatetime };
  await app.reply('GET /cms/mentoring/asmentor/session/a', { status: 200, data });
  await press('Cancel Session');
  await press('Yes');
  // Opens the dashboard between the request and its answer, so the details are no longer on top
  // when the answer arrives. They must then remove themselves and leave the dashboard alone.
  act(() => navigateToMentoringDashboard());
  // Somebody has cancelled it before.
  await app.reply('DELETE', { status: 400, errorCode: 70007 });
  expect(openScreens()).toEqual(['MentorProgramContainer', 'MentoringDashboardContainer']);
});

test('a cancelled session leaves the list before the list has reloaded', async () => {
  const app = startApp([mentoring]);
  await app.open({ name: 'MentorProgramContainer' });
  const profile = { status: 'APPROVED', sessions: 2, shortBiography: 'Me', expertises: ['data'] };
  await app.reply('GET /cms/mentoring/asmentor', { status: 200, data: profile });
  const startDatetime = now().add(1, 'day').format();
  const planned = { ...session, id: 'a', startDatetime, endDatetime: startDatetime };
  // Carries `noAttendees: 0` but no kind of limit, so the zero must not be shown as a maximum in
  // '14/0'.
  const other = { ...planned, id: 'b', name: 'Talk', attendees: undefined, noEnrollment: 14 };
  const data = [planned, other];
  await app.reply('GET /cms/mentoring/asmentor/session', { status: 200, pageNo: 1, data });
  expect(screen.queryByText('14/0')).toBeNull();
  await press(/Plan/);
  await app.reply('GET /cms/mentoring/asmentor/session/a', { status: 200, data: planned });
  await press('Cancel Session');
  await press('Yes');
  await app.reply('DELETE /cms/mentoring/asmentor/session/a', { status: 200 });
  // No reload has been answered at this point. 'Talk' shows that the list is on screen, so the
  // absence of 'Plan' comes from the local removal.
  expect(await screen.findByRole('button', { name: /Talk/ })).toBeVisible();
  expect(screen.queryByRole('button', { name: /Plan/ })).toBeNull();
});
