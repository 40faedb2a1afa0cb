/*
 * Drives the auction pages in a browser against a sandbox backend. Two clocks are at work:
 * page.clock is the phone's, and setClock moves the one that the backend goes by, so an auction
 * can be over for one and still open for the other. The tests bid, claim and upload receipts
 * through the page, and go round it to place a rival's bid or to see what was sent.
 */
import type { Page } from '@playwright/test';

import { setClock } from '../app/core/clock';
import { expect, press, test } from './fixtures';

const card = (page: Page, name: string) => page.getByRole('button', { name });

async function scrollTo(page: Page, name: string) {
  // Each round turns the wheel once and looks for a tenth of a second, until the card is in view.
  // A single turn of 600 may fall short of it.
  await expect(async () => {
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 600);
    await expect(card(page, name)).toBeInViewport({ timeout: 100 });
  }).toPass();
}

test('bids in an auction to its end, wins, and claims with a receipt', async ({
  page,
  open,
  sandbox,
}) => {
  // Has to come before the page opens, so that its timers run on the clock that the test moves.
  await page.clock.install();
  await open('AuctionListContainer');
  await scrollTo(page, 'Electric Scooter');
  await card(page, 'Electric Scooter').click();
  await press(page, 'Place your Bid');
  await expect(page.getByRole('button', { name: 'Bid Now' })).toBeDisabled();
  await press(page, '+');
  await press(page, 'Bid Now');
  await expect(page.getByText('Your bid is placed successfully')).toBeVisible();
  await expect(page.getByText('Ayu Lestari')).toBeVisible();

  await press(page, 'Place your Bid');
  await press(page, '+');
  await press(page, 'Bid Now');
  await expect(page.getByText('You are already the highest bidder')).toBeVisible();
  await page.keyboard.press('Escape');

  try {
    // The phone's clock is ahead of the backend's.
    await page.clock.fastForward('30:00');
    await expect(page.getByText('Closed')).toBeVisible();
    // The countdown goes by the phone and says closed, but the button waits for the backend, for
    // which the auction still runs.
    await expect(page.getByRole('button', { name: 'Place your Bid' })).toBeVisible();
    setClock('2026-03-05T09:30');
    await page.clock.fastForward('00:05');
    await expect(page.getByRole('button', { name: 'Place your Bid' })).toBeHidden();
    await page.getByRole('button', { name: 'Claim' }).click();

    const submit = page.getByRole('button', { name: 'Submit' });
    await expect(submit).toBeDisabled();
    await page.getByRole('button', { name: /^Upload/ }).click();
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Select from Files');
    const receipt = { name: 'receipt.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%') };
    await (await chooser).setFiles(receipt);
    await expect(page.getByText('receipt.pdf')).toBeVisible();
    await submit.click();
    await expect(page.getByText('Payment Receipt Submitted')).toBeVisible();
    // The claim is the last POST, after those of the bids. The test typed nothing into the form,
    // so the name and the phone number must have been filled in by the page.
    expect(sandbox.requests().findLast(({ method }) => method === 'POST')).toMatchObject({
      path: '/myauction/scooter/submit',
      body: { name: 'Ayu Lestari', phoneNumber: '+6281255500101' },
    });
    await press(page, 'Back to Auction List');
    await expect(page.getByText('Time Remaining')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Claim' })).toBeHidden();
  } finally {
    // The backend's clock outlives this test. It is put back even after a failure, or later tests
    // in the same process would start at 09:30.
    setClock('2026-03-05T09:00');
  }
});

/** A picture of three million dots, larger than any receipt may be. Half of it is empty. */
const draw = async (page: Page, type: string) =>
  Buffer.from(
    await page.evaluate(async (mime) => {
      const canvas = new OffscreenCanvas(2000, 1500);
      const context = canvas.getContext('2d')!;
      const noise = context.createImageData(1000, 1500);
      // Every fourth byte is the opacity, kept full at 255. The colours are random between 0 and
      // 50, dark enough to differ from white, and such noise hardly shrinks when compressed, which
      // keeps the file large.
      noise.data.forEach((_, at) => (noise.data[at] = at % 4 === 3 ? 255 : Math.random() * 50));
      context.putImageData(noise, 1000, 0);
      const reader = new FileReader();
      reader.readAsDataURL(await canvas.convertToBlob({ type: mime }));
      await new Promise((resolve) => reader.addEventListener('load', resolve));
      return String(reader.result).replace(/^.*,/, '');
    }, type),
    'base64',
  );

/** Says, as cameras do, that the picture has to be turned by a quarter. */
const turned = (jpeg: Buffer) =>
  Buffer.concat([
    jpeg.subarray(0, 2),
    Buffer.from('ffe1002245786966000049492a0008000000010012010300010000000600000000000000', 'hex'),
    jpeg.subarray(2),
  ]);

test('makes a receipt from a camera small, upright, and white where nothing is', async ({
  page,
  open,
}) => {
  await open('AuctionClaimSubmissionContainer', { params: { id: 'laptop-won' } });
  const give = async (source: string, name: string, mimeType: string, buffer: Buffer) => {
    await page.getByRole('button', { name: /^Upload/ }).click();
    const chooser = page.waitForEvent('filechooser');
    await press(page, `Select from ${source}`);
    await (await chooser).setFiles({ name, mimeType, buffer });
  };
  const receipt = page.getByRole('img', { name: 'Upload' });
  const look = () =>
    receipt.evaluate(async (picture: HTMLImageElement) => {
      await picture.decode();
      const { naturalWidth: width, naturalHeight: height } = picture;
      const context = new OffscreenCanvas(width, height).getContext('2d')!;
      context.drawImage(picture, 0, 0);
      // In a picture that was not turned, dot 9, 9 lies in the left half, which was left empty.
      return { width, height, corner: [...context.getImageData(9, 9, 1, 1).data] };
    });

  await give('Gallery', 'IMG_1.jpg', 'image/jpeg', turned(await draw(page, 'image/jpeg')));
  // 2000 by 1500 turned by a quarter is 1500 by 2000, and 0.6 of that is 900 by 1200. Without the
  // turn it would be 1200 by 900.
  await expect.poll(look).toMatchObject({ width: 900, height: 1200 });
  await press(page, 'Remove Upload');
  const scan = await draw(page, 'image/png');
  await give('Gallery', 'scan.png', 'image/png', scan);
  const white = [255, 255, 255, 255];
  await expect.poll(look).toEqual({ width: 1200, height: 900, corner: white });
  await press(page, 'Remove Upload');
  // The same picture that was accepted from the gallery is refused from the files, where it is not
  // made smaller first.
  await give('Files', 'scan.png', 'image/png', scan);
  await expect(page.getByText('File size is too large')).toBeVisible();
});

test('is outbid by a colleague, and bids more', async ({ page, open, sandbox }) => {
  await open('AuctionContainer', { params: { id: 'chair' } });
  await press(page, 'Place your Bid');
  await press(page, '+');
  const amount = page.getByRole('textbox');
  const bid = Number((await amount.inputValue()).replaceAll(',', ''));
  // The colleague's bid goes straight to the backend, so the open page still offers the old
  // amount.
  await fetch(`${sandbox.address}/prod/myauction/chair/bid`, {
    method: 'POST',
    headers: { Authorization: 'Bearer bayu' },
    body: JSON.stringify({ amount: bid + 20_000 }),
  });
  await press(page, 'Bid Now');
  await expect(page.getByText('lower than the current highest bid')).toBeVisible();
  await expect(amount).toHaveValue((bid + 20_000).toLocaleString('en'));
  await press(page, '+');
  await press(page, 'Bid Now');
  await expect(page.getByText('Your bid is placed successfully')).toBeVisible();
});

test('sorts, changes tabs, and opens what a link names', async ({ page, open }) => {
  await open('AuctionListContainer', { params: { auctionId: 'laptop' } });
  await expect(page.getByText('Office Laptop 14 Inch, Year 2022', { exact: true })).toBeVisible();
  await press(page, 'Back');
  await expect(card(page, 'Desk Lamps')).toBeVisible();
  await press(page, 'Filter');
  await page.getByText('Highest to Lowest').click();
  await press(page, 'Apply');
  await expect(card(page, 'Office Laptop')).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Filter, active' })).toBeVisible();
  await page.getByRole('tab', { name: 'Upcoming' }).click();
  await expect(page.getByText('Running Shoes')).toBeVisible();
  // An upcoming auction is listed by name, but not as a button that could be pressed.
  await expect(card(page, 'Running Shoes')).toBeHidden();
  // Without exact, the name would also match "Filter, active", and a filter still in force would
  // go unnoticed.
  await expect(page.getByRole('button', { name: 'Filter', exact: true })).toBeVisible();
});
