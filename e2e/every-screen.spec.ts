import { setTimeout as delay } from 'node:timers/promises';

import type { Page } from '@playwright/test';
import axe, { type AxeResults } from 'axe-core';

import { expect, testInOnePage } from './fixtures';
import { screens } from './screens';

/** What may move while a screen loads, as browsers count it. */
const MOST_SHIFT = 0.05;

/** The height of an Android phone's own bar, which lies over the lower edge. */
const BAR = 48;

/** Scrolls everything to its end, and finds what can be read or tapped beneath that bar. */
async function findBeneath(bar: number) {
  const scrolling = [...document.querySelectorAll('*')].filter((part) =>
    /auto|scroll/.test(getComputedStyle(part).overflowY),
  );
  const heights = () => scrolling.reduce((sum, { scrollHeight }) => sum + scrollHeight, 0);
  for (let before = 0; before !== heights();) {
    before = heights();
    scrolling.forEach((part) => (part.scrollTop = part.scrollHeight));
    await new Promise((resolve) => setTimeout(resolve, 150));
  }
  const found = new Set<string | null>();
  for (let y = innerHeight - bar + 4; y < innerHeight; y += 8)
    for (let x = 20; x < innerWidth; x += 10) {
      const part = document.elementFromPoint(x, y);
      const isText = part?.childNodes[0]?.nodeType === Node.TEXT_NODE;
      if (isText || part?.closest('iframe, input, [role=button], [role=link]'))
        found.add(part!.textContent || part!.outerHTML);
    }
  return [...found];
}

interface Shift extends PerformanceEntry {
  value: number;
  sources: { node?: Node }[];
}

const everyScreen = testInOnePage.extend<object, { lasting: Page }>({
  lasting: [
    async ({ lasting: page }, use) => {
      const browserItself = await page.context().newCDPSession(page);
      await browserItself.send('Emulation.setSafeAreaInsetsOverride', {
        insets: { bottom: BAR, bottomMax: BAR },
      });
      await page.addInitScript(() => {
        const moved: [number, ...unknown[]][] = [];
        Object.assign(window, { moved });
        new PerformanceObserver((list) => {
          for (const { value, sources } of list.getEntries() as Shift[])
            moved.push([value, ...sources.map(({ node }) => node?.textContent?.slice(0, 40))]);
        }).observe({ type: 'layout-shift', buffered: true });
      });
      // Slow enough to show the screen as it is before the replies.
      await page.route('**/prod/**', async (route) => {
        await delay(300);
        await route.fallback();
      });
      await use(page);
    },
    { scope: 'worker' },
  ],
});

for (const [name, start] of Object.entries(screens))
  everyScreen(`${name} is steady, named, and fit for everybody`, async ({ page, open }) => {
    // Indonesian has the longer words.
    await open(name as never, { ...start, language: 'ID' } as never);
    await expect(page).toHaveTitle(/. – New Vireon$/);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    // Also waits for content that has no placeholder.
    await delay(400);

    const moved = await page.evaluate<[number, ...string[]][]>('moved');
    const shift = moved.reduce((sum, [value]) => sum + value, 0);
    expect(shift, JSON.stringify(moved)).toBeLessThan(MOST_SHIFT);
    await page.evaluate(axe.source);
    const { violations } = await page.evaluate<AxeResults>('axe.run()');
    const grave = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
    expect(grave.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html)])).toEqual([]);
    expect(await page.evaluate(findBeneath, BAR)).toEqual([]);
  });
