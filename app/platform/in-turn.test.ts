/*
 * Checks the queue for questions: a second one waits while the first is open, and gets its turn
 * when that fails or stays unanswered for a minute. Both tests share the module's one queue, so
 * the first has to leave it free.
 */
import { inTurn } from './in-turn';

test('asks one thing at a time, and goes on after a failure', async () => {
  let fail = (_: Error) => {};
  const first = inTurn(() => new Promise((_, reject) => (fail = reject)));
  const ask = jest.fn(async () => 'yes');
  const second = inTurn(ask);
  // By now the first question is open, which has also set `fail`.
  await new Promise(setImmediate);
  expect(ask).not.toHaveBeenCalled();
  fail(new Error('no screen to ask on'));
  await expect(first).rejects.toThrow('no screen');
  await expect(second).resolves.toBe('yes');
});

test('a lost answer does not stop the questions after it', async () => {
  jest.useFakeTimers();
  void inTurn(() => new Promise(() => undefined));
  const next = inTurn(async () => 'yes');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await next).toBe('yes');
  jest.useRealTimers();
});
