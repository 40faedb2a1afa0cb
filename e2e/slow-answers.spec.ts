/*
 * Checks that a finished action shows at once, even while the server's fresh data is still on its
 * way. Each test delays the reload by `delayMs` and allows the screen one second, so a pass cannot
 * come from the late answer.
 */
import { expect, press, test } from './fixtures';

/** Longer than it takes to try the same thing again. */
const delayMs = 4000;

test('what has been deleted or cancelled is not offered again while the list loads', async ({
  page,
  open,
  sandbox,
}) => {
  await open('ManageSellerProductContainer');
  // Ordered once the list is open, so that the delay is meant for the reload after the deletion.
  sandbox.order({ method: 'GET', path: '/emarket/product/me', delayMs });
  await press(page, 'Delete Reading Lamp');
  await press(page, 'Yes, delete it');
  await expect(page.getByText('Product deleted successfully')).toBeVisible();
  await expect(page.getByText('Reading Lamp')).toBeHidden({ timeout: 1000 });

  await open('RoviaContainer', { as: 'fajar' });
  const cancel = page.getByRole('button', { name: 'Cancel', disabled: false });
  // `count` does not wait, so the buttons must be there before they are counted.
  await expect(cancel).not.toHaveCount(0);
  const before = await cancel.count();
  sandbox.order({ method: 'GET', path: '/cms/ro-schedule', delayMs });
  await cancel.first().click();
  await press(page, 'Yes');
  // Only enabled buttons are counted. With three at first, two must be left within a second,
  // whether the third disappears or is disabled.
  await expect(cancel).toHaveCount(before - 1, { timeout: 1000 });
});

test('a prize is claimed only once, even if the auction reloads slowly', async ({
  page,
  open,
  sandbox,
}) => {
  await open('AuctionContainer', { params: { id: 'laptop-won' } });
  const claim = page.getByRole('button', { name: 'Claim' });
  await claim.click();
  await page.getByRole('button', { name: /^Upload/ }).click();
  // The wait for the file chooser starts before the press that opens it, or the event could be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from Files');
  const receipt = { name: 'receipt.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%') };
  await (await chooser).setFiles(receipt);
  await expect(page.getByText('receipt.pdf')).toBeVisible();
  await press(page, 'Submit');
  sandbox.order({ method: 'GET', path: '/myauction/laptop-won/winner', delayMs });
  await press(page, 'Back to Auction List');
  await expect(page.getByText('Time Remaining')).toBeVisible();
  await expect(claim).toBeHidden({ timeout: 1000 });
});

test('no second insurance plan can be requested until the first request shows', async ({
  page,
  open,
  sandbox,
}) => {
  await open('BenovaDashboardContainer');
  await press(page, 'Medical Benefits');
  const upgrade = page.getByRole('button', { name: 'Upgrade Insurance Plan' });
  await upgrade.click();
  await page.getByRole('button', { name: 'Plan 4' }).click();
  await press(page, 'Change Plan');
  const path = '/benova/my-insurance';
  sandbox.order({ method: 'POST', path, isLost: true });
  // The plan would show the request only after this delay, so the button has to be disabled
  // without it.
  sandbox.order({ method: 'GET', path, delayMs });
  await press(page, 'Yes');
  await press(page, 'OK');
  await expect(upgrade).toBeDisabled({ timeout: 1000 });
  await expect(page.getByText(/status change is in progress/)).toBeVisible();
});
