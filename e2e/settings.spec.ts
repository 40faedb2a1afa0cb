/*
 * Goes through the life of a PIN on the settings screen, then changes the language. Each step
 * builds on the PIN left by the one before, so their order matters.
 */
import { expect, press, test } from './fixtures';

test('makes, changes and removes a PIN, then speaks Indonesian', async ({
  page,
  open,
  sandbox,
}) => {
  await open('Settings', { params: {}, state: { appReducer: { onboarded: true } } });
  // The focus moves to the second field automatically.
  const typeTwice = async (pin: string) => {
    await page.getByLabel('Please create a new PIN').pressSequentially(pin);
    // Types into whatever has the focus, so this also fails if the focus stays in the first field.
    await page.keyboard.type(pin);
  };

  await press(page, 'PIN');
  await typeTwice('1234');
  await press(page, 'Create PIN');
  await page.getByRole('switch', { name: 'Use Fingerprint' }).click();
  await expect(page.getByText('Not Active')).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Continue');
  await press(page, 'Back to Settings');

  await press(page, 'PIN');
  await typeTwice('1234');
  // 1234 is already the PIN, so it cannot be confirmed as a new one; 4321 can.
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press(page, 'Back');
  await press(page, 'PIN');
  await typeTwice('4321');
  await press(page, 'Confirm');
  await expect(page.getByText('PIN Successfully')).toBeVisible();
  await press(page, 'Back to Settings');

  await press(page, 'PIN');
  await press(page, 'Remove PIN');
  await press(page, 'Yes');
  await press(page, 'PIN');
  await expect(page.getByText('Create Your PIN')).toBeVisible();
  await press(page, 'Back');

  await press(page, 'Language');
  await page.getByRole('radio', { name: 'Bahasa' }).click();
  await press(page, 'Apply');
  await expect(page.getByRole('heading', { name: 'Fitur' })).toBeVisible();
  // The new language must also reach the server, not just the screen.
  const change = sandbox.requests().find(({ path }) => path === '/user/myLanguage');
  expect(change?.body).toEqual({ lang: 'ID' });
});
