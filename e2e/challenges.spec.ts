/*
 * Takes one user through a whole challenge: joining, posting with a photo, replacing that photo,
 * seeing the ranking, and quitting. The order matters, because the ranking stays empty until there
 * is a post, and quitting must lead back to the state before joining. Photos are built in memory
 * and handed to the browser's file chooser.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

/** The smallest picture there is. */
const photo = (name: string) => ({
  name,
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
});

async function choosePhoto(page: Page, name: string) {
  // The promise is created before the press and awaited after it, so that a chooser that opens at
  // once is not missed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Open Gallery');
  await (await chooser).setFiles(photo(name));
}

test('joins a challenge, posts, changes the photo, sees its place, and quits', async ({
  page,
  open,
  sandbox,
}) => {
  await open('ChallengeListContainer', { params: { challengeId: 'reading' } });
  await press(page, 'Join Challenge');
  await expect(page.getByText("We don't have top 10 ranking yet")).toBeVisible();
  await press(page, 'View My Post');
  await press(page, 'Create New Post');
  await page.getByRole('button', { name: /^Upload Image/ }).click();
  await choosePhoto(page, 'book.png');
  await page.getByLabel('Caption').fill('Two chapters before bed');
  await page.getByLabel('Amount').fill('2');
  // Lacks the seconds, so the form must refuse it; 0:40:00 passes below.
  await page.getByLabel('Duration').fill('0:40');
  await page.getByLabel('Location').fill('Home');
  await press(page, 'Submit Post');
  await expect(page.getByText('Please enter a valid time.')).toBeVisible();
  await page.getByLabel('Duration').fill('0:40:00');
  await press(page, 'Submit Post');

  await expect(page.getByText('Top 10 Ranking')).toBeVisible();
  await expect(page.getByText('2 Times')).toHaveCount(2);
  await press(page, 'View My Post');
  await press(page, 'Change Photo');
  await choosePhoto(page, 'another.png');
  // Waits for the request itself, as no text is checked after the change. Going back earlier could
  // leave before the photo is sent.
  await expect
    .poll(() => sandbox.requests().some(({ path }) => path.endsWith('/changePhoto')))
    .toBe(true);
  await press(page, 'Back');

  await press(page, 'Quit The Challenge');
  await press(page, 'Yes, quit the challenge');
  await expect(page.getByText('List of Challenge')).toBeVisible();
  await page.getByRole('button', { name: /^One Chapter Before Bed/ }).click();
  // The offer to join is back, so the membership has really ended.
  await expect(page.getByRole('button', { name: 'Join Challenge' })).toBeVisible();
});
