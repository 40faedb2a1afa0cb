import { expect, test } from './fixtures';

test.use({ viewport: { width: 1280, height: 800 } });

test('the panel reaches the app, and shows what the app reports', async ({ page }) => {
  await page.goto('/');
  const app = page.frameLocator('#app');
  const signIn = app.getByRole('button', { name: 'Login with Kivo Account' });
  const reports = page.getByRole('list', { name: 'Screens and Events' });
  await expect(signIn).toBeVisible();
  for (const part of ['The Phone', 'Send to the Phone', 'Screens and Events'])
    await page.getByText(part, { exact: true }).click();
  await expect(reports.getByText('Main Login Selection')).toBeVisible();

  const connection = page.getByRole('switch', { name: 'Connection' });
  const alert = app.getByRole('alertdialog', { name: 'No Internet connection…' });
  await connection.uncheck();
  await expect(alert).toBeVisible();
  // A phone without a connection has none after a restart, either.
  await page.reload();
  await expect(connection).not.toBeChecked();
  await expect(alert).toBeVisible();
  await connection.check();
  await expect(alert).toBeHidden();
  // The app takes the focus back a moment later, and would get what is typed until then.
  await expect(page.locator('#app')).toBeFocused();

  await page.getByLabel('Link').fill('/prod/portal/en/meeting-room-booking');
  await page.getByRole('button', { name: 'Open' }).click();
  await expect(page.getByText('The app has received it.')).toBeVisible();

  // Messages are for those who are signed in.
  await page.getByLabel('Push message').selectOption('General');
  await page.getByRole('button', { name: 'Tap' }).click();
  await expect(page.getByText('Nothing opens: home is not on the screen.')).toBeVisible();
});
