/*
 * Checks what the user is told when the connection, a script or a screen fails. The connection
 * tests replace the navigator with a single route that they can swap, and pass on its state
 * changes by hand. The others draw small components inside the started app, with loaders and
 * errors whose outcome the test decides.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';

import { Text } from '@/components/text/Typography';
import { navigationRef } from '@/core/navigation/navigation';
import { showCustomAlert } from '@/core/overlay-actions';
import type { Feature } from '@/core/store/feature';
import { connectivity } from '@/platform/connectivity';
import { setOnline } from '@/platform/connectivity/fake';
import { errorMonitor } from '@/platform/error-monitor';
import { failScript } from '@/platform/error-monitor/fake';

import { ErrorBoundary } from './ErrorBoundary';
import { FailedScreen } from './FailedScreen';
import { partOf } from './part-of';
import { tellOfLostConnection } from './tell-of-lost-connection';
import { startApp } from './testing';
import { tellOfScriptErrors } from './watch-for-errors';

const offline = 'No Internet connection…';
/**
 * Gives a boolean instead of throwing when the text is absent, so that absence can be checked and
 * collected too.
 */
const isShown = (text: string) => screen.queryByText(text) !== null;

/** Starts with that screen. `replace` puts another in its place. */
function beginWith(name: string) {
  const app = startApp([]);
  // Serves as both key and name of the only route. The watch compares keys, so a new name counts
  // as a new first screen.
  let first = name;
  let changeState = () => {};
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockImplementation(() => Object({ routes: [{ key: first, name: first }] }));
  // Keeps only the listener added last. The returned `changeState` looks it up at each call, and
  // so also reaches one added after `beginWith` has returned.
  jest.spyOn(navigationRef, 'addListener').mockImplementation((_, listener) => {
    changeState = () => Object(listener)();
    return () => undefined;
  });
  app.show(<Text>screen</Text>);
  tellOfLostConnection(app);
  return { ...app, changeState: () => changeState(), replace: (next: string) => (first = next) };
}

// The question has a primary button, so it returns once the connection is back.
test('reports a lost connection until the first screen is replaced, and closes no other alert', () => {
  const { changeState, replace, ...app } = beginWith('DualAuthLogin');
  const question = 'Forgot your PIN?';
  const onPressPrimaryButton = () => undefined;
  app.dispatch(
    showCustomAlert({ type: 'FORGET_PIN_ALERT', title: question, onPressPrimaryButton }),
  );
  // Being online closes only the offline alert, so the question stays.
  act(() => setOnline(true));
  expect(isShown(question)).toBe(true);
  act(() => setOnline(false));
  // The second report must change nothing. If it stored the shown alert again, the offline alert
  // would take the place of the question to be restored.
  act(() => setOnline(false));
  expect(isShown(offline)).toBe(true);
  // The first route still has the same key, so the watch goes on.
  changeState();
  expect(isShown(offline)).toBe(true);
  act(() => setOnline(true));
  expect(isShown(question)).toBe(true);

  // Without a primary button an alert is no question: the offline alert replaces it for good.
  const failure = 'Oops';
  app.dispatch(showCustomAlert({ type: 'SOMETHING_WENT_WRONG', title: failure }));
  act(() => setOnline(false));
  act(() => setOnline(true));
  expect(isShown(failure)).toBe(false);

  act(() => setOnline(false));
  expect(isShown(offline)).toBe(true);
  // The new key ends the watch, which also closes the offline alert. The loss reported afterwards
  // therefore reaches nobody.
  replace('HomeStack');
  act(() => changeState());
  expect(isShown(offline)).toBe(false);
  act(() => setOnline(false));
  expect(isShown(offline)).toBe(false);
});

// The second call has to end the first watch. Only the second one's listener is kept by
// `beginWith`, so a first watch still running would never learn of home and would show the alert.
test('drawn anew at the lock, the app still reports nothing once home has opened', () => {
  const { changeState, replace, ...app } = beginWith('DualAuthLogin');
  tellOfLostConnection(app);
  replace('HomeStack');
  act(() => changeState());
  act(() => setOnline(false));
  expect(isShown(offline)).toBe(false);
});

// Starting at home, the watch may tell until it first hears that the app is online: false shows
// the alert, true closes it and ends the telling, and the last false shows nothing.
test('an app that starts at home reports a lost connection only at the start', () => {
  let report = (_isOnline: boolean) => {};
  jest.spyOn(connectivity, 'watch').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  beginWith('HomeStack');
  const told = [false, true, false].map((isOnline) => {
    act(() => report(isOnline));
    return isShown(offline);
  });
  expect(told).toEqual([true, false, false]);
});

test('a screen that cannot be drawn is reported, and can be tried again', () => {
  // React logs errors that a boundary catches, which would fill the test's output.
  const complain = jest.spyOn(console, 'error').mockReturnValue();
  // Without a name, `toUpperCase` is read from undefined and throws the `TypeError` expected
  // below. The `!` only quiets the type checker. Filling in the name later lets the same component
  // succeed on Retry.
  const reply: { name?: string }[] = [{}];
  const Screen = () => reply[0].name!.toUpperCase();
  const app = startApp([]);
  app.show(
    <ErrorBoundary fallback={FailedScreen}>
      <Screen />
    </ErrorBoundary>,
  );
  expect(errorMonitor.capture).toHaveBeenCalledWith(expect.any(TypeError));
  expect(screen.getByRole('heading', { name: 'Oops!' })).toBeVisible();
  reply[0].name = 'toba';
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(screen.queryByRole('heading')).toBeNull();
  complain.mockRestore();
});

test('a screen whose code loads slowly asks the user to wait', async () => {
  // The promise never settles, which holds the screen in its waiting state. This `load` does not
  // look at the feature, so an empty object will do.
  const Rooms = partOf({ load: () => new Promise(() => {}) }, {} as Feature, 'screens', 'Rooms');
  startApp([]).show(<Rooms />);
  expect(await screen.findByLabelText('Please wait')).toBeVisible();
});

test('a screen whose code cannot be loaded has a header with Back, and can be tried again', async () => {
  const Toba = () => <Text>Toba</Text>;
  // Only the first call fails; Retry has to call `load` again to get the contents.
  const load = jest.fn().mockRejectedValueOnce(new Error('No line'));
  // `Rooms` is a function that returns the component, because `partOf` calls the entry it finds.
  load.mockResolvedValue({ screens: { Rooms: () => Toba } });
  const Rooms = partOf({ load }, {} as Feature, 'screens', 'Rooms');
  startApp([]).show(<Rooms />);
  expect(await screen.findByRole('heading', { name: 'Oops!' })).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Toba')).toBeVisible();
});

test('tells the user of script errors only when they are fatal', () => {
  const log = jest.spyOn(console, 'log').mockReturnValue();
  const app = startApp([]);
  app.show(<Text>screen</Text>);
  // Called directly, since `watchForErrors` leaves this handler out in development.
  tellOfScriptErrors(app.dispatch);
  // A small error goes to `console.log`, silenced above, and shows no alert.
  act(() => failScript(new Error('small'), false));
  expect(screen.queryByText('Error!')).toBeNull();
  act(() => failScript(new Error('big'), true));
  expect(screen.getByText('Error!')).toBeVisible();
  log.mockRestore();
});
