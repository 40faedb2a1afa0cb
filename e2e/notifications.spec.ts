/*
 * Checks how the notifications count, open and get marked as read, keep their place in the list
 * and lead on to other screens. What the user sees is compared with the requests that the sandbox
 * has recorded.
 */
import { expect, test } from './fixtures';

const LIST = '/notification/myNotification';

test('reads notifications, one and all', async ({ page, open, sandbox }) => {
  await open('NotificationsContainer');
  const general = page.getByRole('tab', { name: 'General' });
  const booking = page.getByRole('button', { name: 'Your meeting room booking' }).first();
  // The number of unread messages stands in front of the tab's name. The whole text is compared:
  // three unread give `3General`, one less gives `2General`, and a tab with none shows its bare
  // name.
  await expect(general).toHaveText('3General');
  await expect(page.getByRole('heading', { name: '05 March' })).toBeVisible();
  await expect(booking.getByRole('img', { name: 'Unread' })).toBeVisible();

  await booking.click();
  await expect(page.getByText('Plans have changed?')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(general).toHaveText('2General');
  await expect(booking.getByRole('img', { name: 'Unread' })).toBeHidden();

  await page.getByRole('tab', { name: 'Marketplace' }).click();
  await expect(page.getByRole('img', { name: 'Unread' }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Mark All as Read' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByRole('tab', { name: 'Marketplace' })).toHaveText('Marketplace');
  await expect(page.getByRole('img', { name: 'Unread' })).toHaveCount(0);
  // Loads of the list are left out by the method. The order counts: first the single message, then
  // all at once.
  const read = sandbox.requests().filter(({ method }) => method === 'POST');
  expect(read.map(({ path }) => path)).toEqual([
    '/notification/read/general-64',
    '/notification/read/all',
  ]);
});

test('comes back to the same place after reading an old one', async ({ page, open, sandbox }) => {
  await open('NotificationsContainer', { params: { activeTab: 'MARKETPLACE' } });
  const old = page.getByRole('button', { name: 'unread' }).getByText('2 days ago').first();
  // Each attempt turns the wheel by another 600 pixels and waits just 100 ms for the message, so
  // the scrolling goes on while older pages load.
  await expect(async () => {
    // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 600);
    await expect(old).toBeInViewport({ timeout: 100 });
  }).toPass();
  await old.click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('2 days ago').first()).toBeInViewport();
  // The next pages load while the user scrolls; the first one would load again if the list reloaded.
  const first = sandbox
    .requests()
    .filter(({ path, query }) => path === LIST && Object(query).pageNo === '1');
  expect(first).toHaveLength(1);
});

test('leads on to screens of the app and to web pages', async ({ page, open }) => {
  await open('NotificationsContainer', { language: 'ID' });
  await page.getByRole('button', { name: 'Town Hall' }).click();
  await page.getByRole('button', { name: 'Read More' }).click();
  const article = page.frameLocator('iframe').getByRole('heading', { name: 'Town Hall' });
  await expect(article).toBeVisible();
  // Two steps back: from the article to the message, and from there to the list.
  await page.getByRole('button', { name: 'Kembali' }).click();
  await page.getByRole('button', { name: 'Kembali' }).click();
  await page.getByRole('button', { name: 'Your meeting room booking' }).first().click();
  await page.getByRole('button', { name: 'View Meeting Details' }).click();
  await expect(page.getByRole('tab', { name: 'Upcoming Booking' })).toBeVisible();
});
