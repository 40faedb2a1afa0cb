/*
 * Draws the whole app, removes it and draws it again within one run of the script, as a phone may
 * do. The store and `navigationRef` belong to modules and outlive each `Root`, so these tests
 * check what may carry over from one drawing to the next. For the same reason each test first
 * dispatches the session it needs: a token with a PIN leads to the lock, a token without one to
 * home.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { act } from 'react';

import { navigateToSettings } from '@/core/navigation/destinations';
import { navigationRef, resetAndNavigateToHome } from '@/core/navigation/navigation';
import { setDatePickerVisible, showBottomSheet, showCustomAlert } from '@/core/overlay-actions';
import {
  onboardingCompleted,
  removePin,
  requestProfile,
  savePin,
  saveTokens,
} from '@/core/session/session-actions';
import { links } from '@/platform/links';

import { Root } from './Root';
import { store } from './store';

// All screens would load after the first.
globalThis.requestIdleCallback = () => 0;

/**
 * From the bottom of the stack to the top, such as `['HomeStack', 'Settings']`; undefined while no
 * navigator is mounted.
 */
const routes = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);

/** The whole app takes a while to be read. */
const patience = { timeout: 15_000 };
const findLock = () => screen.findByRole('button', { name: 'Login With PIN' }, patience);

test('when the phone draws the app anew, nothing lies above the lock or opens past it', async () => {
  store.dispatch(saveTokens({ id: 'ayu', accessToken: 'first' }));
  store.dispatch(savePin('record'));
  const { unmount } = render(<Root />);
  await findLock();
  // Goes past the lock without a PIN, to have the app open at home before it is drawn anew.
  act(() => resetAndNavigateToHome());
  const open = () => navigateToSettings();
  // All three overlays lie in the store, which `unmount` does not clear, and each holds a callback
  // that leads to the settings.
  act(() => {
    store.dispatch(showCustomAlert({ title: 'Sure?', onPressPrimaryButton: open }));
    store.dispatch(showBottomSheet('sheet', { type: 'TIME_PICKER' }, { onApply: open }));
    store.dispatch(setDatePickerVisible({ visible: true, onDateChange: open }));
  });
  expect(screen.getByText('Sure?')).toBeVisible();

  unmount();
  // No navigator is mounted now. The call must neither throw nor be kept for the next one, which
  // has to show the lock alone.
  open();
  render(<Root />);
  expect(await findLock()).toBeVisible();
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(screen.queryByRole('dialog')).toBeNull();
  // A worker that still runs calls its screen back.
  act(open);
  expect(routes()).toEqual(['DualAuthLogin']);
});

test('a session that turns out to have ended at the lock does not lead around it', async () => {
  const refusal = JSON.stringify({ status: 401, errorCode: 11002 });
  // Builds a new `Response` for each call, since a body can be read only once.
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(refusal));
  store.dispatch(saveTokens({ id: 'ayu', accessToken: 'first' }));
  store.dispatch(savePin('record'));
  const { unmount } = render(<Root />);
  await findLock();
  // Home asks it. The phone may have broken it off, and drawn the app anew since.
  act(() => void store.dispatch(requestProfile()));
  // Waits until the refusal has been dealt with. Checked earlier, the routes would show the lock
  // even if the refusal led elsewhere afterwards.
  await waitFor(() =>
    expect(store.getState().progressReducer[requestProfile.type]?.undefined).toBe('failed'),
  );
  expect(ask).toHaveBeenCalled();
  expect(routes()).toEqual(['DualAuthLogin']);
  unmount();
  ask.mockRestore();
});

// For a while two roots are mounted, and both use the same `navigationRef`.
test('the app stays usable if the phone removes what it drew before only after drawing the app anew', async () => {
  store.dispatch(saveTokens({ id: 'ayu', accessToken: 'first' }));
  store.dispatch(onboardingCompleted());
  store.dispatch(removePin());
  const { unmount } = render(<Root />);
  await waitFor(() => expect(routes()).toEqual(['HomeStack']), patience);
  const older = navigationRef.current;
  render(<Root />);
  // The second root has taken over the ref. Without this wait, the first one could be removed too
  // early for the case to arise.
  await waitFor(() => expect(navigationRef.current).not.toBe(older), patience);
  unmount();
  // Would open nothing if removing the older root had emptied the ref that now belongs to the
  // newer one.
  act(() => navigateToSettings());
  expect(routes()).toEqual(['HomeStack', 'Settings']);
});

test('each link that starts the app is followed once, also the same one again', async () => {
  store.dispatch(saveTokens({ id: 'ayu', accessToken: 'first' }));
  store.dispatch(onboardingCompleted());
  store.dispatch(removePin());
  // Both rounds start with the same link, so an app that remembered links by their address would
  // fail the second. The name is compared along with the routes to tell in a failure which round
  // it was.
  for (const name of ['the first time', 'after Back']) {
    jest.mocked(links.startedWith).mockResolvedValueOnce('https://portal.test/mentoring');
    const { unmount } = render(<Root />);
    const opened = [name, ['HomeStack', 'MentoringDashboardContainer']];
    await waitFor(() => expect([name, routes()]).toEqual(opened), patience);
    act(() => resetAndNavigateToHome());
    // Lets waiting promises finish, so that a link followed a second time would show in the
    // routes.
    await act(async () => undefined);
    expect(routes()).toEqual(['HomeStack']);
    unmount();
  }
});
