/*
 * Checks the three settings screens against a started app with only this feature. Each test shows
 * one screen and then looks at its rows, the requests sent, the routes visited or the state of the
 * switch.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';

import { removePin, savePin, type UserType } from '@/core/session/session-actions';
import { startApp } from '@/main/testing';
import type { BiometricMethod } from '@/platform/biometrics/types';

import { settings } from '.';
import BiometricChangeContainer from './screens/BiometricChangeContainer';
import ChangeLanguageContainer from './screens/ChangeLanguageContainer';
import SettingsContainer from './screens/SettingsContainer';

const start = (userType: UserType = 'AzureUser') =>
  startApp([settings], { accessToken: 'first', userType });

// The columns are the kind of user, the phone's biometric method and the rows expected, in their
// order on the screen.
test.each<[UserType, BiometricMethod | undefined, string[]]>([
  ['AzureUser', 'TOUCH_ID', ['My Profile', 'PIN', 'Language', 'Personal Verification']],
  ['AzureUser', undefined, ['My Profile', 'PIN', 'Language']],
  ['ExternalUser', 'FACE_ID', ['PIN', 'Change Password', 'Language', 'Personal Verification']],
])('offers an %s with a PIN and %s what applies', (userType, method, rows) => {
  const app = start(userType);
  app.dispatch(savePin('record'));
  app.show(<SettingsContainer route={{ params: { method } }} />);
  // The first button is not a settings row and is left out. The length is compared as well, so an
  // extra row fails the test.
  const [, ...shown] = screen.getAllByRole('button');
  expect(shown).toHaveLength(rows.length);
  rows.forEach((name, at) => expect(shown[at]).toHaveTextContent(name));
  // The screen is still mounted, so this also shows that the biometric row goes away as soon as
  // the PIN does.
  app.dispatch(removePin());
  expect(screen.queryByText('Personal Verification')).toBeNull();
});

test('changes the language only to another one, tells the backend, and leads home', () => {
  const app = start();
  app.show(<ChangeLanguageContainer />);
  // Looked up anew each time, because the state of the button changes with the choice.
  const apply = () => screen.getByRole('button', { name: 'Apply' });
  const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
  choose('Bahasa');
  expect(apply()).toBeEnabled();
  choose('English');
  expect(apply()).toBeDisabled();
  // Choosing alone sends nothing, even after going to another language and back.
  expect(app.sent).toEqual([]);
  choose('Bahasa');
  fireEvent.press(apply());
  // The applied language is now the stored one, so there is nothing left to apply.
  expect(apply()).toBeDisabled();
  expect(app.sent).toEqual(['PUT /user/myLanguage Bearer first']);
  expect(app.bodies).toEqual([{ lang: 'ID' }]);
  expect(app.visited).toEqual(['HomeStack']);
});

// The PIN is saved first because the screen shows no switch without one. After each turn the test
// waits until the switch shows what is stored, so a value that was not saved would fail.
test('switches the face on and off as a key', async () => {
  const app = start();
  app.dispatch(savePin('record'));
  app.show(<BiometricChangeContainer route={{ params: { method: 'FACE_ID' } }} />);
  const face = screen.getByRole('switch', { name: 'Face ID' });
  const turn = async () => {
    fireEvent.press(face);
    // The switch moves first, and then shows the stored value.
    await act(() => new Promise((resolve) => setTimeout(resolve, 350)));
  };
  await turn();
  expect(face).toBeChecked();
  await turn();
  expect(face).not.toBeChecked();
});
