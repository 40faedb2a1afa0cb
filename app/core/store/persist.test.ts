/*
 * Tests saving and restoring with core's real reducers and field lists. Each launch builds a new
 * store over the same two storages, so a second launch in a test acts as a restart. Saving runs in
 * promises after a dispatch, so the tests settle before they look at a storage.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { protectedStorage } from '@/platform/protected-storage';

import { showCustomAlert } from '../overlay-actions';
import { appCore } from '../session/app-core';
import {
  changeSelectedLanguage,
  countPinAttempt,
  resetToken,
  savePin,
  saveTokens,
} from '../session/session-actions';
import { persistState } from './persist';
import { createStore } from './store';

/**
 * setImmediate fires after the promise callbacks that are already due, which lets a chain of quick
 * writes finish.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/**
 * The promise is handed over inside an object, so that awaiting launch does not await the restore.
 * A test can thus dispatch while it is still running.
 */
async function launch(timeLimit?: number) {
  const store = createStore([appCore]);
  const restored = persistState(store, [appCore], timeLimit);
  return { ...store, restored, state: () => store.getState().appReducer };
}

beforeEach(() => AsyncStorage.clear());

test('a restart restores the kept fields, and secrets are only in the protected storage', async () => {
  const first = await launch();
  await first.restored;
  first.dispatch(changeSelectedLanguage('ID'));
  first.dispatch(saveTokens({ accessToken: 'secret' }));
  first.dispatch(countPinAttempt());
  first.dispatch(showCustomAlert({ title: 'Not kept' }));
  await settle();
  const open = await AsyncStorage.getItem('root');
  expect(open).toContain('"selectedLanguage":"ID"');
  expect(open).not.toMatch(/secret|Not kept/);

  const second = await launch();
  await second.restored;
  expect(second.state()).toMatchObject({
    selectedLanguage: 'ID',
    tokens: { accessToken: 'secret' },
    failedPinCount: 1,
    alert: { show: false },
  });
});

// The first text is cut off and makes JSON.parse throw; the others parse but have the wrong shape
// at some level.
test.each(['{"appReducer":', 'null', '[]', '{"appReducer":7}', '{"appReducer":{"tokens":null}}'])(
  'starts from the defaults when %s is stored',
  async (text) => {
    await AsyncStorage.setItem('root', text);
    await protectedStorage.write('root', text);
    const app = await launch();
    await app.restored;
    expect(app.state().selectedLanguage).toBe('EN');
    expect(app.state().tokens).toEqual({});
  },
);

test('a damaged field does not affect the others', async () => {
  await AsyncStorage.setItem(
    'root',
    '{"appReducer":{"selectedLanguage":"ID","profile":{"id":"a"}}}',
  );
  // The string does not fit tokens, which is an object, so it is left out, while onboarded from
  // the same record is restored.
  await protectedStorage.write('root', '{"appReducer":{"tokens":"x","onboarded":true}}');
  const app = await launch();
  await app.restored;
  expect(app.state()).toMatchObject({ selectedLanguage: 'ID', tokens: {}, onboarded: true });

  const refuse = () =>
    jest.spyOn(protectedStorage, 'read').mockRejectedValueOnce(new Error('locked'));
  // One refusal is made up for by the second read, which persistState tries once the app is in
  // front.
  refuse();
  const unlocked = await launch();
  await unlocked.restored;
  expect(unlocked.state().onboarded).toBe(true);

  // Two refusals use up the second read as well. The protected fields keep their defaults, but the
  // open storage is restored on its own.
  refuse();
  refuse();
  const signedOut = await launch();
  await signedOut.restored;
  expect(signedOut.state()).toMatchObject({ selectedLanguage: 'ID', onboarded: false });
  // After a failed read, saving takes the current state as already saved, so the defaults do not
  // overwrite the record.
  expect(await protectedStorage.read('root')).toContain('"onboarded":true');
});

test('nothing is saved before the restore has ended, and the app starts without it if it takes too long', async () => {
  await AsyncStorage.setItem('root', '{"appReducer":{"selectedLanguage":"ID"}}');
  const write = jest.spyOn(AsyncStorage, 'setItem').mockClear();
  // This read never ends, so the limit of 20 ms has to end the restore.
  jest.spyOn(AsyncStorage, 'getItem').mockReturnValueOnce(new Promise(() => undefined));
  const app = await launch(20);
  app.dispatch(changeSelectedLanguage('ID'));
  app.dispatch(changeSelectedLanguage('EN'));
  expect(write).not.toHaveBeenCalled();
  await app.restored;
  expect(app.state().selectedLanguage).toBe('EN');
  app.dispatch(changeSelectedLanguage('ID'));
  await settle();
  // Saving began with EN as the saved state, so the change to ID is the one write.
  expect(write).toHaveBeenCalledTimes(1);
});

test('an older state that is slow to save never replaces a newer one', async () => {
  const app = await launch();
  await app.restored;
  // Taken before the spy replaces it, so that the slow version can still call the real write.
  const { write } = protectedStorage;
  jest.spyOn(protectedStorage, 'write').mockImplementationOnce(async (...record) => {
    await settle();
    await write(...record);
  });
  app.dispatch(saveTokens({ accessToken: 'secret' }));
  app.dispatch(resetToken());
  // The first wait covers the delay of the slow write, the second the writes that follow it.
  // Unless they were chained, the slow one would end last and bring the token back.
  await settle();
  await settle();
  expect(await protectedStorage.read('root')).not.toContain('secret');
});

test('what a full phone could not save is saved later', async () => {
  const app = await launch();
  await app.restored;
  jest.spyOn(protectedStorage, 'write').mockRejectedValueOnce(new Error('disk is full'));
  app.dispatch(savePin('record'));
  await settle();
  // An alert is not a kept field, but any dispatch runs the save again, and after the failure the
  // record counts as unsaved.
  app.dispatch(showCustomAlert({ title: 'Not kept' }));
  await settle();
  expect(await protectedStorage.read('root')).toContain('"PIN":"record"');
});
