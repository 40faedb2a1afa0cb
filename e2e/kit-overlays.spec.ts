/*
 * Drives the gallery's alerts, pickers and filter sheet by keyboard, mouse and drag. Each test
 * loads one gallery group through `gallery`, which also passes a fixed time, so that expected
 * dates can be written out in full. A flow typically opens an overlay, answers or dismisses it,
 * and then reads the outcome from the page behind, such as a field's text or a "Last answer" line.
 * `pull` supplies the drag for the tests that ask whether a sheet gives way.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './fixtures';

/**
 * The pinned time makes 5 March 2026 today, whatever day the tests run. The days expected below to
 * be disabled or selectable depend on it, so a change here means changing them too.
 */
const gallery = (group: string) => `/app?gallery=${group}&now=2026-03-05T09:00`;

/** Pulls a sheet down at its upper edge. */
async function pull(page: Page, sheet: Locator, distance: number) {
  // An element that is not visible has no bounding box, so the sheet has to be open before this is
  // called.
  const edge = await sheet.boundingBox();
  // Grips the sheet in the middle, 12 pixels below its upper edge. With the edge at 400 and a
  // distance of 60, the mouse goes down at 412 and is released at 472.
  const [x, y] = [edge!.x + edge!.width / 2, edge!.y + 12];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Sent as five moves with the button held, so a distance of 300 arrives in stages of 60 instead
  // of one jump.
  await page.mouse.move(x, y + distance, { steps: 5 });
  await page.mouse.up();
}

test('answers alerts by keyboard, and comes back to where it was', async ({ page }) => {
  await page.goto(gallery('Overlays'));
  const opener = page.getByRole('button', { name: 'Choice' });
  await opener.focus();
  await page.keyboard.press('Enter');
  const alert = page.getByRole('alertdialog', { name: 'Bagaimana Anda ingin menghubungi Dimas?' });
  await expect(alert).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(alert).toBeHidden();
  await expect(opener).toBeFocused();

  // Enter goes to whatever has the focus, so this opens the alert again just because Escape gave
  // the focus back to the opener.
  await page.keyboard.press('Enter');
  await alert.getByRole('radio', { name: 'WhatsApp' }).click();
  await alert.getByRole('button', { name: 'Lanjutkan' }).click();
  await expect(page.getByText('Last answer: WhatsApp')).toBeVisible();

  const remarks = page.getByRole('button', { name: 'Remarks' });
  await remarks.click();
  // Escape is pressed inside the text field, so it must dismiss the prompt even while someone is
  // typing there.
  await page.getByRole('textbox').press('Escape');
  await expect(page.getByRole('textbox')).toBeHidden();
  await remarks.click();
  await page.getByRole('textbox').fill('Not this week');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByRole('alertdialog', { name: 'Sent' })).toContainText('Not this week');
  await page.getByRole('button', { name: 'OK' }).click();

  await page.getByRole('button', { name: 'New version, which stays' }).click();
  // Here Escape must not close the alert, unlike the two before. It stays open over the page, so
  // further steps with the gallery would have to come before this one.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alertdialog', { name: 'New Version Available' })).toBeVisible();
});

test('picks a day, and pulls the sheet away', async ({ page }) => {
  await page.goto(gallery('Pickers'));
  const sheet = page.getByRole('dialog', { name: 'Select Date' });
  const field = page.getByRole('button', { name: 'Visit, within two weeks' });
  await field.click();
  // Names match by substring unless `exact` is set: without it, "4 March 2026" would also find the
  // 14th and the 24th.
  await expect(sheet.getByRole('button', { name: '4 March 2026', exact: true })).toBeDisabled();
  await sheet.getByRole('button', { name: '11 March 2026' }).click();
  await sheet.getByRole('button', { name: 'Apply' }).click();
  await expect(field).toContainText('11/03/2026');

  await field.click();
  // The 12th is selected but not applied. The field's text at the end then shows whether pulling
  // the sheet away discards an unconfirmed choice.
  await sheet.getByRole('button', { name: '12 March 2026' }).click();
  // A pull of 60 pixels is too short and must leave the sheet open with its days, while the 300
  // further down must close it.
  await pull(page, sheet, 60);
  await expect(sheet.getByRole('button', { name: '12 March 2026' })).toBeVisible();
  await pull(page, sheet, 300);
  await expect(sheet).toBeHidden();
  await expect(field).toContainText('11/03/2026');
});

test('a sheet that is higher than the window scrolls to its buttons', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 520 });
  await page.goto(gallery('Pickers'));
  await page.getByRole('button', { name: 'Visit, within two weeks' }).click();
  const apply = page.getByRole('button', { name: 'Apply' });
  // Being visible does not depend on the scroll position, so this passes although part of the
  // button is outside the window. The ratio of 1 in the next check asks for the whole button.
  await expect(apply).toBeVisible();
  await expect(apply).not.toBeInViewport({ ratio: 1 });
  // Wheel events go to what lies under the pointer, so it is first placed over the sheet, at half
  // the width of 390.
  await page.mouse.move(195, 300);
  await page.mouse.wheel(0, 400);
  await expect(apply).toBeInViewport({ ratio: 1 });
});

test('an alert asks its question also in a low window', async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await page.goto(gallery('Overlays'));
  await page.getByRole('button', { name: 'Deletion' }).click();
  await expect(page.getByText('Remove the attachment?')).toBeInViewport({ ratio: 1 });
});

test('takes a file, and filters', async ({ page }) => {
  await page.goto(gallery('Pickers'));
  await page.getByRole('button', { name: 'File' }).click();
  // The wait starts before the click that triggers it, since an event that fires earlier would be
  // missed. The same order is kept for each file chooser.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Select from Gallery' }).click();
  const picture = 'sandbox/pictures/sample/products/lamp.png';
  await (await chooser).setFiles(picture);
  await expect(page.getByText('Last answer: lamp.png from the gallery')).toBeVisible();

  // The anchor keeps "Remove Receipt" out of the match, so after the removal `box` can find
  // nothing but a button whose name starts with "Receipt".
  const box = page.getByRole('button', { name: /^Receipt/ });
  await box.click();
  const again = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Select from Gallery' }).click();
  await (await again).setFiles(picture);
  await page.getByRole('button', { name: 'Remove Receipt' }).click();
  await expect(box).toBeVisible();

  const openFilter = page.getByRole('button', { name: 'Filter' });
  const apply = page.getByRole('button', { name: 'Apply' });
  await openFilter.click();
  // No pull closes it, a tap beside it does.
  await pull(page, page.getByRole('dialog', { name: 'Filter' }), 300);
  await expect(apply).toBeVisible();
  // A point close to the window's upper edge, above the sheet.
  await page.mouse.click(200, 10);
  await expect(apply).toBeHidden();

  await openFilter.click();
  const day = page.getByRole('button', { name: '3 March 2026', exact: true });
  await page.getByRole('button', { name: 'From' }).click();
  // A click on the month's name, inside the calendar, must leave it open. The click on "Date
  // Range" afterwards, outside it but still within the sheet, must close it.
  await page.getByText('March', { exact: true }).click();
  await expect(day).toBeVisible();
  await page.getByRole('dialog', { name: 'Filter' }).getByText('Date Range').click();
  await expect(day).toBeHidden();
  await page.getByRole('button', { name: 'From' }).click();
  await page.getByRole('button', { name: '3 March 2026', exact: true }).click();
  // With "From" filled and "To" still empty, Apply must show the date message and keep the filter
  // open, as the next steps go on in it.
  await page.getByRole('checkbox', { name: 'Leadership' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByText('Please enter the date in the correct format.')).toBeInViewport();
  await page.getByRole('button', { name: 'To,' }).click();
  // The same day at both ends is a valid range, hence 03/03/2026 twice in the answer.
  await page.getByRole('button', { name: '3 March 2026', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(
    page.getByText('Last answer: DESC, 03/03/2026, 03/03/2026, Town Hall, Leadership'),
  ).toBeVisible();
  // No invisible layer may be left above the page.
  await page.getByRole('button', { name: 'File' }).click();
  await expect(page.getByRole('button', { name: 'Select from Gallery' })).toBeVisible();
});
