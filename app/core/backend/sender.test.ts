/*
 * Plays lost answers through `sender` in a started app: the tests dispatch letters, feed in the
 * replies by hand, and compare the list of sent calls. A POST answered with `<html>` counts as
 * lost. Sending the same letter again then starts with the GET of `recover`, and a POST follows
 * only if that finds nothing. The memory of lost letters lives in the closure that `sendingOnce`
 * makes, so `start` builds a new worker for each app.
 */
import { createAction } from '@reduxjs/toolkit';

import { startApp } from '@/main/testing';

import { setClock } from '../clock';
import { hideCustomAlert } from '../overlay-actions';
import { resetToken, saveTokens } from '../session/session-actions';
import { Api, type Envelope } from './api';
import { request } from './request';
import { look, sender } from './sender';

interface Letter {
  text: string;
}

const sendLetter = createAction<{ text: string; callback?: () => void }>('SEND_LETTER');
const sendLetterSaga = (isExact = false) =>
  sender(sendLetter, {
    isExact,
    send: ({ text }) =>
      request((token) => Api<Envelope>('/letters', 'POST', token, null, { text })),
    // Any reply other than null or undefined counts as found, so an empty object is enough to stop
    // the POST. If the backend answers 400, `look` gives undefined, and the letter is sent.
    *recover({ text }) {
      const letters = yield* look(
        request((token) => Api<Envelope<Letter[]>>('/letters', 'GET', token)),
      );
      return letters?.some((letter) => letter.text === text) ? {} : undefined;
    },
  });

const start = (isExact?: boolean) => startApp([{ workers: [sendLetterSaga(isExact)] }]);
/**
 * Keeps the method alone: `POST /letters Bearer next` becomes `POST`.
 */
const sentOnly = (app: ReturnType<typeof start>) => app.sent.map((line) => line.split(' ')[0]);

// The last column lists the calls up to the first callback. Three of them mean that the look found
// nothing, and that the second POST needs a reply, too.
test.each([
  ['exists, and it does', { status: 200, data: [{ text: 'a' }] }, ['POST', 'GET']],
  ['exists, and it does not', { status: 200, data: [{ text: 'b' }] }, ['POST', 'GET', 'POST']],
  ['exists, and the backend has no letters at all', { status: 400 }, ['POST', 'GET', 'POST']],
])('after a lost answer, looks first whether the letter %s', async (_, letters, expected) => {
  const app = start();
  const callback = jest.fn();
  app.dispatch(sendLetter({ text: 'a', callback }));
  await app.reply('POST', '<html>', 504);
  expect(app.getState().appReducer.alert).toMatchObject({
    title: 'No answer came…',
    body: expect.stringContaining('Try once more without changing anything'),
  });
  expect(callback).not.toHaveBeenCalled();

  // The callback plays no part in recognising the letter: `JSON.stringify` leaves functions out.
  app.dispatch(sendLetter({ text: 'a', callback }));
  await app.reply('GET', letters);
  if (expected.length === 3) await app.reply('POST', { status: 200 });
  expect(callback).toHaveBeenCalledTimes(1);
  expect(sentOnly(app)).toEqual(expected);

  // Later the user may send the same once more.
  app.dispatch(sendLetter({ text: 'a', callback }));
  // The success has removed the letter from the lost ones, so no GET comes first.
  expect(sentOnly(app)).toEqual([...expected, 'POST']);
  await app.reply('POST', { status: 200 });
});

test('a letter that was changed after the lost answer is sent at once', async () => {
  const app = start();
  app.dispatch(sendLetter({ text: 'a' }));
  await app.reply('POST', '<html>', 504);
  app.dispatch(sendLetter({ text: 'b' }));
  await app.reply('POST', { status: 200 });
  // The first may still be there.
  app.dispatch(sendLetter({ text: 'a' }));
  // The success of `b` removed only `b`. `a` is still the single lost letter, so the worker looks
  // for it.
  expect(sentOnly(app)).toEqual(['POST', 'POST', 'GET']);
});

// With `a` and `b` both lost, the list has two entries. Then `mayLook` is true only with
// `isExact`.
test.each([
  ['sends at once: the one that it finds may be an earlier version', false, 'POST'],
  ['looks all the same if it compares the whole letter', true, 'GET'],
])('after two lost letters it %s', async (_, isExact, next) => {
  const app = start(isExact);
  for (const text of ['a', 'b']) {
    app.dispatch(sendLetter({ text }));
    await app.reply('POST', '<html>', 504);
  }
  app.dispatch(sendLetter({ text: 'b' }));
  expect(sentOnly(app)).toEqual(['POST', 'POST', next]);
});

test('sends nothing while it cannot find out whether the letter exists', async () => {
  const app = start();
  app.dispatch(sendLetter({ text: 'a' }));
  await app.reply('POST', '<html>', 504);
  // Neither answer tells whether the letter exists. `look` marks both as lost, so the POST is not
  // reached and the entry stays for the next try.
  for (const answer of ['<html>', { status: 500 }]) {
    app.dispatch(hideCustomAlert(), sendLetter({ text: 'a' }));
    await app.reply('GET', answer, 500);
    expect(app.getState().appReducer.alert.title).toBe('No answer came…');
  }
  expect(sentOnly(app)).toEqual(['POST', 'GET', 'GET']);
});

test('the lost answers of one user do not affect the next', async () => {
  const app = start();
  app.dispatch(sendLetter({ text: 'c' }));
  await app.reply('POST', '<html>');
  // Entries are kept per user id. The same text under the id `next` finds none and goes out at
  // once.
  app.dispatch(resetToken(), saveTokens({ accessToken: 'next', id: 'next' }));
  app.dispatch(sendLetter({ text: 'c' }));
  expect(app.sent.at(-1)).toBe('POST /letters Bearer next');
});

test('after a refusal it sends again at once', async () => {
  const app = start();
  app.dispatch(sendLetter({ text: 'a' }));
  // A 400 is an answer, not a loss, so nothing is remembered.
  await app.reply('POST', { status: 400 });
  app.dispatch(sendLetter({ text: 'a' }));
  expect(sentOnly(app)).toEqual(['POST', 'POST']);
});

test('it still looks if the second answer is lost, too, and the first loss is long ago', async () => {
  const app = start();
  // At 10:14 the first loss is 14 minutes old, under the limit of 15, so a GET comes first. The
  // second loss replaces the entry with a new time. At 10:16 that one is 2 minutes old, although
  // the first would be 16.
  for (const time of ['10:00', '10:14']) {
    setClock(`2026-03-05T${time}`);
    app.dispatch(sendLetter({ text: 'a' }));
    if (time === '10:14') await app.reply('GET', { status: 200, data: [] });
    await app.reply('POST', '<html>', 504);
  }
  setClock('2026-03-05T10:16');
  app.dispatch(sendLetter({ text: 'a' }));
  await app.reply('GET', { status: 200, data: [{ text: 'a' }] });
  expect(sentOnly(app)).toEqual(['POST', 'GET', 'POST', 'GET']);
});
