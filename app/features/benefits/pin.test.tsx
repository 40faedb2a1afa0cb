/*
 * Tests the screen that shows the Benova PIN and the form that changes it, through the whole app.
 * The PIN is hidden until asked for; a change is posted once, then the PIN is requested again and
 * a message tells the outcome. The form must also disappear when another screen covers it, and
 * must ask before typed digits are lost.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigateToBenovaDashboard } from '@/core/navigation/destinations';
import { openScreens, press, startApp } from '@/main/testing';

import { benefits } from '.';

const PIN = 'GET /benova/user-pin';
/**
 * A function, because the field has to be looked up afresh after the screen has changed.
 */
const field = () => screen.getByLabelText('Please fill 4 numbers of your new pin');

/**
 * Puts the form above the PIN screen, where it returns after saving. No request is answered here,
 * so the test waits for the workers explicitly.
 */
async function openForm() {
  const app = startApp([benefits]);
  await app.open({ name: 'BenovaPinContainer' }, { name: 'BenovaUpdatePinContainer' });
  await app.workersReady();
  return app;
}

test('the digits are shown on request only', async () => {
  const app = startApp([benefits]);
  await app.open({ name: 'BenovaPinContainer' });
  await app.reply(PIN, { status: 200, data: { pin: '4821' } });
  // The digits are separate texts, so the 8 of 4821 stands for the whole PIN.
  expect(screen.queryByText('8')).toBeNull();
  await press('Show PIN');
  expect(screen.getByText('8')).toBeVisible();
  await press('Hide PIN');
  expect(screen.queryByText('8')).toBeNull();
});

// Too few digits merely disable the button, while a letter also brings up the message.
test.each([
  ['482', false, false],
  ['48a1', false, true],
  ['4821', true, false],
])('after typing %s one can save: %s', async (code, canSave, isWrong) => {
  await openForm();
  fireEvent.changeText(field(), code);
  const save = screen.getByRole('button', { name: 'Save' });
  if (canSave) expect(save).toBeEnabled();
  else expect(save).toBeDisabled();
  expect(screen.queryByText('Pin must contain numbers only') !== null).toBe(isWrong);
});

// Success takes an errorCode of 0; a status of 200 without it is reported as failed.
test.each([
  [{ status: 200, errorCode: 0, data: { pin: '4821' } }, 'Pin update successful'],
  [{ status: 200, data: { pin: '4821' } }, 'Pin update failed'],
  [{ status: 500 }, 'Pin update failed'],
])('a change answered with %j ends with "%s"', async (reply, news) => {
  const app = await openForm();
  fireEvent.changeText(field(), '4821');
  const save = screen.getByRole('button', { name: 'Save' });
  fireEvent.press(save);
  // The second press, before any reply, must not send a second request.
  fireEvent.press(save);
  expect(app.bodies).toEqual([{ pin: '4821' }]);
  await app.reply('POST', reply);
  // The PIN is requested again after a failure as well as after a success.
  await app.reply(PIN, { status: 200, data: { pin: '1234' } });
  // The message may take longer to appear than the usual waiting time of findBy queries.
  expect(await screen.findByText(news, undefined, { timeout: 3000 })).toBeVisible();
});

test('a new PIN is shown, even if it cannot be reloaded', async () => {
  const app = startApp([benefits]);
  await app.open({ name: 'BenovaPinContainer' });
  // The old PIN has no 8, so the 8 at the end can only come from the new one, 4821, although the
  // reload fails.
  await app.reply(PIN, { status: 200, data: { pin: '1234' } });
  await press('Update your pin');
  fireEvent.changeText(await screen.findByLabelText(/^Please fill 4/), '4821');
  await press('Save');
  await app.reply('POST', { status: 200, errorCode: 0, data: { pin: '4821' } });
  await app.reply(PIN, { status: 500 });
  await press('Show PIN');
  expect(screen.getByText('8')).toBeVisible();
});

test('a saved PIN closes its form, also below a screen that has opened meanwhile', async () => {
  const app = await openForm();
  fireEvent.changeText(field(), '4821');
  await press('Save');
  act(() => navigateToBenovaDashboard());
  await app.reply('POST', { status: 200, errorCode: 0 });
  // The form is gone from the middle of the stack, while the dashboard above it stays open.
  expect(openScreens()).toEqual(['BenovaPinContainer', 'BenovaDashboardContainer']);
});

test('leaving a half-typed PIN asks first', async () => {
  await openForm();
  fireEvent.changeText(field(), '4');
  await press('Back');
  await press('No');
  // Answering No keeps the form together with what was typed.
  expect(field()).toHaveDisplayValue('4');
  await press('Back');
  await press('Yes');
  expect(await screen.findByText('Benova Pin')).toBeVisible();
});
