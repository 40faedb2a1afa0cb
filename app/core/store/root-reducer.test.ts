/*
 * Checks what remains in the store after each of two resets: `forgetPersisted`, after which the
 * user stays signed in, and `resetToken`, which signs out. Both tests fill a real store by
 * dispatching actions, then compare the state after the reset. The second adds a small `notes`
 * slice, to show that the rule for kept fields also holds outside `appReducer`.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import { appCore } from '../session/app-core';
import {
  changeSelectedLanguage,
  resetToken,
  saveProfile,
  saveTokens,
} from '../session/session-actions';
import type { Feature } from './feature';
import { forgetPersisted } from './root-reducer';
import { createStore } from './store';

const write = createAction<string>('WRITE');
const notes = createReducer({ text: '', device: '' }, (builder) =>
  builder.addCase(write, (_, { payload }) => ({ text: payload, device: payload })),
);
/**
 * `WRITE` fills both fields with the same text, but just `device` is listed here. After signing
 * out `text` must therefore be back at its initial empty string.
 */
const feature: object = { reducers: { notes }, keptAfterSignOut: { notes: ['device'] } };

test('forgetPersisted clears the restored data of the user, who stays signed in', () => {
  const store = createStore([appCore]);
  store.dispatch(saveTokens({ accessToken: 'first' }));
  store.dispatch(changeSelectedLanguage('ID'));
  store.dispatch(saveProfile({ id: 'ayu', roles: 'all' as never }));
  store.dispatch(forgetPersisted());
  expect(store.getState().appReducer).toMatchObject({
    tokens: { accessToken: 'first' },
    selectedLanguage: 'ID',
    profile: undefined,
  });
});

test('after signing out, only keptAfterSignOut is left', () => {
  const store = createStore([appCore, feature as Feature]);
  store.dispatch(saveTokens({ accessToken: 'first' }));
  store.dispatch(changeSelectedLanguage('ID'));
  store.dispatch(write('mine'));
  store.dispatch(resetToken());
  expect(store.getState()).toMatchObject({
    appReducer: { tokens: {}, selectedLanguage: 'ID' },
    notes: { text: '', device: 'mine' },
  });
});
