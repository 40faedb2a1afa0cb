/*
 * Sends a beacon's signal from the panel and checks that it sets a working status, which the user
 * then replaces. The app runs in a frame of the panel's page: `page` finds the controls of the
 * panel, `app` those of the phone.
 */
import { expect, test } from './fixtures';

test.use({ viewport: { width: 1280, height: 900 } });

test('a beacon of the office sets the status, which the user then changes', async ({
  page,
  sandbox,
}) => {
  const query = { open: 'HomeStack', as: 'dimas', now: '2026-03-05T09:00' };
  await page.goto(`/?${new URLSearchParams(query)}`);
  const app = page.frameLocator('#app');
  const press = (name: string) => app.getByRole('button', { name, exact: true }).click();
  const goNear = page.getByRole('button', { name: 'Go Near' });
  await expect(app.getByText('Not submitted')).toBeVisible({ timeout: 15_000 });
  await page.getByText('Send to the Phone').click();
  await page.getByLabel('Beacon').selectOption('Bandung Office');
  await goNear.click();
  await expect(app.getByText(/in the office \(Bandung Office, floor: 1\) area/)).toBeVisible();
  await press('Change Working Status');
  await press('Yes');
  await press('Work From Home');
  await expect(app.getByText(/you are allowed to work from home/)).toBeVisible();
  await press('Back');
  await press('Back');
  await expect(app.getByText('Submitted', { exact: true })).toBeVisible();

  // The user's own choice stays.
  await goNear.click();
  await expect(page.getByText('The app does not look for beacons now.')).toBeVisible();
  const told = sandbox.requests().filter(({ path }) => /working-status|ble$/.test(path));
  // Requests that only read are left out. What remains is the beacon's status, its removal and the
  // user's choice; a fourth entry would mean that the second signal had changed something.
  expect(told.filter(({ method }) => method !== 'GET').map(({ method }) => method)).toEqual([
    'POST',
    'DELETE',
    'POST',
  ]);
});
