/*
 * Reports Covid cases in a family and follows them until they are negative. The helpers handle the
 * pickers shared by the forms: lists, calendars and the photo of the swab test. The first test
 * makes the photo's upload fail once, to see that a second attempt completes the case without
 * creating it again. The second replaces the photo of an existing case and then records a negative
 * test.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

const photo = 'sandbox/pictures/sample/articles/health.png';

async function choose(page: Page, field: RegExp, name: string) {
  await page.getByRole('button', { name: field }).click();
  // The same words may already stand on the form, so the last match, in the list just opened, is
  // taken.
  await page.getByText(name, { exact: true }).last().click();
  await press(page, 'Continue');
}

async function pickDay(page: Page, field: RegExp, day: string) {
  await page.getByRole('button', { name: field }).click();
  await press(page, day);
  await press(page, 'Apply');
}

async function pickPhoto(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: /^Upload Swab Test/ }).click();
  await (await chooser).setFiles(photo);
  // Returns when the picture is shown, so callers can rely on the photo being in the form.
  await expect(page.getByRole('img', { name: 'Upload Swab Test' })).toBeVisible();
}

/** She is listed among the family too, and her case below. */
async function openCase(page: Page) {
  // Waits for the symptoms, which belong to the case. Before it is there, the last button could be
  // the one in the family list.
  await expect(page.getByText('Fever, Cough')).toBeVisible();
  await page.getByRole('button', { name: 'Update Maya Puspita' }).last().click();
}

test('reports an own case with contacts and symptoms, whose photo arrives at the second attempt', async ({
  page,
  open,
  sandbox,
}) => {
  // Put into the app's state at the start. The form joins address and city into "Jl. Melati 1,
  // Depok".
  const profile = { id: 'putri', name: 'Putri', address: 'Jl. Melati 1', city: 'Depok' };
  await open('FamilyMemberContainer', { as: 'putri', state: { appReducer: { profile } } });
  await press(page, '+ Update Information');
  await choose(page, /^Relationship/, 'Myself');
  await expect(page.getByRole('textbox', { name: 'Full Name' })).toHaveValue('Putri');
  await page.getByRole('checkbox', { name: 'Use my current address.' }).click();
  const address = page.getByRole('textbox', { name: 'Address' });
  await expect(address).toHaveValue('Jl. Melati 1, Depok');
  await pickDay(page, /^Last Date WFO/, '3 March 2026');
  await press(page, '+ Add Another Contact');
  await page.getByRole('textbox', { name: 'Nickname 1' }).fill('Dimas');
  await choose(page, /^Current Conditions/, 'Isolating at home');

  await press(page, 'Add Detail Conditions');
  await press(page, 'Add Condition');
  // Must be exact, because other names such as "Add Condition" contain "Add" as well.
  const add = page.getByRole('button', { name: 'Add', exact: true });
  await page.getByRole('checkbox', { name: 'Fever' }).click();
  await page.getByRole('checkbox', { name: 'Other' }).click();
  // "Other" says nothing by itself, so a description is required.
  await expect(add).toBeDisabled();
  await page.getByRole('textbox', { name: 'Type your symptom' }).fill('Dizzy');
  await add.click();
  // The form names the tick box here; the saved case further down shows the typed "Dizzy" instead.
  await expect(page.getByText('Fever, Other')).toBeVisible();
  await press(page, 'Back');

  await choose(page, /^Swab Test Type/, 'PCR swab');
  await pickDay(page, /^Swab Test Date/, '4 March 2026');
  const update = page.getByRole('button', { name: 'Update', exact: true });
  // Type and date are not enough: the photo is still missing.
  await expect(update).toBeDisabled();
  await pickPhoto(page);

  const refused = { status: 500, message: 'The storage is full.' };
  sandbox.order({
    method: 'POST',
    path: '/familyCovidInfo/swab/putri-case-1/positive',
    body: refused,
  });
  await update.click();
  // The message has to tell both that the rest was saved and why the photo was not, in the
  // server's own words.
  await expect(page.getByText(/except the photo.*The storage is full\./)).toBeVisible();
  await press(page, 'Close');
  // The case exists by now, so this attempt should have just the photo left to send.
  await update.click();
  await press(page, 'Back to Family Covid Information');
  await expect(page.getByText('Fever, Dizzy')).toHaveCount(1);
  const posted = sandbox.requests().filter(({ method }) => method === 'POST');
  // Two presses on Update, yet one case created: a second POST here would mean a duplicate.
  expect(posted.filter(({ path }) => path === '/familyCovidInfo/myFamily')).toHaveLength(1);
});

test('a case gets another photo, and is then changed to negative', async ({ page, open }) => {
  await open('FamilyMemberContainer', { as: 'dimas' });
  await openCase(page);
  await expect(page.getByText('Update Member')).toBeVisible();
  const update = page.getByRole('button', { name: 'Update', exact: true });
  // The stored photo counts, so an unchanged case can be saved at once.
  await expect(update).toBeEnabled();
  await press(page, 'Remove Image');
  await press(page, 'Yes');
  // Without its photo the case is incomplete again, as a new one would be.
  await expect(update).toBeDisabled();
  await pickPhoto(page);
  await update.click();
  await press(page, 'Back to Family Covid Information');

  await openCase(page);
  // Opened anew, the form shows what was stored, not what was left over from picking.
  await expect(page.getByRole('img', { name: 'Upload Swab Test' })).toBeVisible();
  await press(page, 'Change Status to Negative');
  // The negative result needs a type, date and photo of its own.
  await choose(page, /^Swab Test Type/, 'Antigen swab');
  await pickDay(page, /^Swab Test Date/, '5 March 2026');
  await pickPhoto(page);
  await press(page, 'Confirm');
  await press(page, 'Back to Family Covid Information');
  await expect(page.getByText('Negative', { exact: true })).toBeVisible();
});
