import { combineReducers, createAction, type Reducer } from '@reduxjs/toolkit';

import { resetToken } from '../session/session-actions';
import type { Feature } from './feature';
import { pickFields, withFields } from './slice-fields';
import type { RootState } from './state';

type Reducers = { [Slice in keyof RootState]: Reducer<RootState[Slice]> };

export const restoreState = createAction<Record<string, object | undefined>>('RESTORE_STATE');

/** Drops the restored data of the user, in case a screen crashes on them. */
export const forgetKept = createAction('FORGET_KEPT');

export function createRootReducer(features: Feature[]): Reducer<RootState> {
  const reducers: Reducers = Object.assign({}, ...features.map((feature) => feature.reducers));
  const keptAfterSignOut = Object.assign(
    {},
    ...features.map((feature) => feature.keptAfterSignOut),
  );
  const kept: Record<string, string[]> = Object.assign({}, ...features.map((each) => each.kept));
  const combined = combineReducers(reducers);

  const signOut = (state: RootState) => {
    // Without a state, each reducer returns its initial one.
    const emptied = combined({ appReducer: state.appReducer }, resetToken());
    return withFields(emptied, pickFields({ ...state }, keptAfterSignOut));
  };
  /** Resets the fields that survive a restart to their values after signing out. */
  const withoutKept = (state: RootState) => {
    const emptied: Record<string, object> = { ...signOut(state) };
    // Not by `pickFields`: it leaves out missing values, which have to be reset, too.
    const fieldsOf = ([slice, fields]: [string, string[]]) => [
      slice,
      Object.fromEntries(fields.map((field) => [field, Object(emptied[slice])[field]])),
    ];
    return withFields(state, Object.fromEntries(Object.entries(kept).map(fieldsOf)));
  };
  return (state, action) => {
    if (!state) return combined(state, action);
    if (restoreState.match(action)) return withFields(state, action.payload);
    if (forgetKept.match(action)) return combined(withoutKept(state), action);
    return resetToken.match(action) ? signOut(state) : combined(state, action);
  };
}
