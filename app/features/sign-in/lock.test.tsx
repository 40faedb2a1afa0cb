import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { setClock } from '@/core/clock';
import { navigationRef, pressBack } from '@/core/navigation/navigation';
import {
  onboardingCompleted,
  saveBiometric,
  savePin,
  saveTokens,
  setFailedPinCount,
} from '@/core/session/session-actions';
import { startApp } from '@/main/testing';
import { backKey } from '@/platform/back-key';
import { biometrics } from '@/platform/biometrics';
import { arriveBy } from '@/platform/links/fake';
import { push } from '@/platform/push';
import { tapPushMessage } from '@/platform/push/fake';
import { forgetRemotePictures } from '@/platform/remote-picture';
import { WebView } from '@/platform/web-view';

import { signIn } from '.';
import { PinEntry } from './components/PinEntry';
import AuthContainer from './screens/AuthContainer';
import CompletedContainer from './screens/CompletedContainer';
import DualAuthLoginContainer from './screens/DualAuthLoginContainer';
import { azureAD } from './settings';
import { useLogoutAlert } from './sign-out';

beforeEach(() => void jest.clearAllMocks());

const start = () => startApp([signIn], { id: 'ayu', accessToken: 'first', userType: 'AzureUser' });

test.each([
  ['opens by the finger', 'TOUCH_ID', undefined, ['HomeStack'], 0],
  ['stays when the user gives up', 'TOUCH_ID', 'refused', [], 0],
  ['says that no fingerprint attempts are left', 'TOUCH_ID', 'unavailable', [], 1],
  ['only asks for the PIN if the phone now has Face ID', 'FACE_ID', undefined, [], 0],
] as const)('the lock %s', async (_, availableMethod, problem, visited, alerts) => {
  jest.mocked(biometrics.confirm).mockResolvedValue(problem ? { problem } : { value: undefined });
  const app = start();
  app.dispatch(savePin('record'), saveBiometric('TOUCH_ID'), setFailedPinCount(5));
  app.show(<DualAuthLoginContainer route={{ params: { availableMethod } }} />);
  const button = screen.queryByRole('button', { name: 'Login With TouchID' });
  expect(button !== null).toBe(availableMethod === 'TOUCH_ID');
  expect(biometrics.confirm).not.toHaveBeenCalled();
  if (button) await act(async () => fireEvent.press(button));
  expect(app.visited).toEqual(visited);
  expect(screen.queryAllByText('Biometric attempts exceeded.')).toHaveLength(alerts);
  // After unlocking, the failed attempts are cleared.
  expect(app.getState().appReducer.failedPinCount).toBe(visited.length > 0 ? 0 : 5);
});

test.each([
  ['leaves the app from the lock', 'record', [{ name: 'DualAuthLogin' }], 1],
  [
    'does not lead from the PIN back to the lock',
    'record',
    [{ name: 'DualAuthLogin' }, { name: 'PIN', params: { pinEntry: true } }],
    0,
  ],
  ['does not skip the question', '', [{ name: 'DualAuthLogin' }], 0],
] as const)('the back key %s', async (_, pin, routes, exits) => {
  const app = start();
  if (pin) app.dispatch(savePin(pin));
  await app.open(...routes);
  act(() => void pressBack());
  expect(backKey.leaveApp).toHaveBeenCalledTimes(exits);
  expect(navigationRef.getCurrentRoute()?.name).toBe(routes.at(-1)?.name);
});

test.each([
  ['a new user home', false, false, 'Continue', 'HomeStack'],
  ['back to the settings after creating a PIN there', true, false, 'Back to Settings', 'Settings'],
  ['back to the settings after changing the PIN', false, true, 'Back to Settings', 'Settings'],
])('the last step leads %s', (_, onboarded, updated, button, route) => {
  const app = start();
  if (onboarded) app.dispatch(onboardingCompleted());
  app.show(<CompletedContainer route={{ params: { updated } }} />);
  fireEvent.press(screen.getByRole('button', { name: button }));
  expect(app.visited).toEqual([route]);

  screen.unmount();
  app.show(<CompletedContainer route={{ params: { updated: false } }} />);
  expect(screen.getByRole('button', { name: 'Back to Settings' })).toBeVisible();
});

const Logout = () => <Button onPress={useLogoutAlert()}>Logout</Button>;

test.each([
  ['by the logout', Logout, 'Logout', 'Yes', 'Login With PIN'],
  ['for a forgotten PIN', PinEntry, 'Cancel', 'Log Back In', 'Skip for now'],
])(
  'signing out %s tells the backend before the token goes, and then the provider',
  async (_, Way, button, answer, next) => {
    const app = start();
    app.dispatch(savePin('record'));
    app.show(<Way />);
    fireEvent.press(screen.getByRole('button', { name: button }));
    await act(async () => fireEvent.press(screen.getByRole('button', { name: answer })));
    expect(app.sent).toEqual([
      'POST /user/firebasetoken Bearer first',
      'POST /user/logout Bearer first',
    ]);
    expect(app.bodies).toEqual([{ token: '' }]);
    expect(jest.mocked(push.leave).mock.calls.flat()).toEqual(['DEVELOPER', 'UAT', 'PRODUCTION']);
    expect(app.visited).toEqual(['Auth']);
    expect(forgetRemotePictures).toHaveBeenCalledTimes(1);

    screen.unmount();
    app.show(<AuthContainer route={{ params: undefined }} />);
    expect(screen.UNSAFE_getByType(WebView).props.address).toBe(azureAD.logoutUrl);
    screen.unmount();
    app.dispatch(saveTokens({ id: 'ayu', accessToken: 'second' }));
    app.show(<DualAuthLoginContainer route={{ params: undefined }} />);
    expect(screen.getByRole('button', { name: next })).toBeVisible();
  },
);

test('a link that arrives before unlocking is kept, unless the user was away for long', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const app = start();
  app.show(<DualAuthLoginContainer route={{ params: undefined }} />);
  act(() => arriveBy('https://portal.test/?quizID=7'));
  const waiting = () => app.getState().appReducer.initialDeepLink;
  expect(waiting()).toEqual({ linkUrl: 'https://portal.test/?quizID=7' });
  const turnTo = (state: AppStateStatus) =>
    act(() => listen.mock.calls.forEach(([, listener]) => listener(state)));
  const comeBack = (time: string) => {
    setClock('2026-03-05T09:00');
    turnTo('background');
    setClock(time);
    turnTo('active');
  };
  comeBack('2026-03-05T09:05');
  expect(waiting()).toBeDefined();
  comeBack('2026-03-05T09:30');
  expect(waiting()).toBeUndefined();

  // The second link itself opens the app again.
  turnTo('background');
  setClock('2026-03-05T18:00');
  act(() => arriveBy('https://portal.test/?quizID=8'));
  turnTo('active');
  expect(waiting()).toEqual({ linkUrl: 'https://portal.test/?quizID=8' });
  act(() => tapPushMessage('HEALTH'));
  expect(waiting()).toEqual({ linkUrl: '/notifications/HEALTH' });
});
