/*
 * Runs two workers in a started app and checks when a run starts, is ignored, is cancelled or
 * fails. `search` lets the newest action win and stores its list in `found`; `order` ignores
 * repeats per id, posts, and then runs the search inside itself. The replies are fed in by hand,
 * so a test decides which call ends first. `app` and `found` are shared, so each test has to call
 * `start` before anything else.
 */
import { createAction } from '@reduxjs/toolkit';

import { startApp } from '@/main/testing';

import { requestLogout, resetToken } from '../session/session-actions';
import { Api, type Envelope } from './api';
import { handleErrors } from './handle-errors';
import { request } from './request';
import { answer, worker } from './worker';

const SOLD_OUT = 110005;
let found: string[];

const search = createAction<{ text: string; callback?: () => void }>('SEARCH');
const closeSearch = createAction('CLOSE_SEARCH');
const searchSaga = worker(search, {
  latest: true,
  until: [closeSearch],
  busy: true,
  *run({ text, callback }) {
    const { data = [] } = yield* request((token) =>
      Api<Envelope<string[]>>(`/goods/${text}`, 'GET', token),
    );
    // A cancelled run never gets here, so `found` shows whose reply was accepted.
    found = data;
    yield* answer(callback);
  },
});

const order = createAction<{ id: string; callback?: (errorCode?: number) => void }>('ORDER');
const orderSaga = worker(order, {
  // Orders with different ids run side by side; a second one with the same id is dropped while the
  // first runs.
  once: ({ id }) => id,
  busy: true,
  *run({ id, callback }) {
    yield* request((token) => Api(`/order/${id}`, 'POST', token));
    // A failed search returns false instead of throwing, so the callback below still runs.
    yield* searchSaga({ text: 'left' });
    yield* answer(callback);
  },
  *failed(failure, { callback }) {
    if (failure.errorCode === SOLD_OUT) yield* answer(callback, SOLD_OUT);
    else yield* handleErrors(failure);
  },
});

let app: ReturnType<typeof startApp>;
/**
 * The same workers can serve every app, because `watch` creates its map of running tasks anew each
 * time it starts.
 */
const start = () => {
  app = startApp([{ workers: [searchSaga, orderSaga] }]);
  found = [];
};
const state = () => app.getState().appReducer;
const goods = (...data: string[]) => ({ status: 200, data });

// A loader that stays on fails the test. That is why tests also answer calls whose result they do
// not check.
afterEach(() => {
  expect(state().isLoading).toBe(false);
  app.stop();
});

test.each([
  ['status 403', { status: 403, data: ['x'] }],
  ['HTML instead of JSON', '<html>'],
])('a refused reply stores nothing and calls nobody back: %s', async (_, body) => {
  start();
  const callback = jest.fn();
  app.dispatch(search({ text: 'a', callback }));
  expect(state().isLoading).toBe(true);
  await app.reply('GET', body);
  expect(found).toEqual([]);
  expect(callback).not.toHaveBeenCalled();
  // `latest: true` gives no key, so the progress is stored under `undefined`.
  expect(app.getState().progressReducer.SEARCH).toEqual({ undefined: 'failed' });
  // `closeSearch` is one of `until`: even with no run left to cancel, the watcher forgets the
  // progress.
  app.dispatch(closeSearch());
  expect(app.getState().progressReducer.SEARCH).toBeUndefined();
});

test('the screen gets an expected refusal, without an alert', async () => {
  start();
  const callback = jest.fn();
  app.dispatch(order({ id: '1', callback }));
  await app.reply('POST', { status: 400, errorCode: SOLD_OUT });
  expect(callback.mock.calls).toEqual([[SOLD_OUT]]);
  expect(state().alert.show).toBe(false);
});

test('a double tap sends an order once; a tap after its end sends it again', async () => {
  start();
  // The third action repeats id 1 while the first still runs, so two calls go out, not three.
  app.dispatch(...['1', '2', '1'].map((id) => order({ id })));
  expect(app.sent).toEqual(['POST /order/1 Bearer first', 'POST /order/2 Bearer first']);
  await app.reply('POST /order/1', { status: 500 });
  await app.reply('POST /order/2', { status: 500 });
  app.dispatch(order({ id: '1' }));
  expect(app.sent).toHaveLength(3);
  await app.reply('POST', { status: 500 });
});

test('only the newest search counts, and the loader stays until its reply', async () => {
  start();
  app.dispatch(search({ text: 'a' }), search({ text: 'b' }));
  // The second search has cancelled the first, so this reply finds no run that could store it.
  await app.reply('GET /goods/a', goods('late'));
  expect(found).toEqual([]);
  expect(state().isLoading).toBe(true);
  await app.reply('GET /goods/b', goods('new'));
  expect(found).toEqual(['new']);
  expect(app.getState().progressReducer.SEARCH).toEqual({ undefined: 'done' });
});

test.each([
  ['the screen has closed', closeSearch()],
  ['the user has signed out', resetToken()],
])('a reply is ignored if %s', async (_, ending) => {
  start();
  app.dispatch(search({ text: 'a' }), ending);
  expect(state().isLoading).toBe(false);
  await app.reply('GET', goods('x'));
  expect(found).toEqual([]);
  expect(state().alert.show).toBe(false);
});

/**
 * Each callback runs while its worker still waits for it. A thrown error therefore becomes a
 * failure of that worker, and the dispatched actions cancel it. In the last case `closeSearch`
 * also ends the new search, so no loader remains.
 */
const callbacks = {
  throws: () => {
    throw new Error('screen');
  },
  'signs out': () => app.dispatch(requestLogout(), resetToken()),
  'searches again': () => app.dispatch(search({ text: 'b' }), closeSearch()),
};
test.each([
  ['throws', 'SOMETHING_WENT_WRONG', 'GET /goods/a Bearer first'],
  ['signs out', undefined, 'POST /user/logout Bearer first'],
  ['searches again', undefined, 'GET /goods/b Bearer first'],
] as const)('the loader disappears if the callback %s', async (kind, alert, lastSent) => {
  start();
  app.dispatch(search({ text: 'a', callback: callbacks[kind] }));
  await app.reply('GET', goods());
  expect(state().isLoading).toBe(false);
  expect(state().alert.type).toBe(alert);
  expect(app.sent.at(-1)).toBe(lastSent);
});

// The callback throws inside `failed`. The worker catches that and raises the general alert, and
// the watchers keep taking actions.
test('the workers go on after a callback has thrown', async () => {
  start();
  app.dispatch(order({ id: '1', callback: callbacks.throws }));
  await app.reply('POST', { status: 400, errorCode: SOLD_OUT });
  expect(state().alert.type).toBe('SOMETHING_WENT_WRONG');
  app.dispatch(search({ text: 'a' }));
  await app.reply('GET', goods('still there'));
  expect(found).toEqual(['still there']);
});

// In both cases the order itself has succeeded, and the reply is for the search inside it. A 500
// is handled within that search. Code 11002 with 401 resets the token, which also cancels the
// outer order before its callback.
test.each([
  ['an order succeeds even if the search after it fails', { status: 500 }, 1, []],
  [
    'the sign-in opens if that search ends the session',
    { status: 401, errorCode: 11002 },
    0,
    ['Auth'],
  ],
])('%s', async (_, reply, calls, visited) => {
  start();
  const callback = jest.fn();
  app.dispatch(order({ id: '1', callback }));
  await app.reply('POST', { status: 200 });
  await app.reply('GET', reply);
  expect(callback).toHaveBeenCalledTimes(calls);
  expect(app.visited).toEqual(visited);
});
