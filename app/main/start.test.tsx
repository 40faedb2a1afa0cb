import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';

import { showCustomAlert } from '@/core/app-actions';
import { navigationRef } from '@/core/navigation';
import { setOnline } from '@/platform/connectivity/fake';
import { errorMonitor } from '@/platform/error-monitor';
import { failScript } from '@/platform/error-monitor/fake';

import { ErrorBoundary } from './ErrorBoundary';
import { FailedScreen } from './FailedScreen';
import { tellOfLostConnection } from './tell-of-lost-connection';
import { startApp } from './testing';
import { tellOfScriptErrors } from './watch-for-errors';

test('tells of a lost connection until the first screen is replaced, and closes nothing else', () => {
  const app = startApp([]);
  let first = 'lock';
  let changeState = () => {};
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockImplementation(() => Object({ routes: [{ key: first }] }));
  jest.spyOn(navigationRef, 'addListener').mockImplementation((_, listener) => {
    changeState = () => Object(listener)();
    return () => undefined;
  });
  const shown = () => app.getState().appReducer.alert.type;

  tellOfLostConnection(app);
  app.dispatch(showCustomAlert({ type: 'FORGET_PIN_ALERT' }));
  act(() => setOnline(true));
  expect(shown()).toBe('FORGET_PIN_ALERT');
  act(() => setOnline(false));
  act(() => setOnline(false));
  expect(shown()).toBe('NO_NETWORK');
  changeState();
  expect(shown()).toBe('NO_NETWORK');
  act(() => setOnline(true));
  expect(shown()).toBe('FORGET_PIN_ALERT');

  app.dispatch(showCustomAlert({ show: false }));
  act(() => setOnline(false));
  first = 'home';
  act(() => changeState());
  expect(app.getState().appReducer.alert.show).toBe(false);
  act(() => setOnline(false));
  expect(app.getState().appReducer.alert.show).toBe(false);
});

test('a screen that cannot be drawn is reported, and can be tried again', () => {
  const complain = jest.spyOn(console, 'error').mockReturnValue();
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

test('tells the user of script errors only when they are fatal', () => {
  const log = jest.spyOn(console, 'log').mockReturnValue();
  const app = startApp([]);
  tellOfScriptErrors(app.dispatch);
  failScript(new Error('small'), false);
  expect(app.getState().appReducer.alert.show).toBe(false);
  failScript(new Error('big'), true);
  expect(app.getState().appReducer.alert.title).toBe('Error!');
  log.mockRestore();
});
