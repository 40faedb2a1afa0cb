/*
 * Moves through an embedded site while the app's own header and buttons follow along. `site` looks
 * inside the frame and `page` at the app around it, which matters where both have a "Post" button.
 */
import { expect, press, test } from './fixtures';

test('signs in, writes a post, reads one and comes back', async ({ page, open }) => {
  await open('YammerContainer', { as: 'ayu' });
  const site = page.frameLocator('iframe');
  // The title is read aloud on every page, but shown on the first one only.
  const title = page.getByRole('heading', { name: 'Social Media' }).getByText('Social Media');
  await site.getByRole('link', { name: 'Ayu Lestari' }).click();
  await press(page, 'Post');
  await site.getByRole('textbox', { name: 'Your post' }).fill('Good morning, everybody.');
  // The app's button for the current place is disabled; the one clicked next belongs to the site.
  await expect(page.getByRole('button', { name: 'Post' })).toBeDisabled();
  await site.getByRole('button', { name: 'Post', exact: true }).click();
  await expect(site.getByText('Good morning, everybody.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Feed' })).toBeDisabled();

  // Waiting starts before the click, so that the popup cannot be missed.
  const outside = page.waitForEvent('popup');
  await site.getByRole('link', { name: /example\.com/ }).click();
  await outside;
  await expect(title).toBeVisible();

  await site.getByRole('link', { name: 'Read the conversation' }).first().click();
  await expect(title).toBeHidden();
  await expect(page.getByRole('button', { name: 'Communities' })).toBeHidden();
  await press(page, 'Back');
  await expect(title).toBeVisible();
});
