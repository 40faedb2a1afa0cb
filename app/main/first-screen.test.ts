/*
 * Checks which screen a restart leads to, and what is left of the last user. Calling `firstScreen`
 * plays the restart, on the one store that all cases share. State therefore carries over from case
 * to case, and each has to sign in its own user first.
 */
import {
  onboardingCompleted,
  resetToken,
  savePin,
  saveProfile,
  saveTokens,
  type Person,
} from '@/core/session/session-actions';
import { cookies } from '@/platform/cookies';

import { firstScreen } from './first-screen';
import { store } from './store';

const profile: Person = { id: 'ayu', name: 'Ayu Lestari' };

test.each([
  ['home, who wanted no lock', [onboardingCompleted()], 'HomeStack', profile],
  [
    'the lock, who closed the app right after making a PIN',
    [savePin('a')],
    'DualAuthLogin',
    profile,
  ],
  ['the sign-in, who never chose, and leaves nothing to the next user', [], 'MainLogin', undefined],
])('a restart leads to %s', async (_, choices, name, left) => {
  // A new user each time, who does not have the choices of the previous one.
  const start = [saveTokens({ id: name, accessToken: 'first' }), saveProfile(profile)];
  // The tokens come first, then the profile and the choices of that user. The expected screen
  // serves as the user's `id`, so it differs in each case.
  [...start, ...choices].forEach(store.dispatch);
  expect(await firstScreen()).toMatchObject({ routes: [{ name }] });
  expect(store.getState().appReducer.profile).toEqual(left);
});

test('after a session has ended, a restart does not lead around the lock', async () => {
  [saveTokens({ id: 'ayu', accessToken: 'first' }), savePin('a')].forEach(store.dispatch);
  await firstScreen();
  // Shows that the cookies are cleared because the session has ended, not by each restart. The
  // saved PIN no longer leads to the lock after that.
  expect(cookies.clear).not.toHaveBeenCalled();
  store.dispatch(resetToken());
  expect(await firstScreen()).toMatchObject({ routes: [{ name: 'MainLogin' }] });
  expect(cookies.clear).toHaveBeenCalled();
});
