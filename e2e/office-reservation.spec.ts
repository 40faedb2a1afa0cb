/*
 * Follows office reservations from both sides: an employee reserves days and sends a request, and
 * a leader approves it. The second test reserves two days in one go and leaves without confirming
 * them. `reserve` holds the steps that both share and needs the calendar on the screen.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

/** Takes the first office and its first floor. */
async function reserve(page: Page, ...days: string[]) {
  // All days are chosen before the office and the floor, so one pass through the form covers them
  // together.
  for (const day of days) await press(page, day);
  await page.getByRole('button', { name: /^Select Office/ }).click();
  await press(page, 'Continue');
  await page.getByRole('button', { name: /^Select Floor/ }).click();
  await press(page, 'Continue');
  await press(page, 'Add to Reservation');
}

test('reserves days, sends one to the leader, who approves it', async ({ page, open }) => {
  await open('WFOReservationContainer', { as: 'nurul' });
  await press(page, 'Make a Reservation');
  await reserve(page, '10 March 2026');
  await expect(page.getByRole('button', { name: '10 March 2026, Not submitted' })).toBeVisible();
  await reserve(page, '12 March 2026');
  await expect(page.getByText('Require leader’s approval')).toBeVisible();

  await press(page, 'Confirm');
  // The button that opened the dialog has the same name, so the search is limited to the dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('WFO Reservation Summary')).toBeVisible();
  await press(page, 'Yes, Send to Leader');
  await expect(page.getByText('Your WFO Reservation Request Has Been Sent')).toBeVisible();
  await press(page, 'Back to WFO Reservation List');
  await expect(page.getByText("Waiting for leader's approval")).toBeVisible();
  await expect(page.getByText('10th Mar 2026')).toBeVisible();

  // Another user now opens the app and finds the request that was just sent, as both work on the
  // same data of the sandbox.
  await open('WFOReservationContainer', { as: 'nadia' });
  await press(page, 'Reservation Request');
  await page.getByRole('button', { name: 'Nurul Hidayah' }).click();
  await expect(page.getByText(/March 12th, 2026\nKivo Belora Tower - 20th Floor/)).toBeVisible();
  await press(page, 'Approve');
  await expect(page.getByText('Thank you for approving the request.')).toBeVisible();
  await expect(page.getByText("You don't have WFO reservation request")).toBeVisible();
  await page.getByRole('tab', { name: 'Approved & Rejected' }).click();
  await expect(page.getByText('March 12th, 2026')).toBeVisible();
});

test('reserves several days at once, and takes back what is not confirmed', async ({
  page,
  open,
  sandbox,
}) => {
  await open('WFOReservationContainer', { as: 'siti' });
  await press(page, 'Make a Reservation');
  // This day is already reserved when the test begins. Agreeing to remove it leads to a message
  // about the QR code, and no request goes out, as the list at the end shows.
  await press(page, 'Remove 5th Mar 2026');
  await press(page, 'Yes');
  await expect(page.getByText(/You need to cancel the QR code first/)).toBeVisible();
  await press(page, 'Cancel');

  await reserve(page, '10 March 2026', '12 March 2026');
  await expect(page.getByText('12th Mar 2026')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Cancel');
  // The first attempt to leave, by the button, is called off; the second, by the browser, is
  // confirmed.
  await page.goBack();
  await press(page, 'Yes');
  await expect(page.getByRole('heading', { name: 'WFO Reservation' })).toBeVisible();
  const sent = sandbox.requests().filter(({ method }) => method === 'POST');
  expect(sent.map(({ path }) => path)).toEqual([
    '/ert/wforeservation/multiple',
    '/ert/wforeservation/cancel',
  ]);
  // Two entries, as many as the days reserved above.
  expect(sent[1].body).toHaveLength(2);
});
