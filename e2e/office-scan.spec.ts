/*
 * Checks that the code of the office where the phone stands is accepted, and that of another
 * office refused. The browser reports the position of `tower`, and the codes arrive as messages to
 * the window, so no picture is needed.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

const tower = { latitude: -6.22466, longitude: 106.80938 };
test.use({ geolocation: tower, permissions: ['geolocation', 'camera'] });

/** Scans a code as the panel beside the app does. */
const scan = (page: Page, value: string) =>
  page.evaluate((code) => postMessage({ panel: 'code', value: code }, location.origin), value);

test('scans the code at the office, and no other', async ({ page, open }) => {
  const healthReducer = { ertType: { healthAssessment: false } };
  await open('HealthSubmission', { state: { healthReducer } });
  await press(page, 'Work From Office');
  await expect(page.getByText('Not Scanned')).toBeVisible();
  await press(page, 'Scan QR');
  await page.getByRole('checkbox', { name: 'Do not remind me again' }).click();
  await press(page, 'Close');

  // A refused code does not end the scanning: once the dialog is closed, the next code is taken
  // without another press on `Scan QR`.
  await scan(page, 'bandung-1#1#bandung#Bandung Office');
  await expect(page.getByText('Sorry, you are not in the correct location')).toBeVisible();
  // A tap beside it is as good as "Try Again".
  await page.mouse.click(180, 10);
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await scan(page, 'tower-2#2#tower#Kivo Belora Tower');
  await expect(page.getByText('Scanned', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Scan QR' })).toBeHidden();
});
