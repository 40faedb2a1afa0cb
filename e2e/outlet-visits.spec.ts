/*
 * Takes a field worker through visits to outlets: the first test plans, moves and cancels visits,
 * the second carries one out with both surveys and opens its results. `cardOf` finds the buttons
 * of one outlet among many with the same names. The requests recorded by the sandbox show what was
 * searched and saved.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

/** Takes what the wheel stands at: the first one. */
async function pick(page: Page, field: RegExp) {
  await page.getByRole('button', { name: field }).click();
  await press(page, 'Continue');
}

/** The card of an outlet, known by one of its buttons. */
const cardOf = (page: Page, outlet: string, button = 'Change') =>
  page
    .getByText(outlet, { exact: true })
    .locator(`xpath=ancestor::*[.//*[@role="button" and normalize-space()="${button}"]][1]`);

test('plans a visit for today, moves another and cancels a third', async ({
  page,
  open,
  sandbox,
}) => {
  await open('RoviaLandingPage', { as: 'fajar' });
  await expect(page.getByText('Fajar Ramadhan')).toBeVisible();
  await press(page, 'START');
  await press(page, 'Make Schedule');
  for (const place of [/^Region/, /^City/, /^District/, /^Sub District/]) await pick(page, place);

  const choose = async (number: number) => {
    await press(page, 'Find RO');
    await page.getByRole('radio').nth(number).click();
    await press(page, 'Yes');
  };
  // `nth` counts from zero, so this is the third outlet. It has no free dates, and the first one
  // then takes its place.
  await choose(2);
  await expect(page.getByText('No Available dates for the selected RO.')).toBeVisible();
  await choose(0);
  await page.getByRole('button', { name: 'Select Visit Date' }).click();
  await press(page, '5 March 2026');
  await press(page, 'Apply');
  await press(page, 'Submit');
  await press(page, 'Yes');
  await expect(page.getByText('RO visit Schedule is successful')).toBeVisible();
  await expect(page.getByText('Jakarta Pusat')).toBeVisible();
  const searches = sandbox.requests().filter(({ path }) => path === '/cms/retail-outlet');
  // The list of outlets is opened twice, yet pages 1 and 2 are requested once each; another load
  // would add an entry.
  expect(searches.map(({ query }) => query)).toEqual([
    expect.objectContaining({ pageNo: '1' }),
    expect.objectContaining({ pageNo: '2' }),
  ]);

  // The search hides the visit that was just planned, so that `Change` below belongs to the one to
  // be moved.
  await page.getByRole('searchbox').fill('phone shop 11');
  await expect(page.getByText('06 March 2026')).toBeVisible();
  await expect(page.getByText('Jakarta Pusat')).toBeHidden();
  await press(page, 'Change');
  await page.getByRole('button', { name: 'Select Visit Date' }).click();
  await press(page, '20 March 2026');
  await press(page, 'Apply');
  await press(page, 'Submit');
  await press(page, 'Yes');
  // All visits show again.
  await expect(page.getByRole('searchbox')).toHaveValue('');
  await expect(page.getByText('Jakarta Pusat')).toBeVisible();
  // `toEqual` also rejects further fields: the date is all that is sent.
  expect(sandbox.requests().find(({ method }) => method === 'PUT')?.body).toEqual({
    scheduleDate: '2026-03-20',
  });

  // `cardOf` climbs from the outlet's name to the nearest ancestor that contains a `Change`
  // button, as `[1]` counts outwards from the name.
  const third = cardOf(page, 'Maju Jaya Gadget 6');
  await third.getByRole('button', { name: 'Cancel' }).click();
  await press(page, 'Yes');
  await expect(third.getByText('Canceled')).toBeVisible();
  await expect(third.getByRole('button', { name: 'View Detail' })).toBeDisabled();
});

test('carries out a visit, from the first survey to its results', async ({ page, open }) => {
  await open('RoviaContainer', { as: 'fajar' });
  const card = cardOf(page, 'Toko Sinar Ponsel 1');
  await card.getByRole('button', { name: 'View Detail' }).click();
  await press(page, 'Start Visit RO');
  const finish = page.getByRole('button', { name: 'Finish' });

  const answer = async (survey: string) => {
    await press(page, survey);
    const form = page.frameLocator('iframe');
    await form.getByRole('radio', { name: 'Very satisfied' }).check();
    await form.getByRole('textbox').fill(`Nice ${survey}`);
    // The button belongs to the app and the form to a web page in a frame. It is hidden while the
    // survey is open and comes back after `Submit`, so the app has noticed what happened inside
    // the frame.
    await expect(finish).toBeHidden();
    await form.getByRole('button', { name: 'Submit' }).click();
    await expect(finish).toBeVisible();
  };
  await answer('RO Feedback');
  // One survey is not enough: the button is there but can't be used until the second survey is
  // sent as well.
  await expect(finish).toBeDisabled();
  await answer('Customer Feedback');
  await expect(page.getByRole('button', { name: 'Add More Customer Feedback' })).toBeVisible();
  await finish.click();
  await expect(page.getByText('Thank You!')).toBeVisible();
  await press(page, 'Back to ROVIA');

  // Until the list has reloaded, only another visit has results.
  await expect(page.getByRole('button', { name: 'View Results' })).toHaveCount(2);
  // This card is looked up by `View Results`, the button that the finished visit now shows.
  const done = cardOf(page, 'Toko Sinar Ponsel 1', 'View Results');
  await expect(done.getByText('Done')).toBeVisible();
  await done.getByRole('button', { name: 'View Results' }).click();
  await expect(page.frameLocator('iframe').getByText('Nice RO Feedback')).toBeVisible();
});
