/*
 * Submits one form of the list through its iframe and then scrolls on. The number of completed
 * forms, 2 before and 3 after, shows that going back brings the list up to date.
 */
import { expect, press, test } from './fixtures';

test('fills in a form and sees that it is completed', async ({ page, open, sandbox }) => {
  await open('FormsListContainer');
  await expect(page.getByText('Form Completed')).toHaveCount(2);
  await page.getByRole('button', { name: /^Office Feedback/ }).click();
  const form = page.frameLocator('iframe');
  await form.getByRole('radio', { name: 'Very satisfied' }).check();
  await form.getByRole('button', { name: 'Submit' }).click();
  await expect(form.getByRole('heading', { name: 'Thank you' })).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('Form Completed')).toHaveCount(3);
  await expect(page.getByRole('button', { name: /^Office Feedback/ })).toHaveCount(0);

  const last = page.getByRole('button', { name: 'Suggestion Box' });
  // The next rows may arrive late, so moving and turning the wheel repeat until the last button
  // shows; the short timeout keeps each try brief.
  await expect(async () => {
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 600);
    await expect(last).toBeInViewport({ timeout: 100 });
  }).toPass();
  const pages = sandbox.requests().filter(({ path }) => path === '/cms/form/myForm');
  expect(pages.map(({ query }) => (query as { pageNo: string }).pageNo)).toContain('2');
});
