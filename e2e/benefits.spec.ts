/*
 * Walks a browser through the benefit screens: claiming with a receipt, allocating to a pension
 * and to leave, upgrading an insurance plan, and changing a PIN. A test opens its screen through
 * the `open` fixture, then works by visible names and checks the text that follows. The steps of a
 * test build on one another, because later totals and messages depend on the amounts entered
 * before. The claim test also reads the requests recorded by the sandbox, for what the screen
 * can't show.
 */
import { expect, press, test } from './fixtures';

const receipt = {
  name: 'ticket.pdf',
  mimeType: 'application/pdf',
  buffer: Buffer.from('%PDF-1.4 receipt'),
};

test('claims a journey with its receipt, and sends all claims with consent', async ({
  page,
  open,
  sandbox,
}) => {
  await open('BenovaDashboardContainer', { params: { fromEmail: true } });
  await press(page, '+ Add New Claim Item');
  await press(page, 'Travel');
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await amount.fill('40000000');
  await page.getByRole('textbox', { name: 'Remarks' }).fill('Train to Yogyakarta');
  // Listening starts before the clicks that lead to the chooser, and is awaited after them. Begun
  // later, it could miss the event and hang.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: /Upload Document/ }).click();
  await press(page, 'Select from Files');
  await (await chooser).setFiles(receipt);
  await expect(page.getByText('ticket.pdf')).toBeVisible();

  // The 40,000,000 entered above is more than the funds allow, so this try must end in the alert.
  await press(page, 'Add to The List');
  await expect(page.getByText(/exceeded the Total Funds Amount/)).toBeVisible();
  await press(page, 'OK');
  // Wherever the finger lands, the amount changes at its end.
  await amount.click({ position: { x: 2, y: 10 } });
  // Takes the last digit off: 40000000 becomes 4000000, which fits.
  await page.keyboard.press('Backspace');
  await press(page, 'Add to The List');
  await press(page, 'Yes');
  await expect(page.getByText('Successfully added to the list')).toBeVisible();
  // The new claim brings 4,000,000 of this, so the other 6,550,000 belong to items that were
  // listed already.
  await expect(page.getByText('Total : Rp 10,550,000')).toBeVisible();

  await press(page, 'Final Submission');
  // Consent is a condition: the button stays disabled until the box is ticked.
  await expect(page.getByRole('button', { name: 'Yes' })).toBeDisabled();
  await page.getByRole('checkbox').click();
  await press(page, 'Yes');
  await expect(page.getByText('Successfully submitted')).toBeVisible();
  await expect(page.getByText('Pending Approval')).toHaveCount(4);
  await expect(page.getByText('+ Add New Claim Item')).toBeHidden();
  await press(page, 'Back');
  await expect(page.getByText('Rp 10,550,000')).toBeVisible();
  // Submitting must not remove claims on the way, which the screen alone would not reveal.
  expect(sandbox.requests().filter(({ method }) => method === 'DELETE')).toEqual([]);
});

test('allocates to the pension, and takes days of leave', async ({ page, open }) => {
  await open('BenovaClaimContainer', { params: { isEligible: true }, as: 'bayu' });
  await press(page, '+ Add Claim');
  await press(page, 'Pension');
  await page.getByRole('textbox', { name: 'Amount' }).fill('17500000');
  await press(page, 'Add to The List');
  await press(page, 'Yes');
  await press(page, '+ Add New Claim Item');
  await press(page, 'Leaves');
  // The counter starts at zero, so this asks for one day. Even that is too much beside a pension
  // of 17,500,000.
  await press(page, 'More days');
  await press(page, 'Add to The List');
  await expect(page.getByText(/exceeded the remaining Flex Fund Amount/)).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Back');
  await press(page, 'Back');

  await page.getByRole('button', { name: /^Pension/ }).click();
  // 17500000 becomes 1750000, which frees 15,750,000 and makes room for the two days below.
  await page.getByRole('textbox', { name: 'Amount' }).press('Backspace');
  await press(page, 'Save');
  await press(page, 'Yes');
  await press(page, '+ Add New Claim Item');
  await press(page, 'Leaves');
  await press(page, 'More days');
  await press(page, 'More days');
  await press(page, 'Add to The List');
  await press(page, 'Yes');
  await expect(page.getByText(/ - 2 Days$/)).toBeVisible();
});

test('asks for another insurance plan, which the flex fund pays', async ({ page, open }) => {
  await open('BenovaDashboardContainer');
  await press(page, 'Medical Benefits');
  await press(page, 'Upgrade Insurance Plan');
  // Plan 5 costs more than the fund holds and Plan 4 does not, so both outcomes are seen without
  // leaving the screen.
  await page.getByRole('button', { name: 'Plan 5' }).click();
  await expect(page.getByText('Your Flex Fund is not sufficient for this upgrade')).toBeVisible();
  await page.getByRole('button', { name: 'Plan 4' }).click();
  await press(page, 'Change Plan');
  await press(page, 'Yes');
  await press(page, 'OK');
  await expect(page.getByText('Rp 15,000,000')).toBeVisible();
  await press(page, 'Medical Benefits');
  await expect(page.getByText(/status change is in progress/)).toBeVisible();
});

test('changes the PIN of the programme', async ({ page, open }) => {
  await open('BenovaDashboardContainer');
  await press(page, 'Benova Pin');
  await press(page, 'Update your pin');
  // Typed without a click first, so the field must have the focus by itself.
  await page.keyboard.type('48');
  // A click at the left edge must not move the caret there: the PIN would become 2148 instead of
  // 4821.
  await page.getByRole('textbox').click({ position: { x: 2, y: 10 } });
  await page.keyboard.type('21');
  await press(page, 'Save');
  await expect(page.getByText('Pin update successful')).toBeVisible();
  await press(page, 'Show PIN');
  await expect(page.getByRole('textbox', { name: 'Benova Pin' })).toHaveValue('4821');
});
