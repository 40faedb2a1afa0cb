/*
 * Explores the document library by mouse: sorting, nested folders, selecting several entries,
 * downloading, and searching through pages of results. A long press starts a selection, and from
 * then on a click selects an entry instead of opening it. Both tests compare the suggested name of
 * a download with the folder or file it came from.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

async function hold(page: Page, entry: Locator) {
  await entry.hover();
  // The button is held until the selection shows, not for a fixed time. Released too early, it
  // would be a plain click and open the entry.
  await page.mouse.down();
  await expect(page.getByText('1 Selected')).toBeVisible();
  await page.mouse.up();
}

test('sorts, opens folders in folders, and downloads two files at once', async ({ page, open }) => {
  await open('DocumentsContainer');
  await press(page, 'Name');
  // Looking for the pressed state waits until the first press has worked. The second one reverses
  // the order, which brings a name with U into view.
  await page.getByRole('button', { name: 'Name', pressed: true }).click();
  await expect(page.getByRole('button', { name: 'Union Agreements' })).toBeInViewport();
  await press(page, 'People and Culture');
  await press(page, /^Leave and Attendance/);
  const policy = page.getByRole('button', { name: /^Annual Leave Policy/ });
  await hold(page, policy);
  // While something is selected, this adds the folder to the selection; the same press opens it
  // further down.
  await press(page, /^Sick Leave/);
  await expect(page.getByText('2 Selected')).toBeVisible();
  await press(page, 'Download File');
  await expect(page.getByText('Leave and Attendance.zip')).toBeVisible();
  const download = page.waitForEvent('download');
  await press(page, 'Yes');
  expect((await download).suggestedFilename()).toBe('Leave and Attendance.zip');
  await expect(page.getByText('Download is completed.')).toBeVisible();

  await press(page, /Unselect/);
  await press(page, /^Sick Leave/);
  await expect(page.getByRole('heading', { name: 'Sick Leave' })).toBeVisible();
  await page.goBack();
  await expect(policy).toBeVisible();
});

test('searches, turns the page, and goes on to the folder', async ({ page, open, sandbox }) => {
  await open('DocumentsSearchContainer');
  await page.getByRole('searchbox').fill('bulletin');
  await press(page, 'Search');
  const first = page.getByRole('button', { name: 'Safety Bulletin 2026-03.pdf' });
  await expect(first).toBeVisible();
  // Scrolls again and again until the fifth search request has gone out. The list of requests only
  // grows, so a sixth would make this fail for good.
  await expect(async () => {
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 3000);
    const asked = sandbox.requests().filter(({ path }) => path.endsWith('search-file'));
    // The app asks for one page too many: the backend refuses it, and that marks the end.
    expect(asked).toHaveLength(5);
  }).toPass();
  // The refused page is an expected end, and the user must not see an error for it.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  // Takes the last result, so the folder is reached from an entry at the end of the list.
  await page.getByRole('button', { name: 'Go to folder: Safety Bulletins' }).last().click();
  await expect(page.getByRole('heading', { name: 'Safety Bulletins' })).toBeVisible();
  await page.getByRole('button', { name: /^Safety Bulletin 2023-04/ }).click();
  await expect(page.getByText('Number of Downloads')).toBeVisible();
  const download = page.waitForEvent('download');
  await press(page, 'Download File');
  expect((await download).suggestedFilename()).toBe('Safety Bulletin 2023-04.pdf');
});
