import { act } from 'react';
import { AppState } from 'react-native';

import { setClock } from '@/core/clock';

const listen = jest.spyOn(AppState, 'addEventListener');

/** The phone wakes at that time, and the app is still open. */
export function wakeAt(time: string) {
  setClock(time);
  act(() =>
    listen.mock.calls.forEach(([event, tell]) => {
      if (event === 'change') tell('active');
    }),
  );
}
