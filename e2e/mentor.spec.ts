/*
 * Follows mentors from their application to the sessions they offer. The helpers at the top
 * operate the forms' wheels, time sheets and tag fields, and the tests combine them with the
 * sandbox's record of requests. The long session test depends on its order: a refused room first,
 * then a booked one, then a raised limit and finally the cancellation. The last test checks that
 * unsaved text is guarded on both ways out.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

async function choose(page: Page, field: string, entry: string) {
  // Opens the field's wheel, clicks the entry and confirms it with "Continue". The entry must
  // match exactly, so part of a longer one will not do.
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('spinbutton').getByText(entry, { exact: true }).click();
  await press(page, 'Continue');
}

async function chooseTime(page: Page, field: string, ...steps: string[]) {
  await page.getByRole('button', { name: field }).click();
  // Steps are pressed in the given order and add up: "+1:00" passed twice moves the time on by two
  // hours.
  for (const step of steps) await press(page, step);
  await press(page, 'Apply');
}

async function addTags(page: Page, field: string, ...tags: string[]) {
  const input = page.getByRole('textbox', { name: field });
  for (const tag of tags) {
    await input.fill(tag);
    await page.keyboard.press('Enter');
    // The tag is taken a moment later: a faster next one would replace it.
    await expect(input).toHaveValue('');
  }
}

test('applies as a mentor, and waits for the approval', async ({ page, open }) => {
  await open('MentorProgramContainer', { as: 'kevin' });
  await press(page, 'Create Profile');
  const apply = page.getByRole('button', { name: 'Apply as a Mentor' });
  await page.getByRole('textbox', { name: 'Short biography' }).fill('I like spreadsheets.');
  // A biography alone is not enough to apply; the button is used after tags and a certificate have
  // been added.
  await expect(apply).toBeDisabled();
  // The repeated "data" shows that a duplicate empties the input as well, because `addTags` waits
  // for that after each tag.
  await addTags(page, 'Area of expertise*', 'data', 'data', 'patience');
  await press(page, 'Add Certifications');
  await page.getByRole('textbox', { name: 'Name' }).fill('Data Steward');
  await page.getByRole('textbox', { name: 'Organization' }).fill('Academy');
  await press(page, 'Save');
  await apply.click();
  await press(page, 'Yes');
  await press(page, 'Back to your sessions');
  await expect(page.getByText('Please wait until management approve your request')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Create Profile' })).toBeHidden();
});

test('keeps the profile of a mentor up to date', async ({ page, open, sandbox }) => {
  await open('MentorProgramContainer', { as: 'siti' });
  await press(page, 'See profile');
  await press(page, 'Edit Profile');
  await press(page, 'Edit Certified Professional Coach');
  await press(page, 'Delete');
  await expect(page.getByText('Certification deleted successfully')).toBeVisible();
  await press(page, 'Add Certifications');
  await page.getByRole('textbox', { name: 'Name' }).fill('First Aid');
  await page.getByRole('textbox', { name: 'Organization' }).fill('Red Cross');
  await press(page, 'Save');
  // Saved again, a new certificate must be sent with the id of the first save, or it would be added twice.
  const success = page.getByText('Successfully updated profile');
  // Straight from the keyboard to the button, without "+".
  await page.getByRole('textbox', { name: 'Area of expertise*' }).fill('patience');
  await press(page, 'Save');
  await expect(success).toBeVisible();
  // The first message has to go before the second save, or the check after that save could pass on
  // the old message.
  await expect(success).toBeHidden();
  await press(page, 'Save');
  await expect(success).toBeVisible();
  // Both saves must really have reached the server. Without this, a second save that sent nothing
  // would also leave just one "First Aid".
  expect(sandbox.requests().filter(({ method }) => method === 'PUT')).toHaveLength(2);
  await press(page, 'Back');
  await expect(page.getByText('patience', { exact: true })).toBeVisible();
  await expect(page.getByText('First Aid')).toHaveCount(1);
  // One certificate was deleted and one added, so the number must be 3 after both saves. A second
  // copy of the new one would make it 4.
  await expect(page.getByText('License & certifications 3')).toBeVisible();
  await expect(page.getByText('Certified Professional Coach')).toBeHidden();
});

test('offers a session in a room that is taken first, raises its limit, and cancels it', async ({
  page,
  open,
  sandbox,
}) => {
  const card = page.getByRole('button', { name: /Reading a Budget/ });
  await open('MentorProgramContainer', { as: 'dimas' });
  await press(page, 'Create Session');
  await choose(page, 'Class Category', 'Leadership');
  await page.getByRole('radio', { name: 'Mentoring' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Session image' }).click();
  await (await chooser).setFiles('sandbox/pictures/sample/sessions/data.png');
  // The image has to be in place before the form is filled in further.
  await expect(page.getByRole('button', { name: 'Remove Session image' })).toBeVisible();
  await page.getByRole('textbox', { name: 'Session name' }).fill('Reading a Budget');
  await page.getByRole('textbox', { name: 'Session description' }).fill('Numbers without fear');
  await addTags(page, 'Session keywords', 'budget', 'finance', 'numbers');
  await page.getByRole('button', { name: 'Start date' }).click();
  await press(page, '6 March 2026');
  await press(page, 'Apply');
  await page.getByRole('textbox', { name: 'Attendees' }).fill('4');
  await choose(page, 'Location', 'Offline - Kivo');
  await page.getByRole('textbox', { name: 'Building' }).fill('tower');
  await page.getByRole('option').click();
  await choose(page, 'Floor', 'Floor 21');
  await choose(page, 'Meeting room', 'Poso');
  // Start and end are both chosen so that they fall into a time at which Poso is taken, which the
  // first submission has to find out.
  await chooseTime(page, 'Start time', '+1:00');
  await chooseTime(page, 'End time', '+1:00', '+1:00');

  await press(page, 'Submit Session');
  await press(page, 'Yes');
  await expect(page.getByText('meeting room is not available for the given time')).toBeVisible();
  // Comparing with a list of exactly one search also shows that choosing the times has not sent
  // another. The values are strings because they come from the query of the address.
  const searches = sandbox.requests().filter(({ path }) => path.endsWith('/meeting-room/search'));
  const place = { buildingId: 'tower', floorId: 'tower-21' };
  expect(searches.map(({ query }) => query)).toEqual([
    { pageNo: '0', pageSize: '0', date: '2026-03-06', ...place },
  ]);
  // This leads out of the form and Back returns to it. What was entered must still be there, as
  // nothing but the times is changed before submitting again.
  await press(page, 'Check Available Meeting Rooms');
  await expect(page.getByRole('heading', { name: 'Find a Meeting Room' })).toBeVisible();
  await press(page, 'Back');
  // The end is moved before the start. Both go on by the same two hours, so the end stays ahead
  // while the start follows.
  await chooseTime(page, 'End time', '+1:00', '+1:00');
  await chooseTime(page, 'Start time', '+1:00', '+1:00');
  await press(page, 'Submit Session');
  await press(page, 'Yes');
  await expect(page.getByText('meeting room has been booked successfully')).toBeVisible();
  await press(page, 'See list of sessions');
  // Its short name makes it lower than its neighbour, below which the next line begins.
  await expect(card).toBeVisible();
  // Counting starts at 0, so these are the second and third cards. If the second begins at 100 and
  // is 200 high, the third must begin below 300, even though the first card ends earlier.
  const boxes = page.getByRole('tabpanel').getByRole('button', { name: /Start - / });
  const neighbour = (await boxes.nth(1).boundingBox())!;
  expect((await boxes.nth(2).boundingBox())!.y).toBeGreaterThan(neighbour.y + neighbour.height);

  await card.click();
  await press(page, 'Edit Session');
  await page.getByRole('textbox', { name: 'Attendees' }).fill('12');
  await press(page, 'Save');
  await press(page, 'Yes');
  // The button shows attendees against the limit: nobody has enrolled, and the limit has gone from
  // 4 to 12.
  await page.getByRole('button', { name: '0/12' }).click();
  await expect(page.getByText('No attendees right now')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Cancel Session');
  await press(page, 'Yes');
  await expect(page.getByRole('heading', { name: 'Mentoring Program' })).toBeVisible();
  await expect(card).toBeHidden();
});

test('asks before a session is left half written, by arrow and by Back', async ({ page, open }) => {
  await open('MentorProgramContainer', { as: 'dimas' });
  await press(page, 'Create Session');
  const name = page.getByRole('textbox', { name: 'Session name' });
  await name.fill('Reading a Budget');
  // This is the browser's own Back, while the "Back" pressed further down is the button in the
  // page. Both must ask first: "No" keeps the text, and "Yes" leaves the form.
  await page.goBack();
  await press(page, 'No');
  await expect(name).toHaveValue('Reading a Budget');
  await press(page, 'Back');
  await press(page, 'Yes');
  await expect(page.getByRole('heading', { name: 'Mentoring Program' })).toBeVisible();
});
