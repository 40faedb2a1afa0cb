/*
 * Drives the toast, the loader, the alert and the date dialog by dispatched actions and checks
 * what stands on the screen as time passes. Each test starts its own app with a plain text as its
 * screen. Under fake timers the clock moves only by wait, so the steps add up to exact moments;
 * the date test goes back to the real clock.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import {
  setDatePickerVisible,
  setLoading,
  setToaster,
  showCustomAlert,
} from '@/core/overlay-actions';
import { startApp } from '@/main/testing';

import { Text } from '../text/Typography';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a new toast stays its full time, whatever came before it', () => {
  const { show, dispatch } = startApp([]);
  show(<Text>screen</Text>);
  dispatch(setToaster({ title: 'first', type: 'WARNING' }));
  wait(2000);
  dispatch(setToaster({ title: 'second', type: 'SUCCESS' }));
  expect(screen.queryByText('first')).toBeNull();
  // The second toast is now 2900 ms old, and 4900 ms have passed since the first: a timer left
  // over from the first would have ended the second.
  wait(2900);
  expect(screen.getByText('second')).toBeVisible();
  wait(100);
  wait(300);
  expect(screen.queryByText('second')).toBeNull();
});

test('the loader neither flickers nor ends before the last worker', () => {
  const { show, dispatch } = startApp([]);
  show(<Text>screen</Text>);
  dispatch(setLoading(true), setLoading(true));
  wait(100);
  // Two workers began and one has ended, so the loader must still stand 2000 ms later.
  dispatch(setLoading(false));
  wait(2000);
  expect(screen.getByText('Please wait')).toBeVisible();
  dispatch(setLoading(false));
  wait(300);
  expect(screen.queryByText('Please wait')).toBeNull();
  dispatch(setLoading(true));
  dispatch(setLoading(false));
  // Work that ends at once still shows the loader 300 ms later, so it cannot flash up and vanish.
  wait(300);
  expect(screen.getByText('Please wait')).toBeVisible();
});

test('a screen reader moves to an alert, but keeps its place while the user waits', () => {
  const move = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const { show, dispatch } = startApp([]);
  show(<Text>screen</Text>);
  dispatch(setLoading(true));
  wait(1000);
  dispatch(setLoading(false));
  wait(1000);
  expect(move).not.toHaveBeenCalled();
  dispatch(showCustomAlert({ title: 'Sure?' }));
  wait(1000);
  expect(move).toHaveBeenCalledTimes(1);
});

test('the date dialog gives back the day it was opened with, or the tapped one', async () => {
  jest.useRealTimers();
  const { show, dispatch } = startApp([]);
  show(<Text>screen</Text>);
  const onDateChange = jest.fn();
  const open = async () => {
    dispatch(setDatePickerVisible({ visible: true, initialDate: '2024-02-10', onDateChange }));
    await screen.findByText('February');
  };
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  await open();
  press('Continue');
  await open();
  press('12 February 2024');
  press('Continue');
  await open();
  press('Cancel');
  expect(onDateChange.mock.calls).toEqual([['2024-02-10'], ['2024-02-12']]);

  // This opening brings no callback. The count stays at 2 only if the one from the opening before
  // is forgotten.
  dispatch(setDatePickerVisible({ visible: true, initialDate: '2024-02-20' }));
  press('Continue');
  expect(onDateChange).toHaveBeenCalledTimes(2);
});
