/*
 * Follows two reports from their summary to the details behind it. Both tests also check what the
 * app asks of the server, by waiting for a request whose address carries the chosen filter.
 */
import { expect, press, test } from './fixtures';

test('leads from the figures to their days, page by page and filtered', async ({ page, open }) => {
  await open('ProductivityReportContainer', { as: 'dimas' });
  await expect(page.getByRole('heading', { name: 'Mandatory Corp Event' })).toBeVisible();
  await page
    .getByRole('button', { name: /^Declared/ })
    .first()
    .click();
  await expect(page.getByText('List Declaration')).toBeVisible();
  const first = page.getByText('4 Mar 2026', { exact: true });
  await expect(first).toBeVisible();
  await press(page, 'Next');
  // A day of the first page has to vanish, which shows that the rows have changed and not just the
  // page number.
  await expect(first).toBeHidden();
  await expect(page.getByRole('button', { name: '2', exact: true })).toHaveAttribute(
    'aria-current',
    'page',
  );

  await press(page, 'Filter');
  await page.getByRole('checkbox', { name: 'WFH' }).click();
  // The wait begins before the click, or a quick request could be missed. The pattern wants page
  // 1, although page 2 was showing: a new filter starts over.
  const asked = page.waitForRequest(/mydeclaration.*workplace=WFH&.*pageNo=1&/);
  await press(page, 'Apply');
  await asked;
  await expect(page.getByRole('button', { name: 'Filter, Active' })).toBeVisible();
});

test('finds the team members who come to the office', async ({ page, open }) => {
  await open('WFOReservationReport', { as: 'nadia' });
  await expect(page.getByText('Nurul', { exact: false })).toBeVisible();
  const asked = page.waitForRequest(/mysubordinate.*employeeName=zzz/);
  await page.getByRole('searchbox').fill('zzz');
  await asked;
  await expect(page.getByText(/no WFO reservation report/)).toBeVisible();
});
