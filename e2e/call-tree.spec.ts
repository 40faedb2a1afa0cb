/*
 * Follows the health reports of a team down from totals to people. One test goes from the charts
 * through a working location to its members, the other compares the numbers on a group's tile with
 * the lists behind it. Numbers are matched by pattern or read from the page, not written down
 * here, so the sandbox's data may change without breaking them.
 */
import { expect, press, test } from './fixtures';

test('from the charts to those who work at one place', async ({ page, open }) => {
  await open('HealthDashboard', { as: 'siti' });
  // The tabs move once more when the way of reporting is known.
  await expect(page.getByRole('button', { name: 'QR Code' })).toBeVisible();
  await press(page, 'More');
  await expect(page.getByRole('dialog', { name: 'More' })).toBeFocused();
  await press(page, 'Graphic');
  await expect(page.getByRole('img', { name: /^Unwell: \d+/ })).toBeVisible();
  await expect(page.getByRole('img', { name: /^Submitted: \d+/ })).toBeVisible();
  const places = page.getByRole('button', { name: /^Working Location's Summary/ });
  await places.click();
  await press(page, 'View Detail');
  await press(page, 'Work From Office');
  await expect(page.getByRole('heading', { name: 'List Of Member' })).toBeVisible();
  // Many members match, and an assertion on several elements would fail without `first()`.
  await expect(page.getByText(/^Employee ID: \d+$/).first()).toBeVisible();
});

test('a count and the members behind it agree, and the leader of a group is notified', async ({
  page,
  open,
  sandbox,
}) => {
  await open('BreakdownGroupHead', { as: 'siti' });
  await press(page, /^Slamet Widodo/);
  const tile = page.getByRole('button', { name: /^Unwell Member/ });
  // A tile reading "Permanent 3 MR 1" yields '3' and '1'. They are read now, before the tap below
  // leaves the tile.
  const [, permanent, mr] = /Permanent\s*(\d+)\s*MR\s*(\d+)/.exec(await tile.innerText()) ?? [];
  await press(page, 'Notify Leader');
  await press(page, 'Yes');
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // The request list is no part of the page, so it is polled until the POST has come in.
  await expect
    .poll(() => sandbox.requests().at(-1))
    .toMatchObject({ method: 'POST', body: { groupName: 'People and Culture' } });

  await tile.click();
  // A locator is looked up anew at each use, so this one counts the rows of whichever tab is open.
  const members = page.getByRole('tabpanel').getByText(/^Time Submission/);
  await expect(members).toHaveCount(Number(permanent));
  await page.getByRole('tab', { name: 'MR' }).click();
  await expect(members).toHaveCount(Number(mr));
});
