/*
 * Checks the lock and what surrounds it: biometrics, counting PIN attempts, creating a PIN, the
 * back key, signing out, and links that arrive while the app is locked. Most tests show a single
 * screen and read the visited routes, while those about going back open real routes. Slow work is
 * held in promises that the test resolves itself, so it can act while a check or a save is still
 * running.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { setClock } from '@/core/clock';
import { navigationRef, pressBack, type Routes } from '@/core/navigation/navigation';
import {
  countPinAttempt,
  onboardingCompleted,
  saveBiometric,
  savePin,
  saveTokens,
} from '@/core/session/session-actions';
import type { Feature } from '@/core/store/feature';
import { settings } from '@/features/settings';
import { press, startApp } from '@/main/testing';
import { backKey } from '@/platform/back-key';
import { biometrics } from '@/platform/biometrics';
import { arriveBy } from '@/platform/links/fake';
import { pinRecord } from '@/platform/pin-record';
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

// Empties the recorded calls, so counts such as that of `leaveApp` start at zero in each test.
// Mocked implementations are not reset by this.
beforeEach(() => void jest.clearAllMocks());

const start = () => startApp([signIn], { id: 'ayu', accessToken: 'first', userType: 'AzureUser' });

// The columns are the method the phone has now, the problem that the biometric prompt reports, the
// routes visited and the number of alerts.
test.each([
  ['opens by the finger', 'TOUCH_ID', undefined, ['HomeStack'], 0],
  ['stays when the user gives up', 'TOUCH_ID', 'refused', [], 0],
  ['says that no fingerprint attempts are left', 'TOUCH_ID', 'unavailable', [], 1],
  ['only asks for the PIN if the phone now has Face ID', 'FACE_ID', undefined, [], 0],
] as const)('the lock %s', async (_, availableMethod, problem, visited, alerts) => {
  jest.mocked(biometrics.confirm).mockResolvedValue(problem ? { problem } : { value: undefined });
  const app = start();
  // Touch ID is the stored choice in every row, so the row with Face ID tests a mismatch. One
  // failed attempt is counted beforehand to make its clearing visible.
  app.dispatch(savePin('record'), saveBiometric('TOUCH_ID'), countPinAttempt());
  app.show(<DualAuthLoginContainer route={{ params: { availableMethod } }} />);
  const button = screen.queryByRole('button', { name: 'Login With TouchID' });
  expect(button !== null).toBe(availableMethod === 'TOUCH_ID');
  // The prompt must wait for the button and not open by itself.
  expect(biometrics.confirm).not.toHaveBeenCalled();
  if (button) await act(async () => fireEvent.press(button));
  expect(app.visited).toEqual(visited);
  expect(screen.queryAllByText('Biometric attempts exceeded.')).toHaveLength(alerts);
  // After unlocking, the failed attempts are cleared.
  expect(app.getState().appReducer.failedPinCount).toBe(visited.length > 0 ? 0 : 1);
});

/** Checking a PIN takes as long as the test wants. */
function checkSlowly() {
  // Holds one resolver per check in the order they began, so `answers[0]` settles the first. Its
  // length tells how many checks were started.
  const answers: ((isRight: boolean) => void)[] = [];
  const check = () => new Promise<boolean>((resolve) => answers.push(resolve));
  jest.spyOn(pinRecord, 'matches').mockImplementation(check);
  return answers;
}

const enter = (pin: string) => {
  fireEvent.changeText(screen.getByLabelText('Enter PIN'), pin);
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
};

test('wrong PINs count even if the user leaves during each check', async () => {
  const answers = checkSlowly();
  const app = start();
  app.dispatch(savePin('record'));
  // Enters 1000 to 1006 and leaves before any check has answered. An attempt must therefore count
  // when its check starts, or leaving would give unlimited guesses.
  for (let guess = 0; guess < 7; guess += 1) {
    app.show(<PinEntry />);
    enter(`100${guess}`);
    screen.unmount();
  }
  // The sixth and seventh guesses never reach the check.
  expect(answers).toHaveLength(5);
  await act(async () => answers.forEach((answer) => answer(false)));
  app.show(<PinEntry />);
  expect(screen.getByText('Maximum attempts exceeded.')).toBeVisible();
});

test('the last attempt may be the right one', async () => {
  const [answers, app] = [checkSlowly(), start()];
  // Four attempts are used up, so the one below is the fifth and last. While it is being checked
  // the limit must not be announced yet, and a right answer sets the count back to 0.
  app.dispatch(savePin('record'), ...Array.from({ length: 4 }, () => countPinAttempt()));
  app.show(<PinEntry />);
  enter('1234');
  expect(screen.queryByText('Maximum attempts exceeded.')).toBeNull();
  await act(async () => answers[0](true));
  expect(app.visited).toEqual(['HomeStack']);
  expect(app.getState().appReducer.failedPinCount).toBe(0);
});

// Signs out through the forgotten PIN while the check is pending. The late right answer must not
// add `HomeStack` to the visited routes.
test('a right PIN opens nothing for somebody who has signed out during its check', async () => {
  const [answers, app] = [checkSlowly(), start()];
  app.dispatch(savePin('record'));
  app.show(<PinEntry />);
  enter('1234');
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Log Back In' })));
  await act(async () => answers[0](true));
  expect(app.visited).toEqual(['Auth']);
});

/**
 * A home screen that draws nothing. Its `contents` resolves to an object with `default`, just as a
 * dynamic import does.
 */
const home: Feature<Pick<Routes, 'HomeStack'>> = {
  contents: async () => ({ default: { screens: { HomeStack: () => () => null } } }),
};

// The columns are the button that gives up, the old PIN, the screen below, the buttons to press in
// order and the PIN that must be left.
test.each([
  ['Cancel', '', 'DualAuthLogin', ['Cancel'], ''],
  ['Remove PIN', 'record', 'Settings', ['Remove PIN', 'Yes'], ''],
  ['Back', 'record', 'Settings', ['Back'], 'record'],
] as const)('%s gives up a PIN that is being saved', async (_, old, below, buttons, left) => {
  let save = (_: string) => {};
  jest.spyOn(pinRecord, 'matches').mockResolvedValue(false);
  // The promise runs its function at once, so `save` already holds the resolver here. Creating the
  // record then stays pending until the test calls it.
  jest.spyOn(pinRecord, 'create').mockReturnValue(new Promise((resolve) => (save = resolve)));
  const app = startApp([signIn, settings, home], { id: 'ayu', accessToken: 'first' });
  app.dispatch(savePin(old));
  await app.open({ name: below }, { name: 'PIN', params: {} });
  for (const label of [/create a new PIN/, 'Confirm PIN'])
    await act(async () => fireEvent.changeText(screen.getByLabelText(label), '1234'));
  // The button reads differently when a PIN already exists.
  await press(old ? 'Confirm' : 'Create PIN');
  expect(pinRecord.create).toHaveBeenCalledTimes(1);
  for (const button of buttons) await press(button);
  // The record is ready only after the user has left. It must neither be stored nor open the last
  // step: going back keeps the old PIN, while the other two ways leave none.
  await act(async () => save('new record'));
  expect(app.getState().appReducer.PIN).toBe(left);
  expect(navigationRef.getCurrentRoute()?.name).not.toBe('Completed');
});

// The columns are the stored PIN, the routes opened from bottom to top and how often the app is
// left. In every row the top route must still be the current one afterwards.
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

// The two flags say whether onboarding was completed before and whether an existing PIN was
// changed. Either one is enough to lead back to the settings.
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

  // Pressing the button completes the onboarding, so even the new user of the first row is offered
  // the settings when the screen is shown again.
  screen.unmount();
  app.show(<CompletedContainer route={{ params: { updated: false } }} />);
  expect(screen.getByRole('button', { name: 'Back to Settings' })).toBeVisible();
});

/**
 * `useLogoutAlert` is a hook and needs a component to run in.
 */
const Logout = () => <Button onPress={useLogoutAlert()}>Logout</Button>;

// The last column is a button that the lock offers after the next sign-in. A plain logout still
// asks for the PIN, whereas a forgotten PIN lets the user go on without one.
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
    // Both requests carry the first token, which shows that they went out before it was cleared.
    expect(app.sent).toEqual([
      'POST /user/firebasetoken Bearer first',
      'POST /user/logout Bearer first',
    ]);
    // Only the first request has a body. Its empty token detaches the phone from the user's push
    // messages.
    expect(app.bodies).toEqual([{ token: '' }]);
    expect(jest.mocked(push.leave).mock.calls.flat()).toEqual(['DEVELOPER', 'UAT', 'PRODUCTION']);
    expect(app.visited).toEqual(['Auth']);
    expect(forgetRemotePictures).toHaveBeenCalledTimes(1);

    screen.unmount();
    app.show(<AuthContainer route={{ params: undefined }} />);
    // Signing in begins with the provider's logout page, so that the session there ends as well.
    expect(screen.UNSAFE_getByType(WebView).props.address).toBe(azureAD.logoutUrl);
    screen.unmount();
    // The same user returns with a new token, so what the lock offers depends on how they signed
    // out and not on a change of user.
    app.dispatch(saveTokens({ id: 'ayu', accessToken: 'second' }));
    app.show(<DualAuthLoginContainer route={{ params: undefined }} />);
    expect(screen.getByRole('button', { name: next })).toBeVisible();
  },
);

test('a link that arrives before unlocking is kept, unless the user was away for long', () => {
  // The spy must be in place before the app starts, or it would miss the listeners registered
  // then.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const app = start();
  app.show(<DualAuthLoginContainer route={{ params: undefined }} />);
  act(() => arriveBy('https://portal.test/?quizID=7'));
  const waiting = () => app.getState().appReducer.initialDeepLink;
  expect(waiting()).toEqual({ linkUrl: 'https://portal.test/?quizID=7' });
  const turnTo = (state: AppStateStatus) =>
    act(() => listen.mock.calls.forEach(([, listener]) => listener(state)));
  // Leaves at 09:00 and returns at the given time: five minutes away keeps the link, thirty drop
  // it.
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
  // The user has been away since 09:30, far longer than the limit. The link still has to survive,
  // because it arrives before the app becomes active.
  setClock('2026-03-05T18:00');
  act(() => arriveBy('https://portal.test/?quizID=8'));
  turnTo('active');
  expect(waiting()).toEqual({ linkUrl: 'https://portal.test/?quizID=8' });
  // Only one destination waits at a time, so the tapped message replaces the link.
  act(() => tapPushMessage('HEALTH'));
  expect(waiting()).toEqual({ linkUrl: '/notifications/HEALTH' });
});
