/*
 * Runs a small worker made by `sender` in a test app, answers its requests by hand, and checks
 * which requests follow. A lost answer makes the next try start with a GET, and a POST follows
 * only if that finds nothing.
 */
import { createAction } from '@reduxjs/toolkit';

import { startApp } from '@/main/testing';

import { Api, type Envelope } from './api';
import { now } from './clock';
import { request } from './request';
import { sender } from './sender';
import { resetToken, saveTokens } from './session-actions';

interface Letter {
  text: string;
  sentAt: string;
}

const sendLetter = createAction<{ text: string; callback?: () => void }>('SEND_LETTER');
/**
 * The worker is made once, and its list of lost tries lives with it, not with the app: what one
 * test leaves open, a later one can meet.
 */
const sendLetterSaga = sender(sendLetter, {
  send: ({ text }) => request((token) => Api<Envelope>('/letters', 'POST', token, null, { text })),
  *recover({ text }, { since, isSame }) {
    if (!isSame) return undefined;
    const { data } = yield* request((token) => Api<Envelope<Letter[]>>('/letters', 'GET', token));
    // `since` lies one minute before the first try. The letter dated when the table was built,
    // just before that try, therefore still counts as arrived, and the one from 2020 does not.
    const isThere = data?.some((letter) => letter.text === text && !since.isAfter(letter.sentAt));
    return isThere ? {} : undefined;
  },
});

const start = () => startApp([{ workers: [sendLetterSaga] }]);
const sentOnly = (app: ReturnType<typeof start>) => app.sent.map((line) => line.split(' ')[0]);

test.each([
  ['has arrived', [{ text: 'a', sentAt: now().toISOString() }], ['POST', 'GET']],
  ['has not arrived', [{ text: 'a', sentAt: '2020-01-01' }], ['POST', 'GET', 'POST']],
])('after a lost answer, looks first whether the letter %s', async (_, letters, expected) => {
  const app = start();
  const callback = jest.fn();
  app.dispatch(sendLetter({ text: 'a', callback }));
  await app.reply('POST', '<html>', 504);
  expect(app.getState().appReducer.alert).toMatchObject({
    title: 'No answer came…',
    body: expect.stringContaining('Just try once more'),
  });
  expect(callback).not.toHaveBeenCalled();

  // Counts as the same letter although it is a new action: payloads are compared as JSON, which
  // leaves out the callback.
  app.dispatch(sendLetter({ text: 'a', callback }));
  await app.reply('GET', { status: 200, data: letters });
  if (expected.length === 3) await app.reply('POST', { status: 200 });
  expect(callback).toHaveBeenCalledTimes(1);
  expect(sentOnly(app)).toEqual(expected);

  // Whoever wants the same once more gets it.
  app.dispatch(sendLetter({ text: 'a', callback }));
  // The success has removed the lost try, so no GET comes first.
  expect(sentOnly(app)).toEqual([...expected, 'POST']);
  await app.reply('POST', { status: 200 });
});

test('what one user has lost is no concern of the next', async () => {
  const app = start();
  app.dispatch(sendLetter({ text: 'c' }));
  await app.reply('POST', '<html>');
  // Lost tries are kept by user id. With the new id the old one is dropped, and the letter goes
  // out at once.
  app.dispatch(resetToken(), saveTokens({ accessToken: 'next', id: 'next' }));
  app.dispatch(sendLetter({ text: 'c' }));
  expect(app.sent.at(-1)).toBe('POST /letters Bearer next');
});

test('a refusal says that nothing has arrived, and another letter is another wish', async () => {
  const app = start();
  app.dispatch(sendLetter({ text: 'a' }));
  // A refusal is an answer, so nothing is remembered and the second "a" is sent without a look.
  await app.reply('POST', { status: 400 });
  app.dispatch(sendLetter({ text: 'a' }));
  await app.reply('POST', '<html>');
  // Here "a" is still open, so `recover` does run, but with `isSame` false it gives up before its
  // GET.
  app.dispatch(sendLetter({ text: 'b' }));
  await app.reply('POST', { status: 200 });
  expect(sentOnly(app)).toEqual(['POST', 'POST', 'POST']);
});
