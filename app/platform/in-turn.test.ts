import { inTurn } from './in-turn';

test('asks one thing at a time, and goes on after a failure', async () => {
  let fail = (_: Error) => {};
  const first = inTurn(() => new Promise((_, reject) => (fail = reject)));
  const ask = jest.fn(async () => 'yes');
  const second = inTurn(ask);
  await new Promise(setImmediate);
  expect(ask).not.toHaveBeenCalled();
  fail(new Error('no screen to ask on'));
  await expect(first).rejects.toThrow('no screen');
  await expect(second).resolves.toBe('yes');
});
