/*
 * Runs the navigation helpers against a started app and compares the names of the open screens,
 * from the bottom of the stack to the top. The screens draw nothing, because only their order
 * matters. Most tests open a stack, call helpers within `act`, so that React has applied the
 * change, and then read the stack. The last two follow the back key through the registered
 * handlers.
 */
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';

import { openScreens, startApp } from '@/main/testing';

import type { Feature } from '../store/feature';
import { useFormInScreen } from './forms';
import {
  goBack,
  handleBack,
  navigateTo,
  navigationRef,
  openAboveForms,
  popCurrentAndNavigateTo,
  pressBack,
  pushTo,
  type Routes,
} from './navigation';
import { useThisScreen } from './this-screen';

const Blank = () => null;
/**
 * The names have to be keys of `Routes`, since the helpers accept no others. What the real screens
 * of these names show plays no part.
 */
const screens: Feature<Pick<Routes, 'HomeStack' | 'MainLogin' | 'Auth'>> = {
  screens: { HomeStack: {}, MainLogin: {}, Auth: {} },
  contents: async () => ({
    default: { screens: { HomeStack: () => Blank, MainLogin: () => Blank, Auth: () => Blank } },
  }),
};

/**
 * The first name is the bottom of the stack and the last is the visible screen.
 */
const open = (...names: ('HomeStack' | 'MainLogin' | 'Auth')[]) =>
  startApp([screens]).open(...names.map((name) => ({ name })));

test('navigateTo returns to an open screen, and pushTo opens another one', async () => {
  await open('HomeStack', 'MainLogin', 'Auth');
  act(() => pushTo('MainLogin')());
  expect(openScreens()).toEqual(['HomeStack', 'MainLogin', 'Auth', 'MainLogin']);
  // Both screens named `MainLogin` and the one between them close, and the parameters reach the
  // `HomeStack` that was open already.
  act(() => navigateTo('HomeStack')({ fromLogin: true }));
  expect(openScreens()).toEqual(['HomeStack']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ fromLogin: true });
});

test('a push message or a link closes no form, and neither does what the user then opens', async () => {
  const FormScreen = () => {
    useFormInScreen();
    return null;
  };
  // Only `Auth` gets a form. It stands on top at first, so each step below shows whether it
  // survives.
  const contents: (typeof screens)['contents'] = async () => ({
    default: {
      screens: { HomeStack: () => Blank, MainLogin: () => Blank, Auth: () => FormScreen },
    },
  });
  await startApp([{ ...screens, contents }]).open(
    ...(['HomeStack', 'MainLogin', 'Auth'] as const).map((name) => ({ name })),
  );
  act(() => openAboveForms(() => pushTo('HomeStack')()));
  // A callback that opens nothing must leave the form as protected as before.
  act(() => openAboveForms(() => undefined));
  // On the same screen, other parameters would replace the form.
  act(() => navigateTo('Auth')());
  expect(openScreens()).toEqual(['HomeStack', 'MainLogin', 'Auth', 'HomeStack', 'Auth']);
  act(() => void goBack());
  // `MainLogin` is open below the form, and returning to it would close the form. So a second one
  // opens on top.
  act(() => navigateTo('MainLogin')());
  expect(openScreens()).toEqual(['HomeStack', 'MainLogin', 'Auth', 'HomeStack', 'MainLogin']);
  act(() => void goBack());
  act(() => void goBack());
  act(() => openAboveForms(() => navigateTo('MainLogin')()));
  expect(openScreens()).toEqual(['HomeStack', 'MainLogin', 'Auth', 'MainLogin']);
  act(() => void goBack());
  act(() => openAboveForms(() => navigateTo('Auth')()));
  expect(openScreens()).toEqual(['HomeStack', 'MainLogin', 'Auth', 'Auth']);
  act(() => void goBack());
  // A form that has been sent leads back to its list.
  act(() => navigateTo('MainLogin')());
  // Here the form itself is on top and the call is made without `openAboveForms`, so `navigateTo`
  // closes it as usual.
  expect(openScreens()).toEqual(['HomeStack', 'MainLogin']);
});

test.each([
  ['when the new one covers it', () => undefined, ['HomeStack', 'Auth']],
  ['at once if the user goes back', goBack, ['HomeStack']],
  ['without removing another', () => navigateTo('HomeStack')(), ['HomeStack']],
])('a replaced screen is removed %s', async (_, meanwhile, left) => {
  await open('HomeStack', 'MainLogin');
  // Faked only after the app has started, but before the call that sets the timer; otherwise
  // `advanceTimersByTime` could not reach it.
  jest.useFakeTimers();
  act(() => popCurrentAndNavigateTo('Auth')());
  act(() => void meanwhile());
  act(() => jest.advanceTimersByTime(500));
  jest.useRealTimers();
  // In the third case `navigateTo` has closed both upper screens before the time is up. The late
  // removal must then find nothing, and not take `HomeStack` instead.
  expect(openScreens()).toEqual(left);
});

test('a screen that replaces itself stays open', async () => {
  await open('HomeStack', 'MainLogin');
  jest.useFakeTimers();
  act(() => popCurrentAndNavigateTo('MainLogin')());
  act(() => jest.advanceTimersByTime(500));
  jest.useRealTimers();
  // Opening a screen above it and going back shows that no removal is still waiting for
  // `MainLogin` to be covered.
  act(() => navigateTo('Auth')());
  act(() => void goBack());
  expect(openScreens()).toEqual(['HomeStack', 'MainLogin']);
});

test.each([
  ['it only', 0, ['HomeStack', 'MainLogin', 'Auth']],
  ['and the one below it', 1, ['HomeStack', 'Auth']],
])('a screen closes itself below another one: %s', async (_, below, left) => {
  const shown: { screen?: ReturnType<typeof useThisScreen> } = {};
  const Form = () => {
    const screen = useThisScreen();
    // Hands the screen's object to the test, which calls it from outside as a late reply would.
    useEffect(() => void (shown.screen = screen), [screen]);
    return null;
  };
  const form: Feature<Pick<Routes, 'GuestLogin'>> = {
    screens: { GuestLogin: {} },
    contents: async () => ({ default: { screens: { GuestLogin: () => Form } } }),
  };
  await startApp([screens, form]).open(
    { name: 'HomeStack' },
    { name: 'MainLogin' },
    { name: 'GuestLogin' },
  );
  expect(shown.screen?.isOnTop()).toBe(true);
  act(() => navigateTo('Auth')());
  expect(shown.screen?.isOnTop()).toBe(false);
  act(() => shown.screen?.close({ below }));
  // The second call must change nothing. With `below` 1 the first has removed `GuestLogin` and
  // `MainLogin`; another removal would take `HomeStack` or `Auth`.
  act(() => shown.screen?.close({ below }));
  expect(openScreens()).toEqual(left);
});

test('the newest handler gets the back key', async () => {
  await open('HomeStack', 'MainLogin');
  const [first, second] = [jest.fn(), jest.fn()];
  const stopFirst = handleBack(first);
  const stopSecond = handleBack(second);
  act(() => void pressBack());
  stopSecond();
  act(() => void pressBack());
  stopFirst();
  // Each handler got one press: the second while both were registered, the first after
  // `stopSecond`. The mocks return undefined, yet no screen has closed, so a handler need not
  // return anything to keep the key.
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(openScreens()).toEqual(['HomeStack', 'MainLogin']);
  act(() => void pressBack());
  expect(openScreens()).toEqual(['HomeStack']);
  // With one screen left there is nothing to go back to, and false says that the key was not used.
  expect(pressBack()).toBe(false);
});

test('an alert gets the back key before a screen that has opened below it', () => {
  const [alert, screen] = [jest.fn(), jest.fn()];
  // The alert is registered first, so by age alone the screen would win. `'layer'` puts it ahead.
  const stops = [handleBack(alert, 'layer'), handleBack(screen)];
  pressBack();
  // Stopped again, so that neither takes the key from a later test.
  stops.forEach((stop) => stop());
  expect([alert, screen].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});
