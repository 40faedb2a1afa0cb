/*
 * Tests the forms about a user's family and home: a child's vaccinations, the address for working
 * at home with an emergency contact, and a family member's national ID. The first test starts and
 * ends at the daily health report, which is closed to the user until the missing vaccination has
 * been entered. The others look at required fields, at lists that depend on one another, and at a
 * click that coincides with an error message.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

async function choose(page: Page, field: RegExp, name: string) {
  await page.getByRole('button', { name: field }).click();
  // The last match is the one in the open list; an earlier one may be a value already on the form.
  await page.getByText(name, { exact: true }).last().click();
  await press(page, 'Continue');
}

test('a user with a missing vaccination enters it, and may then report today’s health', async ({
  page,
  open,
  sandbox,
}) => {
  await open('HealthDashboard', { as: 'dewi' });
  // Leads to the family members instead of the report, because a vaccination is missing.
  await press(page, "I'm good");
  await press(page, 'Go to Family Member');
  await page.getByTestId('FAMILY_MEMBER.FAMILY_MEMBERS_LIST.EDIT_BUTTON_1').click();

  await press(page, '+ Add Vaccination Info');
  const save = page.getByRole('button', { name: 'Save' });
  // The empty entry just added blocks saving until it is filled in.
  await expect(save).toBeDisabled();
  await page.getByRole('button', { name: 'Vaccination Date' }).click();
  await press(page, '3 March 2026');
  await press(page, 'Apply');
  await page.getByRole('textbox', { name: 'Vaccination Location' }).fill('Puskesmas Menteng');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Upload Vaccine Certificate' }).click();
  await (await chooser).setFiles('sandbox/pictures/sample/articles/health.png');
  await expect(page.getByRole('img', { name: 'Upload Vaccine Certificate' })).toBeVisible();

  await press(page, '+ Add Vaccination Info');
  // The second entry repeats the labels of the first, so `last()` keeps these steps from changing
  // the first one.
  await page.getByRole('radio', { name: 'Planned Vaccination Date' }).last().click();
  await page.getByRole('button', { name: 'Vaccination Date' }).last().click();
  await press(page, '20 March 2026');
  await press(page, 'Apply');

  const refused = { status: 500 };
  // Refuses one of the two vaccinations, while the other is accepted.
  sandbox.order({ method: 'POST', path: '/family/myFamily/dewi-child/vaccine', body: refused });
  await save.click();
  // Either number will do, as the test doesn't fix which of the two meets the refusal.
  await expect(page.getByText(/has been saved. Not certain yet: #[12] Vaccine\./)).toBeVisible();
  // It goes out as it was picked.
  expect(
    sandbox.requests().find(({ path }) => path === '/family/myFamily/certificate')?.body,
  ).toMatchObject({ file: { name: 'health.png', type: 'image/png' } });
  await press(page, 'Close');
  // Saves again from the same form, which must complete the missing entry without repeating the
  // other.
  await save.click();
  await expect(page.getByText(/data has been successfully updated/)).toBeVisible();
  await press(page, 'Close');

  await page.getByTestId('FAMILY_MEMBER.FAMILY_MEMBERS_LIST.EDIT_BUTTON_1').click();
  await expect(page.getByText('#2 Vaccine')).toBeVisible();
  // Two were entered, so a third would be a duplicate from the second attempt. Seeing #2 first
  // makes sure that the list is there.
  await expect(page.getByText('#3 Vaccine')).toBeHidden();
  await expect(page.getByRole('img', { name: 'Upload Vaccine Certificate' })).toBeVisible();
  await press(page, 'Cancel');

  // Set up before going back, which triggers the request. Without the reply, the next press could
  // still be judged by the old status.
  const gate = page.waitForResponse(/vaccine-status/);
  await press(page, 'Back');
  await gate;
  await press(page, "I'm good");
  await expect(page.getByText('What is your working status right now?')).toBeVisible();
});

test('enters the place of work at home and an emergency contact for the first time', async ({
  page,
  open,
  sandbox,
}) => {
  await open('ProfileSettingsContainer', { as: 'putri' });
  await press(page, 'Family Member');
  await press(page, 'Update');
  // Sent empty, the form must scroll to its first error; the one for the sub district need only
  // exist further down.
  await expect(page.getByText('Please select the WFH location')).toBeInViewport();
  await expect(page.getByText('Please select the sub district')).toBeVisible();

  await page.getByRole('radio', { name: 'Other' }).click();
  await page.getByRole('textbox', { name: 'Other' }).fill("My aunt's house");
  await page.getByRole('textbox', { name: 'Address' }).fill('Jl. Braga No. 5');
  await choose(page, /^Province/, 'Banten');
  await choose(page, /^City/, 'Kota Tangerang Selatan');
  await choose(page, /^District/, 'Serpong');
  // A new province makes the chosen city and district void: Serpong lies in Banten, not in Jawa
  // Barat.
  await choose(page, /^Province/, 'Jawa Barat');
  // The district stays locked until a city of the new province is chosen.
  await expect(page.getByRole('button', { name: /^District/ })).toBeDisabled();
  await choose(page, /^City/, 'Kota Bandung');
  await choose(page, /^District/, 'Sumur Bandung');
  await choose(page, /^Sub District/, 'Braga');
  await page.getByRole('textbox', { name: 'Phone number' }).fill('0812345');
  await page.getByRole('textbox', { name: 'Name' }).fill('Bu Tini');
  await choose(page, /^Relationship/, 'Parent');
  await press(page, 'Update');
  await expect(page.getByText('Your WFH location has been updated.')).toBeVisible();
  // The choices go out as codes and names. The relationship picked as "Parent" is also sent in
  // Indonesian, as "Orang tua".
  expect(sandbox.requests().findLast(({ method }) => method === 'PUT')?.body).toMatchObject({
    locationCode: 'OTHERS',
    others: "My aunt's house",
    provinceName: 'Jawa Barat',
    cityName: 'Kota Bandung',
    districtName: 'Sumur Bandung',
    contactRelationNameID: 'Orang tua',
  });
});

test('a click from a field with a wrong number still reaches its target', async ({
  page,
  open,
}) => {
  await open('AddEditFamilyMemberContainer', { as: 'dimas' });
  // The letter makes the number invalid, which shows once the field loses the focus.
  await page.getByRole('textbox', { name: 'National ID' }).fill('31a');
  // Clicks close to the upper edge: if the error message pushed the button down in the middle of
  // the click, this point would be the first to miss it.
  await page.getByRole('button', { name: /^Gender/ }).click({ position: { x: 50, y: 4 } });
  await press(page, 'Continue');
  await expect(page.getByText('Please enter the national ID')).toBeVisible();
  // The choice has arrived although the error appeared with the same click.
  await expect(page.getByRole('button', { name: 'Gender, Male' })).toBeVisible();
});
