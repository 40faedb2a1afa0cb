/*
 * Checks what the user sees after a refused or lost call, by running workers in an app started for
 * the test. A test dispatches actions, answers the calls one by one in a chosen order, and then
 * looks at the alert, the tokens, the visited routes and the calls that were sent. The order of
 * the answers is often the point, as several calls may be under way with a token that has
 * meanwhile been replaced or removed.
 */
import { createAction } from '@reduxjs/toolkit';

import { startApp } from '@/main/testing';

import { showCustomAlert } from '../overlay-actions';
import { resetToken, saveTokens, type Tokens } from '../session/session-actions';
import { Api } from './api';
import { request } from './request';
import { quietly, worker } from './worker';

/**
 * The payload is the path, so one worker can have several calls under way, and a test can answer
 * them by name.
 */
const load = createAction<string>('LOAD');
const loadSaga = worker(load, {
  *run(path) {
    yield* request((token) => Api(path, 'GET', token));
  },
});

/**
 * Without a refresh token, a refusal of this user leads to no renewal. The guest below has one.
 */
const company: Tokens = { accessToken: 'first' };
const guest: Tokens = { accessToken: 'first', refreshToken: 'r', userType: 'ExternalUser' };
const start = (tokens: Tokens) => startApp([{ workers: [loadSaga] }], tokens);

// The first answer has neither JSON nor a status, which counts as maintenance. The other two are
// refusals by the backend itself, and error code 1 does not sign a company user out.
test.each([
  ['an answer that is no JSON', '<html>', 500, 'MAINTENANCE'],
  ['a refusal', { status: 500 }, 200, 'SOMETHING_WENT_WRONG'],
  ['a call without permission', { status: 401, errorCode: 1 }, 200, 'SOMETHING_WENT_WRONG'],
])('%s shows the right alert', async (_, body, httpStatus, type) => {
  const app = start(company);
  app.dispatch(load('/a'));
  await app.reply('GET', body, httpStatus);
  expect(app.getState().appReducer.alert.type).toBe(type);
  expect(app.visited).toEqual([]);
});

test('the alert about a lost answer stays if the reload fails, too', async () => {
  const send = worker(createAction('SEND'), {
    *run() {
      yield* request((token) => Api('/a', 'POST', token));
    },
  });
  const app = startApp([{ workers: [send, loadSaga] }], company);
  app.dispatch({ type: 'SEND' });
  // A gateway's 504 after a POST leaves open whether it arrived. The failed load that follows
  // would bring an alert of its own, which must not cover this one.
  await app.reply('POST', '<html>', 504);
  app.dispatch(load('/a'));
  await app.reply('GET', { status: 500 });
  expect(app.getState().appReducer.alert.title).toBe('No answer came…');
});

/**
 * For a guest, this refusal starts a renewal of the sign-in.
 */
const refused = { status: 401, errorCode: 1 };
const renewal = { status: 200, data: { accessToken: 'second' } };

test('the sign-in of a guest is renewed once, and the refused calls are repeated', async () => {
  const app = start(guest);
  app.dispatch(load('/a'), load('/b'), load('/c'));
  await app.reply('GET /a', refused);
  await app.reply('GET /b', refused);
  await app.reply('POST /user/refreshToken', renewal);
  // This refusal comes after the renewal but concerns the first token, so the call is repeated
  // with the second one and nothing is renewed again.
  await app.reply('GET /c', refused);
  // The first three entries are the original calls, made with the first token.
  expect(app.sent.slice(3)).toEqual([
    'POST /user/refreshToken Bearer first',
    'GET /a Bearer second',
    'GET /b Bearer second',
    'GET /c Bearer second',
  ]);
  for (const path of ['/a', '/b', '/c']) await app.reply(`GET ${path}`, { status: 200 });
  expect(app.getState().progressReducer.LOAD).toEqual({ undefined: 'done' });
  expect(app.getState().appReducer.alert.show).toBe(false);
  expect(app.visited).toEqual([]);
});

test('if the renewed sign-in is refused, too, the general alert shows', async () => {
  const app = start(guest);
  app.dispatch(load('/a'));
  await app.reply('GET /a', refused);
  await app.reply('POST /user/refreshToken', renewal);
  await app.reply('GET /a', refused);
  // The call, the renewal and one repeat: a second refusal starts no further renewal, which could
  // go on without end.
  expect(app.sent).toHaveLength(3);
  expect(app.getState().appReducer.alert.type).toBe('SOMETHING_WENT_WRONG');
  expect(app.visited).toEqual([]);
});

test('a guest whose sign-in cannot be renewed is signed out once, even after several refused calls', async () => {
  const app = start(guest);
  app.dispatch(load('/a'), load('/b'));
  await app.reply('GET /a', refused);
  await app.reply('GET /b', refused);
  await app.reply('POST /user/refreshToken', refused);
  // Two loads and a single renewal, which both refused calls share.
  expect(app.sent).toHaveLength(3);
  expect(app.getState().appReducer.tokens).toEqual({});
  expect(app.visited).toEqual(['MainLogin']);
});

test('work in the background fails without an alert, unless the sign-in has ended', async () => {
  const quiet = worker(load, {
    *run(path) {
      yield* request((token) => Api(path, 'GET', token));
    },
    failed: quietly,
  });
  const app = startApp([{ workers: [quiet] }], company);
  // Both calls go out before either is answered, so the quiet failure of the first does not stop
  // the second.
  app.dispatch(load('/a'), load('/b'));
  await app.reply('GET /a', { status: 500 });
  expect([app.getState().appReducer.alert.show, app.visited]).toEqual([false, []]);
  await app.reply('GET /b', { status: 401, errorCode: 11002 });
  expect(app.visited).toEqual(['Auth']);
});

// Only a refused renewal ends the sign-in. A status of 500 says nothing about the tokens, so they
// are kept and the guest can try again.
test('a guest stays signed in if the renewal fails for another reason', async () => {
  const app = start(guest);
  app.dispatch(load('/a'));
  await app.reply('GET /a', refused);
  await app.reply('POST /user/refreshToken', { status: 500 });
  const { tokens, alert } = app.getState().appReducer;
  expect(tokens).toEqual(guest);
  expect(alert.type).toBe('SOMETHING_WENT_WRONG');
  expect(app.visited).toEqual([]);
});

// The code decides whether an alert explains the sign-out and whether the backend is told, and the
// kind of user decides which route opens. With 11002 there is no alert, hence no title.
test.each([
  ['a company user', company, 11002, undefined, 'Auth', false],
  ['a company user', company, 11005, 'Alert!', 'Auth', true],
  ['a guest', guest, 11006, 'Alert!', 'MainLogin', false],
])(
  '%s is signed out by the error code %i',
  async (_, tokens, errorCode, title, route, tellsBackend) => {
    const app = start(tokens);
    app.dispatch(load('/a'));
    await app.reply('GET /a', { status: 401, errorCode });
    const state = app.getState().appReducer;
    expect([state.tokens, state.alert.title]).toEqual([{}, title]);
    expect(app.visited).toEqual([route]);
    // The logout still carries the first token, although the state no longer holds it.
    expect(app.sent.includes('POST /user/logout Bearer first')).toBe(tellsBackend);
  },
);

test('a guest sees why the sign-in could not be renewed', async () => {
  const app = start(guest);
  app.dispatch(load('/a'));
  await app.reply('GET /a', refused);
  await app.reply('POST /user/refreshToken', { status: 401, errorCode: 11005 });
  expect(app.getState().appReducer).toMatchObject({ tokens: {}, alert: { title: 'Alert!' } });
  expect(app.visited).toEqual(['MainLogin']);
});

test('signing out closes an open question, so that the next user cannot answer it', async () => {
  const app = start(company);
  // The question is open before the refusal arrives, and 11002 brings no alert that would replace
  // it.
  app.dispatch(showCustomAlert({ title: 'Cancel the booking?' }), load('/a'));
  await app.reply('GET /a', { status: 401, errorCode: 11002 });
  expect(app.getState().appReducer.alert.show).toBe(false);
});

test('a user who signs out during the renewal stays signed out', async () => {
  const app = start(guest);
  app.dispatch(load('/a'));
  await app.reply('GET /a', refused);
  // The tokens go while the renewal is still under way. Its late success must not store the second
  // token, or the user would be signed in again.
  app.dispatch(resetToken());
  await app.reply('POST /user/refreshToken', { status: 200, data: { accessToken: 'second' } });
  expect(app.getState().appReducer.tokens).toEqual({});
  expect(app.visited).toEqual([]);
});

test('an ended session opens the sign-in once, and a late refusal does not sign out the next user', async () => {
  const app = start(company);
  app.dispatch(load('/a'), load('/b'));
  await app.reply('GET /a', { status: 401, errorCode: 11002 });
  // Another user signs in while "/b" is still unanswered. That call was made with the first token,
  // so its refusal does not concern the new one.
  app.dispatch(saveTokens({ accessToken: 'next user' }));
  await app.reply('GET /b', { status: 401, errorCode: 11002 });
  expect(app.visited).toEqual(['Auth']);
  expect(app.getState().appReducer.tokens.accessToken).toBe('next user');
});
