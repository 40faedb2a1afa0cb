/*
 * Drives the news list through its filter, its pages, its share buttons and a link to a single
 * article. The checks look at the screen, and the first test also at the recorded requests and the
 * clipboard.
 */
import { expect, press, test } from './fixtures';

test('filters the news, turns the page and shares', async ({ page, open, sandbox, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await open('HomeStack');
  await press(page, 'See More: News & Articles');
  // The newest article stands on top and in the list.
  await expect(page.getByRole('button', { name: /^Town Hall/ })).toHaveCount(2);

  await press(page, 'Filter');
  await page.getByRole('checkbox', { name: 'Community' }).click();
  await page.getByRole('checkbox', { name: 'Workplace' }).click();
  await press(page, 'Apply');
  await expect(page.getByRole('button', { name: /^Town Hall/ })).toHaveCount(0);
  await expect(page.getByRole('button', { name: /^Free Medical/ })).toBeVisible();
  await press(page, '2');
  await expect(page.getByRole('button', { name: /^Evacuation Drill/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Free Medical/ })).toHaveCount(0);
  // `findLast` takes the newest request for articles, so earlier loads from the same path do not
  // count.
  const asked = sandbox.requests().findLast(({ path }) => path === '/cms/article');
  expect(asked?.query).toMatchObject({
    category: 'News & Articles',
    tags: 'Community|Workplace',
    pageNo: '2',
  });

  await press(page, /^Share Evacuation Drill/);
  await expect(page.getByText('Copied to clipboard successfully')).toBeVisible();
  const shared = await page.evaluate(() => navigator.clipboard.readText());
  // `.` stops at a line break, so the title and the link have to stand on two lines, with the link
  // at the very end.
  expect(shared).toMatch(/^Evacuation Drill.*\n.*\/en\/news-article\/article-detail\/safety$/);
});

test('opens an old article from a link, once, above the list', async ({ page, open }) => {
  await open('NewsArticlesContainer', { params: { articleId: 'ramadan' }, language: 'ID' });
  const article = page.frameLocator('iframe').getByRole('heading', { name: 'Jam Kerja' });
  await expect(article).toBeVisible();
  await press(page, 'Kembali');
  await expect(page.getByRole('heading', { name: 'Berita & Artikel' })).toBeVisible();
  // The frame is gone after a single step back, so the link has opened the article just once.
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('begins at the top again without the filter', async ({ page, open }) => {
  await open('NewsArticlesContainer');
  await press(page, 'Filter');
  await page.getByRole('checkbox', { name: 'Community' }).click();
  await press(page, 'Apply');
  await expect(page.getByRole('button', { name: /^Scholarships/ })).toBeVisible();
  await press(page, 'Filter, active');
  await press(page, 'Reset');
  await expect(page.getByRole('button', { name: /^Free Medical/ })).toBeVisible();
  // Being visible would prove nothing here: for Playwright, a button that is scrolled out of sight
  // is still visible.
  await expect(page.getByRole('button', { name: 'Filter' })).toBeInViewport();
});

test('shows what cannot be shared or copied, and lets the user close the share sheet', async ({
  page,
  open,
}) => {
  await open('NewsArticlesContainer');
  const share = page.getByRole('button', { name: /^Share Town Hall/ }).first();
  // The replacements last until the page is loaded again, so the clipboard still refuses during
  // the second share below.
  await page.evaluate(() => {
    navigator.share = () => Promise.reject(new Error('Nothing to share with'));
    navigator.clipboard.writeText = () => Promise.reject(new Error('Not allowed'));
  });
  await share.click();
  await expect(page.getByRole('alertdialog')).toContainText('/article-detail/town-hall');
  await press(page, 'Close');
  await page.evaluate(() => {
    // Browsers report an `AbortError` when the user closes the share sheet. That is a choice and
    // no failure, so the dialog with the link must stay away, unlike after the plain error above.
    navigator.share = () => Promise.reject(new DOMException('Closed', 'AbortError'));
  });
  await share.click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});
