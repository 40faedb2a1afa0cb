/*
 * Checks how the store fetches a feature's workers on demand: what starts the fetch, what becomes
 * of actions that arrive meanwhile, and how a failed fetch is repeated. A mocked `contents` stands
 * in for the real import, and the names a worker hears are collected in a list.
 */
import { createAction } from '@reduxjs/toolkit';

import { worker } from '../backend/worker';
import { onReloadShown } from '../loading/data-version';
import { appCore } from '../session/app-core';
import { resetToken } from '../session/session-actions';
import { createStore } from './store';

const greet = createAction<string>('GREET');
/**
 * Promise callbacks that are already due run before `setImmediate`, so one wait lets a settled
 * fetch be handled to its end.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

test('the first action of a feature fetches its workers, which then get all actions since', async () => {
  const greeted: string[] = [];
  const greetSaga = worker(greet, {
    *run(name) {
      greeted.push(name);
    },
  });
  // Calling `contents` replaces this with the resolver, so the test decides when the workers
  // arrive.
  let arrive = () => {};
  const contents = jest.fn(
    () =>
      new Promise<object>(
        (resolve) => (arrive = () => resolve({ default: { workers: [greetSaga] } })),
      ),
  );
  const store = createStore([appCore, { actions: { greet }, contents: contents as never }]);
  store.dispatch(resetToken());
  expect(contents).not.toHaveBeenCalled();
  store.dispatch(greet('Ayu'));
  // The fetch is already under way, so this greeting waits behind the first one, and `contents` is
  // not called again.
  store.dispatch(greet('Siti'));
  arrive();
  await settle();
  store.dispatch(greet('Dimas'));
  expect(greeted).toEqual(['Ayu', 'Siti', 'Dimas']);
  expect(contents).toHaveBeenCalledTimes(1);
  store.stop();
});

test('a feature that cannot be fetched raises an alert, and the next tap tries again', async () => {
  const contents = jest.fn().mockRejectedValue(new Error('offline'));
  const store = createStore([appCore, { actions: { greet }, contents }]);
  store.dispatch(greet('Ayu'));
  await settle();
  expect(store.getState().appReducer.alert.show).toBe(true);
  // The failure has cleared the earlier attempt; if it were still remembered, this action would
  // fetch nothing.
  store.dispatch(greet('Ayu'));
  expect(contents).toHaveBeenCalledTimes(2);
  store.stop();
});

test('when a feature comes at the second try, the screen asks again for what it asked in vain', async () => {
  const greeted: string[] = [];
  const greetSaga = worker(greet, {
    *run(name) {
      greeted.push(name);
    },
  });
  const contents = jest.fn().mockRejectedValueOnce(new Error('offline'));
  contents.mockResolvedValue({ default: { workers: [greetSaga] } });
  const feature = { actions: { greet }, contents };
  const store = createStore([appCore, feature]);
  const stop = onReloadShown(() => store.dispatch(greet('Ayu, by the screen')));
  const firstTry = store.load(feature);
  // This arrives during the first try and is dropped when that fails, so the list below holds just
  // the greeting by the screen.
  store.dispatch(greet('Ayu, by a tap'));
  await expect(firstTry).rejects.toThrow('offline');
  await store.load(feature);
  expect(greeted).toEqual(['Ayu, by the screen']);
  stop();
  store.stop();
});
