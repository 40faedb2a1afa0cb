import { expect, test } from './fixtures';

test('makes, changes and removes a PIN, then speaks Indonesian', async ({
  page,
  open,
  sandbox,
}) => {
  await open('Settings', { params: {}, state: { appReducer: { onboarded: true } } });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  // The second field takes the keyboard by itself.
  const typeTwice = async (pin: string) => {
    await page.getByLabel('Please create a new PIN').pressSequentially(pin);
    await page.keyboard.type(pin);
  };

  await press('PIN');
  await typeTwice('1234');
  await press('Create PIN');
  await page.getByRole('switch', { name: 'Use Fingerprint' }).click();
  await expect(page.getByText('Not Active')).toBeVisible();
  await press('Close');
  await press('Continue');
  await press('Back to Settings');

  await press('PIN');
  await typeTwice('1234');
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press('Back');
  await press('PIN');
  await typeTwice('4321');
  await press('Confirm');
  await expect(page.getByText('PIN Successfully')).toBeVisible();
  await press('Back to Settings');

  await press('PIN');
  await press('Remove PIN');
  await press('Yes');
  await press('PIN');
  await expect(page.getByText('Create Your PIN')).toBeVisible();
  await press('Back');

  await press('Language');
  await page.getByRole('radio', { name: 'Bahasa' }).click();
  await press('Apply');
  await expect(page.getByRole('heading', { name: 'Fitur' })).toBeVisible();
  const change = sandbox.requests().find(({ path }) => path === '/user/myLanguage');
  expect(change?.body).toEqual({ lang: 'ID' });
});
