import { act } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { setClock } from '@/core/clock';

const listen = jest.spyOn(AppState, 'addEventListener');

/** The user leaves the app, or comes back to it. */
export const turnTo = (state: AppStateStatus) =>
  act(() => listen.mock.calls.forEach(([event, tell]) => event === 'change' && tell(state)));

/** The phone wakes at that time, and the app is still open. */
export function wakeAt(time: string) {
  setClock(time);
  turnTo('active');
}
