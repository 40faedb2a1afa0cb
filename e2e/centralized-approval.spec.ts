/*
 * Has a leader decide on two requests, one approved and one rejected with a note. Both decisions
 * go from a button on the card to an alert that must be confirmed, and the card then disappears.
 * At the end, the recorded POST requests show that the right decisions were sent, in order.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

/** The button of the card with that name. */
const decide = (page: Page, decision: string, name: string) =>
  page.getByRole('button', { name }).locator('..').getByRole('button', { name: decision }).click();

test('a leader approves one request and rejects another', async ({ page, open, sandbox }) => {
  await open('CentralizedApprovalContainer', { as: 'rizky' });
  const question = page.getByRole('alertdialog');
  await page.getByRole('button', { name: 'Ayu Lestari' }).click();
  await expect(page.getByRole('dialog', { name: 'View Details' })).toBeVisible();
  await press(page, 'Close');
  await decide(page, 'Approve', 'Ayu Lestari');
  // Looked up within the alert, since the cards have buttons of the same name.
  await question.getByRole('button', { name: 'Approve' }).click();
  await expect(page.getByText('Successfully approved request')).toBeVisible();
  await expect(page.getByText('Ayu Lestari', { exact: true })).toBeHidden();

  await decide(page, 'Reject', 'Bayu Prasetyo');
  const reject = question.getByRole('button', { name: 'Reject' });
  // A rejection needs a reason, so the button waits for the note.
  await expect(reject).toBeDisabled();
  const note = question.getByRole('textbox', { name: 'Notes' });
  await note.click();
  // Key by key, since the alert is redrawn while the user types.
  await page.keyboard.type('Who covers?');
  // Text put in front shows whether a redraw moves the caret: if it jumped to the end after the
  // first key, the note would read "SWho covers?orry. ".
  await page.keyboard.press('Home');
  await page.keyboard.type('Sorry. ');
  await expect(note).toHaveValue('Sorry. Who covers?');
  await reject.click();
  await expect(page.getByText('Successfully rejected request')).toBeVisible();
  await expect(page.getByText('Bayu Prasetyo')).toBeHidden();
  const sent = sandbox.requests().filter(({ method }) => method === 'POST');
  // Compares the whole list, so a decision sent twice would fail too.
  expect(sent.map(({ query }) => query)).toEqual([
    { wfRequestId: 'rizky-ayu' },
    { wfRequestId: 'rizky-bayu', comment: 'Sorry. Who covers?' },
  ]);
});
