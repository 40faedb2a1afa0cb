/*
 * Joins the reducers of the features into one, and puts two actions above them: `restoreState`
 * lays saved fields over the slices, and `resetToken` signs out. Other actions go straight to the
 * combined reducers.
 */
import { combineReducers, createAction, type Reducer } from '@reduxjs/toolkit';

import { resetToken } from '../session/session-actions';
import type { Feature } from './feature';
import { pickFields, withFields } from './slice-fields';
import type { RootState } from './state';

type Reducers = { [Slice in keyof RootState]: Reducer<RootState[Slice]> };

export const restoreState = createAction<Record<string, object | undefined>>('RESTORE_STATE');

/** Slices drop what they have restored of the user, in case a screen crashes on it. */
export const forgetPersisted = createAction('FORGET_PERSISTED');

export function createRootReducer(features: Feature[]): Reducer<RootState> {
  const reducers: Reducers = Object.assign({}, ...features.map((feature) => feature.reducers));
  const keptAfterSignOut = Object.assign(
    {},
    ...features.map((feature) => feature.keptAfterSignOut),
  );
  const combined = combineReducers(reducers);

  // Of the old state only `appReducer` goes in, so that its own handling of `resetToken` decides
  // what it keeps. The fields kept for other slices are copied from the old state afterwards;
  // before that, the initial values would replace them.
  const signOut = (state: RootState) => {
    // Without a state, each reducer returns its initial one.
    const emptied = combined({ appReducer: state.appReducer }, resetToken());
    return withFields(emptied, pickFields({ ...state }, keptAfterSignOut));
  };
  return (state, action) => {
    if (!state) return combined(state, action);
    if (restoreState.match(action)) return withFields(state, action.payload);
    return resetToken.match(action) ? signOut(state) : combined(state, action);
  };
}
