/*
 * Walks a new joiner's checklist from 36% to the end: one item is ticked, leaving is called off,
 * the progress is saved, then the rest is ticked and sent to HR. The steps build on each other, so
 * their order matters. Opening the screen a second time shows that the finished state outlives the
 * visit.
 */
import { expect, press, test } from './fixtures';

test('ticks off the first days, saves, and sends the checklist to HR', async ({ page, open }) => {
  await open('NewJoinerContainer', { as: 'putri' });
  await expect(page.getByText('36% Progress')).toBeVisible();
  await page.getByRole('button', { name: /^Your First Day/ }).click();
  await page.getByRole('checkbox', { name: 'Join the welcome lunch' }).click();
  await page.goBack();
  await expect(page.getByText('That will discard all your updates.')).toBeVisible();
  await press(page, 'No');
  await press(page, 'Save Your Progress');
  await expect(page.getByText(/Your update is saved/)).toBeVisible();
  await press(page, 'Close');

  await expect(page.getByRole('button', { name: 'Send to HR' })).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Read the safety guide' }).click();
  for (const section of [/^Your First Week/, /^Your First Month/]) {
    await page.getByRole('button', { name: section }).click();
    const waiting = page.getByRole('checkbox', { checked: false });
    // The locator is evaluated anew on each pass, so a ticked box drops out and `first()` is the
    // next open one.
    while ((await waiting.count()) > 0) await waiting.first().click();
  }
  await press(page, 'Send to HR');
  await expect(page.getByText('Your Checklist Submitted!')).toBeVisible();
  await press(page, 'Back to Homepage');
  await expect(page.getByRole('button', { name: 'See More: News & Articles' })).toBeVisible();

  await open('NewJoinerContainer', { as: 'putri' });
  await expect(page.getByText('100% Progress')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Save Your Progress' })).toBeDisabled();
});
