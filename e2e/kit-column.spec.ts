/*
 * Checks the layout in a window far wider than a phone: content, alerts and toasts keep to a
 * column in the middle, while wheel and shade work over the full width. The last group turns
 * motion on and records the fades of screens.
 */
import type { Locator } from '@playwright/test';

import { expect, press, test } from './fixtures';

const WIDTH = 1280;
test.use({ viewport: { width: WIDTH, height: 800 } });

/** In the middle of the window, and no wider than a phone. */
async function expectInColumn(part: Locator) {
  // Without a box, as for a hidden part, this line throws, so the part has to be on screen before.
  const { x, width } = (await part.boundingBox())!;
  expect(width).toBeLessThanOrEqual(480);
  // With 0 digits the centre may be off by less than half a pixel. A part of 480 pixels that
  // begins at 400 has its centre at 640, half of 1280.
  expect(x + width / 2).toBeCloseTo(WIDTH / 2, 0);
}

test('a wide window shows one column, which scrolls wherever the wheel turns', async ({
  page,
  open,
}) => {
  await open('AddEditProductContainer');
  const name = page.getByRole('textbox', { name: 'Product Name' });
  await expectInColumn(name);
  await expectInColumn(page.getByRole('button', { name: 'Add New Product' }));
  // At 1260 the pointer is well outside the column, which ends at 880 at the latest.
  await page.mouse.move(WIDTH - 20, 400);
  await page.mouse.wheel(0, 800);
  await expect(name).not.toBeInViewport();

  await open('AuctionListContainer');
  const first = page.getByRole('button', { name: /Desk Lamps/ });
  await expect(first).toBeInViewport();
  await page.mouse.wheel(0, 800);
  await expect(first).not.toBeInViewport();
});

test('alerts and toasts are in the column too, and the shade covers the whole window', async ({
  page,
}) => {
  await page.goto('/app?gallery=Overlays');
  await press(page, 'Missing permission');
  const alert = page.getByRole('alertdialog');
  await expectInColumn(alert);
  await page.mouse.click(10, 400);
  await expect(alert).toBeHidden();
  await press(page, 'Good news');
  await expectInColumn(page.getByRole('status'));
});

test.describe('where motion is welcome', () => {
  test.use({ reducedMotion: 'no-preference' });

  test('a screen fades in over the one below, and only once', async ({ page, open }) => {
    await open('HomeStack');
    // The listener is added when home is already open, so the list begins with the fade of the
    // search screen. Going back must add no second entry.
    await page.evaluate(() => {
      const fades: string[] = [];
      Object.assign(window, { fades });
      addEventListener('animationstart', ({ target }) => {
        const screen = target as HTMLElement;
        if (screen.tagName !== 'MAIN') return;
        const below = screen.previousElementSibling!;
        fades.push(getComputedStyle(below).visibility);
      });
    });
    await press(page, 'Search');
    await expect(page.getByRole('searchbox')).toBeVisible();
    await press(page, 'Back');
    await expect(page.getByText('Ayu Lestari')).toBeVisible();
    expect(await page.evaluate('fades')).toEqual(['visible']);
  });
});
