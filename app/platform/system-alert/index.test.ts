/*
 * Checks that a question asked behind other apps waits until the app is back, and then passes on
 * the user's answer.
 */
import { Alert, AppState, type AppStateStatus } from 'react-native';

import { systemAlert } from './index';

test('asks when the app is in front again', async () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const turnTo = (state: AppStateStatus) => {
    AppState.currentState = state;
    // Tells every listener added so far, even a removed one, since the spy keeps all calls.
    listen.mock.calls.forEach(([, hear]) => (hear as (state: AppStateStatus) => void)(state));
    return new Promise(setImmediate);
  };
  await turnTo('background');
  const answer = systemAlert.confirm({ message: 'May I?', accept: 'Yes', cancel: 'No' });
  await new Promise(setImmediate);
  expect(show).not.toHaveBeenCalled();
  await turnTo('active');
  // The third argument holds the buttons, and the second of them accepts.
  show.mock.calls[0][2]?.[1].onPress?.();
  expect(await answer).toBe(true);
});
