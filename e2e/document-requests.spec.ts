/*
 * Covers the life of a document request: filling in a visa letter, previewing it, a refused and a
 * successful submission, and its cancellation, then the reason given for a rejected loan letter.
 * The sandbox is told to refuse one submission, and its record of requests shows what was sent at
 * last. The small window of the first test is needed for its check of the scroll position.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

async function choose(page: Page, field: string, choice: string) {
  await press(page, field);
  // The match is exact, so that a longer text containing the choice is not taken for it.
  await page.getByText(choice, { exact: true }).click();
  await press(page, 'Continue');
}

test('asks for a visa letter, is refused once, sends it, and cancels it', async ({
  page,
  open,
  sandbox,
}) => {
  // So low that the list scrolls.
  await page.setViewportSize({ width: 390, height: 560 });
  await open('DocumentRequest');
  // Kept for later: the same note must still be in full view after the new request has joined the
  // list.
  const note = page.getByText(/^Please wait until HR/);
  await expect(note).toBeVisible();
  await press(page, 'Request Document');
  await press(page, 'Visa Application');
  await choose(page, 'Country, Select country', 'Belgium');
  await press(page, 'From, dd/mm/yyyy');
  await press(page, '16 March 2026');
  await press(page, 'To, dd/mm/yyyy');
  await press(page, '20 March 2026');
  const purpose = page.getByRole('textbox', { name: 'Visa application purpose' });
  await purpose.fill('Trade fair');
  await press(page, 'Preview Document');
  await expect(page.getByRole('dialog', { name: 'Visa Application' })).toBeVisible();
  await press(page, 'Close');

  // Applies to the next matching request alone: the first submission gets the 400, the second goes
  // through.
  sandbox.order({ method: 'POST', path: '/doc/generate/visa-app', body: { status: 400 } });
  await press(page, 'Submit Request');
  await press(page, 'Yes');
  await press(page, 'OK');
  // The refusal must not cost the user what was typed.
  await expect(purpose).toHaveValue('Trade fair');
  await press(page, 'Submit Request');
  await press(page, 'Yes');
  await expect(page.getByText('Request sent successfully')).toBeVisible();
  // The last POST is the accepted one. The days picked by name go out in ISO form, 16 March 2026
  // as 2026-03-16.
  expect(sandbox.requests().findLast(({ method }) => method === 'POST')?.body).toEqual({
    country: 'Belgium',
    endTime: '2026-03-20',
    purpose: 'Trade fair',
    startTime: '2026-03-16',
  });

  const sent = page.getByText(/VISA-26-901/);
  await expect(sent).toBeVisible();
  // The new row has moved the others down, not the list up.
  await expect(note).toBeInViewport({ ratio: 1 });
  // The button's name contains the request's number, so no other row can be cancelled by mistake.
  await press(page, 'Cancel VISA-26-901');
  await press(page, 'Yes');
  await expect(page.getByText('The request has been canceled.')).toBeVisible();
  await press(page, 'OK');
  await expect(sent).toBeHidden();
});

test('shows why a request was rejected', async ({ page, open }) => {
  await open('DocumentRequest', { params: { fromNotification: true, type: 2 } });
  await page.getByRole('button', { name: 'Loan Application' }).click();
  await expect(page.getByText(/You can apply again in August/)).toBeVisible();
  await press(page, 'Back');
  // Going back must return to the tab of the rejected requests, not to another one.
  await expect(page.getByRole('tab', { name: 'Rejected', selected: true })).toBeVisible();
});
