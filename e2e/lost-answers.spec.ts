/*
 * Covers requests that are sent but whose answers get lost, for a claim and for a room booking.
 * Each test fills in a form, has the sandbox lose the answer to the next POST, sees the "No answer
 * came…" alert, and sends the same thing again. The second try must succeed without leaving a
 * duplicate.
 */
import { expect, press, test } from './fixtures';

const receipt = {
  name: 'ticket.pdf',
  mimeType: 'application/pdf',
  buffer: Buffer.from('%PDF-1.4 receipt'),
};

test('a claim whose answer was lost is there once', async ({ page, open, sandbox }) => {
  await open('BenovaClaimContainer', { params: { isEligible: true }, as: 'bayu' });
  await press(page, '+ Add Claim');
  await press(page, 'Travel');
  await page.getByRole('textbox', { name: 'Amount' }).fill('4000000');
  await page.getByRole('textbox', { name: 'Remarks' }).fill('Train to Yogyakarta');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: /Upload Document/ }).click();
  await press(page, 'Select from Files');
  await (await chooser).setFiles(receipt);
  await expect(page.getByText('ticket.pdf')).toBeVisible();

  const path = '/benova/my-claim/TRAVEL';
  // Ordered just before the confirmation that sends the POST, so that it is this answer that gets
  // lost. The second try is expected to be answered.
  sandbox.order({ method: 'POST', path, isLost: true });
  await press(page, 'Add to The List');
  await press(page, 'Yes');
  await expect(page.getByText('No answer came…')).toBeVisible();
  await press(page, 'OK');
  // The form must survive the lost answer, because the second try sends it without filling
  // anything in again.
  await expect(page.getByRole('textbox', { name: 'Remarks' })).toHaveValue('Train to Yogyakarta');
  await press(page, 'Add to The List');
  await press(page, 'Yes');
  // The total reveals a duplicate: one claim gives 4,000,000, the same claim stored twice would
  // give 8,000,000.
  await expect(page.getByText('Total : Rp 4,000,000')).toBeVisible();
});

test('a booking whose answer was lost does not block its own second try', async ({
  page,
  open,
  sandbox,
}) => {
  const building = { id: 'tower', name: 'Kivo Belora Tower' };
  const day = { selectedType: 'INTERNAL', date: '2026-03-06', building } as const;
  const search = { ...day, startTime: '15:00', endTime: '16:00' };
  await open('MeetingRoomDetailContainer', {
    params: { roomID: 'rinjani', name: 'Rinjani', search },
  });
  await press(page, 'Make a Booking');
  const name = page.getByRole('textbox', { name: 'Meeting Name' });
  await name.fill('Plan');
  sandbox.order({ method: 'POST', path: '/cms/meeting-room/my-reservation', isLost: true });
  await press(page, 'Confirm');
  await press(page, 'Yes');
  await expect(page.getByText('No answer came…')).toBeVisible();
  await press(page, 'OK');
  // Another name is another booking, and the first stays as it is.
  await name.fill('Another plan');
  await press(page, 'Confirm');
  await press(page, 'Yes');
  // The lost answer did not undo the first booking: it holds the slot from 15:00 to 16:00, so a
  // booking by another name is refused.
  await expect(page.getByText('Sorry, time slot is not available')).toBeVisible();
  await press(page, 'OK');
  // With the first name back, the request equals the lost one and must count as the same booking,
  // not as a clash with it.
  await name.fill('Plan');
  await press(page, 'Confirm');
  await press(page, 'Yes');
  await expect(page.getByText('Booking is done successfully')).toBeVisible();
  // The exact match leaves "Another plan" out, and a count of 1 rules out a second "Plan".
  await expect(page.getByText('Plan', { exact: true })).toHaveCount(1);
});
