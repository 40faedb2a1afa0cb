/*
 * Tests the home screen, from its menu to its alerts and messages. The tests open it as different
 * users and order slow or failing answers from the sandbox before the calls they concern. What
 * they share is the question of what lies below: closing a code, a screen or a form must lead back
 * to the place it was opened from.
 */
import { expect, press, test } from './fixtures';

test('walks through the menu, shares the referral, and comes back to the same place', async ({
  page,
  open,
}) => {
  await open('HomeStack');
  await expect(page.getByText('Ayu Lestari')).toBeVisible();
  await press(page, 'Menu');
  await press(page, 'E-Market & Auction');
  await press(page, 'Promote Tavira');
  const code = page.getByRole('img', { name: 'QR Code' });
  await expect(code).toBeVisible();
  // Escape closes the code alone; the next press needs the menu below it to be still open.
  await page.keyboard.press('Escape');
  await expect(code).toBeHidden();

  // The drawer is still there after what it has opened.
  await press(page, 'E-Market');
  await expect(page.getByText('E-market terms & conditions')).toBeVisible();
  await press(page, 'Cancel');
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Promote Tavira' })).toBeVisible();
  // Each step back closes one level: the first leads from the submenu to the main menu, where
  // Logout is, and the second closes the menu.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Logout' })).toBeHidden();

  await page.getByRole('tab', { name: 'Growth' }).click();
  await expect(page.getByRole('button', { name: 'Meet the Team' })).toBeVisible();
});

test('can be used while slow calls still run, and mends in place what has failed', async ({
  page,
  open,
  sandbox,
}) => {
  // Both orders share this delay of 20 seconds, so the menu and the products are still on their
  // way while the test goes on.
  const slow = { method: 'GET', delayMs: 20_000 };
  sandbox.order({ ...slow, path: '/user/myMenu' });
  sandbox.order({ ...slow, path: '/emarket/product' });
  sandbox.order({ method: 'GET', path: '/cms/article/latest', body: { status: 500 } });
  await open('HomeStack');
  const retry = page.getByRole('button', { name: 'Retry' });
  await retry.click();
  await expect(retry).toBeHidden();
  // The failed articles load again in their own place, without an alert over the screen.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await page.getByRole('button', { name: /Town Hall/ }).click();
  const article = page.frameLocator('iframe').getByRole('heading', { level: 1 });
  await expect(article).toHaveText(/Town Hall/);
});

test('wishes a happy birthday, and sends the emergency team to its call tree', async ({
  page,
  open,
}) => {
  await open('HomeStack', { as: 'wulan', language: 'ID' });
  await expect(page.getByRole('alertdialog', { name: 'Selamat Ulang Tahun Wulan!' })).toBeVisible();
  // The birthday alert has to be closed before the screen below can be used.
  await page.getByTestId('CUSTOM_ALERT_PRIMARY_BTN').click();
  await expect(page.getByRole('button', { name: 'Status Kerja' })).toBeVisible();

  await open('HomeStack', { as: 'siti' });
  await page.getByRole('button', { name: 'Call Tree' }).click();
  await expect(page.getByRole('heading', { name: 'Call Tree' })).toBeVisible();
});

test('a push message waits for a form that is being sent, and opens when that has closed', async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  const params = JSON.stringify({ bypassQuickLinkShortcut: true });
  // Two screens are opened on top of each other, so that home is there when the form closes. The
  // app runs in a frame of this page, next to the controls that send the message.
  const form = { open: 'HomeStack,MoodSubmissionContainer', as: 'nadia', params };
  await page.goto(`/?${new URLSearchParams({ ...form, now: '2026-03-05T09:00' })}`);
  const app = page.frameLocator('#app');
  // The second of delay keeps the form busy while the message is sent and tapped.
  sandbox.order({ method: 'POST', path: '/cms/mood/mymood', delayMs: 1000 });
  await app.getByRole('radio', { name: 'Excited' }).click();
  await app.getByRole('button', { name: 'Submit' }).click();
  await page.getByText('Send to the Phone').click();
  await page.getByRole('button', { name: 'Tap' }).click();
  await expect(app.getByText('Please wait')).toBeVisible();
  // A click waits until nothing covers the heading, so it proves that the form no longer lies
  // above the notifications.
  await app.getByRole('heading', { name: 'Notifications' }).click();
  await app.getByRole('button', { name: 'Back' }).click();
  // Back leads straight to home: the form is gone from between the two screens.
  await expect(app.getByText('Nadia')).toBeVisible();
});
