/*
 * Checks how the app tells a double tap from two taps that are both meant. Raw touch events are
 * sent through the browser's debugging protocol, 100 ms apart, at one fixed point. A second tap
 * must neither press what lies beneath a closed sheet, nor go back twice, nor send a report, while
 * a single tap soon after a screen appears must still work.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './fixtures';

/**
 * The second tap hits whatever has appeared at that place since the first. Not by `touchscreen`, which waits until
 * the first tap has been handled: on a busy machine, those would be two separate taps.
 */
async function tapTwice(page: Page, target: Locator) {
  // Measured once, as the target may be gone by the second tap. It must be visible now, since
  // there is no box otherwise.
  const { x, y, width, height } = (await target.boundingBox())!;
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  const browser = await page.context().newCDPSession(page);
  const tap = () => [
    browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints }),
    browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
  ];
  // Not awaited here, so the second tap is sent on time even if the first is still being handled.
  // All four events are awaited together below.
  const first = tap();
  await new Promise((resolve) => setTimeout(resolve, 100));
  await Promise.all([...first, ...tap()]);
}

test('a double tap counts as one tap', async ({ page, open, sandbox }) => {
  const sent = () => sandbox.requests().filter(({ method }) => method === 'POST').length;
  // The names of the stacked screens are joined by commas; the cast is needed because the type
  // knows single names.
  await open('HomeStack,MeetingRoomListContainer,MeetingRoomSearchContainer' as 'HomeStack');
  await page.getByRole('button', { name: /^Date/ }).click();
  await page.getByRole('button', { name: 'Apply' }).waitFor();
  await page.waitForTimeout(450);
  await tapTwice(page, page.getByRole('button', { name: 'Apply' }));
  await expect(page.getByRole('button', { name: 'Apply' })).toHaveCount(0);
  // A second tap that got through would have started the search beneath the sheet.
  await expect(page.getByText('Available Meeting Rooms')).toHaveCount(0);
  await page.waitForTimeout(450);

  await tapTwice(page, page.getByRole('button', { name: 'Back' }));
  await expect(page.getByText('Upcoming Booking')).toBeVisible();
  await page.waitForTimeout(450);
  // Checked again after a pause, since a second step back could come late.
  await expect(page.getByText('Upcoming Booking')).toBeVisible();

  await open('HealthDashboard', { as: 'nadia' });
  // Counted after opening, so that requests made by then don't matter.
  const before = sent();
  await tapTwice(page, page.getByRole('button', { name: "I'm good" }));
  // Something that must not happen can't be waited for, so this gives a wrong request time to go
  // out.
  await page.waitForTimeout(500);
  expect(sent()).toBe(before);
});

test('quick separate taps all count', async ({ page, open }) => {
  await open('HomeStack,MeetingRoomListContainer' as 'HomeStack');
  await page.getByRole('button', { name: 'Find a Meeting Room' }).click();
  const date = page.getByRole('button', { name: /^Date/ });
  await date.waitFor();
  await page.waitForTimeout(450);
  await date.tap();
  await expect(page.getByRole('button', { name: 'Apply' })).toBeVisible();
});
