/*
 * Tests alerts by running the app and dispatching them as other code would, then pressing what is
 * on the screen. `ask` covers the start that the alert tests share. The last test leaves the app
 * out and renders two `OverlayHost` trees, which share one module-level map of layers.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { offlineAlert } from '@/core/backend/failure-alerts';
import { pressBack } from '@/core/navigation/navigation';
import { showCustomAlert, type Alert } from '@/core/overlay-actions';
import { startApp } from '@/main/testing';
import { phoneSettings } from '@/platform/phone-settings';

import { Text } from '../text/Typography';
import { Overlay, OverlayHost } from './Overlay';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const isOpen = () => screen.queryByTestId('CUSTOM_ALERT_MODAL') !== null;

const question = {
  title: 'Sure?',
  primaryButtonTitle: 'Yes',
  secondaryButtonTitle: 'No',
} satisfies Partial<Alert>;

/**
 * `alert` is spread last, so a test can replace the titles and callbacks. `yes` or `no` then stays
 * uncalled if its callback was replaced.
 */
function ask(alert: Partial<Alert>) {
  const app = startApp([]);
  app.show(<Text>screen</Text>);
  const yes = jest.fn();
  const no = jest.fn();
  const callbacks = { onPressPrimaryButton: yes, onPressSecondaryButton: no };
  app.dispatch(showCustomAlert({ ...question, ...callbacks, ...alert }));
  return { ...app, yes, no };
}

test('the back key does nothing while an alert shows', () => {
  const { yes, no } = ask({ type: 'GENERAL_CLOSABLE' });
  act(() => void pressBack());
  expect(isOpen()).toBe(true);
  expect(yes).not.toHaveBeenCalled();
  expect(no).not.toHaveBeenCalled();
});

test('an answer may raise the next alert', () => {
  const { dispatch } = ask({
    // `dispatch` is read only when the button is pressed. By then `ask` has returned and the
    // constant is set.
    onPressPrimaryButton: () => dispatch(showCustomAlert({ title: 'Really?' })),
  });
  press('Yes');
  expect(screen.getByTestId('CUSTOM_ALERT_MODAL.TITLE_TEXT')).toHaveTextContent('Really?');
  press('OK');
  expect(isOpen()).toBe(false);
});

test('a missing permission leads to the settings before it calls back', () => {
  const { no } = ask({ type: 'PERMISSION_REQUIRED' });
  press('No');
  expect(phoneSettings.open).toHaveBeenCalledWith('app');
  expect(no).toHaveBeenCalledTimes(1);
});

test('without a connection there is nothing to press', () => {
  const { dispatch } = ask({});
  dispatch(offlineAlert());
  expect(screen.getByText('Checking...')).toBeVisible();
  // The offline alert has taken the place of the question, so its Yes and No must be gone as well.
  expect(screen.queryByRole('button')).toBeNull();
});

test('a choice is told by its position, which the next list only keeps while it has it', () => {
  const people = ['Ayu', 'Budi', 'Citra'].map((name, id) => ({ id, name }));
  const choice = { type: 'RADIO_SELECTION', radioList: people } as const;
  const { dispatch, yes } = ask(choice);
  // Hands over the same `yes` as `ask` did, so that one mock collects the answers of all rounds.
  const next = (radioList: typeof people) =>
    dispatch(showCustomAlert({ ...question, ...choice, radioList, onPressPrimaryButton: yes }));
  const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

  choose('Citra');
  press('Yes');
  next(people);
  press('Yes');
  next(people);
  choose('Citra');
  press('No');
  next(people);
  expect(screen.getByRole('radio', { name: 'Citra' })).toBeChecked();
  press('No');
  next(people.slice(0, 2));
  press('Yes');
  // Yes is pressed three times. The first tells 2, the position of Citra. The second tells 0, as
  // an answered choice is not kept for the next alert. Citra is then chosen again but left with
  // No, which does keep the choice. The last list has only positions 0 and 1, so the kept 2 falls
  // back to 0.
  expect(yes.mock.calls).toEqual([[2], [0], [0]]);
});

test('remarks are handed on letter by letter', () => {
  const onEditTextField = jest.fn();
  ask({ inputField: true, onEditTextField });
  fireEvent.changeText(screen.getByPlaceholderText('Type your reason here'), 'Too late');
  expect(onEditTextField).toHaveBeenLastCalledWith('Too late');
});

test('a layer stays when the phone removes an older window only after drawing the app anew', async () => {
  const windowWith = (text: string) => (
    <OverlayHost>
      <Overlay>
        <Text>{text}</Text>
      </Overlay>
    </OverlayHost>
  );
  const older = render(windowWith('old'));
  const newer = render(windowWith('new'));
  // The older tree's layer is only marked as leaving here, and the newer host fades it out and
  // deletes it, hence the wait. The map is not emptied, because the newer host still listens.
  older.unmount();
  await waitFor(() => expect(newer.queryByText('old')).toBeNull());
  expect(newer.getByText('new')).toBeVisible();
});
