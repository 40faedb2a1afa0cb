import { act } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { setClock } from '@/core/clock';

const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((event, listener) => {
  if (event === 'change') listeners.add(listener);
  return { remove: () => void listeners.delete(listener) };
});

/** The user leaves the app, or comes back to it. */
export const turnTo = (state: AppStateStatus) =>
  act(() => [...listeners].forEach((tell) => tell(state)));

/** The phone wakes at that time, and the app is still open. */
export function wakeAt(time: string) {
  setClock(time);
  turnTo('active');
}
