import type { Page } from '@playwright/test';
import { buildSync } from 'esbuild';

import { expect, press, testInOnePage as test } from './fixtures';
import { screens } from './screens';

/** An iPhone, and a usual Android phone: 1080 pixels at 420 dpi. Rounded, this width would hide what breaks there. */
const widths = [375, 1080 / (420 / 160)];

const { text: drawing } = buildSync({
  entryPoints: ['e2e/phone-drawing.ts'],
  bundle: true,
  format: 'iife',
  globalName: 'phone',
  write: false,
}).outputFiles[0];

/** What leads to the second look of a screen: the menu beside home, and the camera behind its instructions. */
const seconds: { [screen: string]: string } = { HomeStack: 'Menu', ScanQRContainer: 'Close' };

/** The pages that show the whole kit, and what is pressed there to open sheets and alerts. */
const kit: { [page: string]: string[][] } = {
  Buttons: [],
  Inputs: [],
  Choices: [],
  Cards: [],
  Lists: [],
  Pictures: [],
  Charts: [],
  Overlays: [['Choice'], ['Remarks'], ['Maintenance']],
  Pickers: [['Birth date'], ['Date dialog', '2026'], ['Start'], ['File'], ['Order'], ['Filter']],
};

for (const width of widths) {
  const check = async (page: Page) => {
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    // Also waits for content that has no placeholder.
    await page.waitForTimeout(100);
    await page.addScriptTag({ content: drawing });
    expect((await page.evaluate<string[]>(`phone.compare(${width})`)).slice(0, 10)).toEqual([]);
  };

  test.describe(`${Math.floor(width)} points wide`, () => {
    test.beforeEach(({ page }) => page.setViewportSize({ width: Math.floor(width), height: 740 }));

    for (const [name, start] of Object.entries(screens))
      test(`phones draw ${name} as browsers do`, async ({ page, open }) => {
        // Indonesian has the longer words.
        await open(name as never, { ...start, language: 'ID' } as never);
        await expect(page).toHaveTitle(/. – New Vireon$/);
        await check(page);
        if (!(name in seconds)) return;
        await press(page, seconds[name]);
        await check(page);
      });

    for (const [name, layers] of Object.entries(kit))
      test(`phones draw the kit's ${name} as browsers do`, async ({ page }) => {
        const address = `/app?gallery=${name}&now=2026-03-05T09:00`;
        await page.goto(address);
        await check(page);
        for (const presses of layers) {
          await page.goto(address);
          for (const button of presses)
            await page.getByRole('button', { name: button }).first().click();
          await check(page);
        }
      });
  });
}
