/*
 * Covers the gestures of lists, photos and tabs: scrolling, pulling, dragging and turning the
 * wheel. Real mouse input is used where it will do; the pull whose row vanishes is built from
 * touch events inside the page. Several tests check what must not happen, such as losing rows
 * after a failed pull, opening a photo at the end of a drag, or turning a tab while text is
 * marked.
 */
import { expect, test } from './fixtures';

test('a long list draws only what is seen, and one in pages grows', async ({ page }) => {
  await page.goto('/app?gallery=Lists');
  const rows = page.getByRole('button');
  await expect(rows.first()).toHaveText(/Rinjani 1/);
  // Counts the buttons that exist in the page, seen or not, so a list that drew every row at once
  // would exceed the limit.
  expect(await rows.count()).toBeLessThan(60);

  await page.getByRole('tab', { name: 'Sections' }).click();
  await expect(page.getByRole('heading', { name: 'Floor 12' })).toBeVisible();
  // The wheel acts on what is under the pointer, so that is placed over the list first. More rows
  // may load on the way, hence the repeated turns until the named one shows.
  const scrollTo = async (name: string) => {
    await page.mouse.move(180, 400);
    await expect(async () => {
      await page.mouse.wheel(0, 800);
      await expect(page.getByRole('button', { name })).toBeInViewport({ timeout: 100 });
    }).toPass();
  };
  await scrollTo('Semeru 40');
  // The third page is refused once.
  await page.getByRole('button', { name: 'Retry' }).click();
  await scrollTo('Semeru 60');
});

test('a list that has failed asks again, and keeps its rows when a pull fails', async ({
  page,
}) => {
  await page.goto('/app?gallery=Lists');
  await page.getByRole('tab', { name: 'Failing' }).click();
  await expect(page.getByText('An error has occurred')).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  const first = page.getByRole('button', { name: /^Rinjani 1 / });
  await expect(first).toBeVisible();

  // Puts the pointer on the first row, from where the drag down to 500 pulls the list.
  await first.hover();
  await page.mouse.down();
  await page.mouse.move(180, 500, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByRole('progressbar')).toBeVisible();
  // The indicator must come and go before the row is checked; otherwise the check could pass
  // before the pull has failed.
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(first).toBeVisible();
});

test('photos turn by mouse and by their dots, and open over the whole screen', async ({ page }) => {
  await page.goto('/app?gallery=Pictures');
  const photos = page.getByRole('region', { name: 'Office chair' });
  const photo = (at: number) => photos.getByRole('button', { name: `Office chair ${at}/3` });
  await photo(1).hover();
  await page.mouse.down();
  // Dragging to the left edge brings the next photo, number 2.
  await page.mouse.move(20, 100, { steps: 10 });
  await page.mouse.up();
  await expect(photo(2)).toBeInViewport({ ratio: 1 });
  // Letting go after a drag must not count as a click, which would open the viewer.
  await expect(page.getByRole('dialog')).toBeHidden();

  await photos.getByRole('button', { name: '3 / 3' }).click();
  await expect(photo(3)).toBeInViewport({ ratio: 1 });
  await photo(3).click();
  const viewer = page.getByRole('dialog', { name: 'Office chair' });
  await expect(viewer.getByRole('img', { name: 'Office chair 1/3' })).toBeInViewport();
  await viewer.getByRole('button', { name: 'Close' }).click();
  await expect(viewer).toBeHidden();
});

test('a list that is pulled comes back when the row below the finger is gone', async ({ page }) => {
  await page.goto('/app?gallery=Lists');
  const row = page.getByRole('button', { name: /^Rinjani 1 / });
  // The place before the pull is kept, as the list must return to exactly this box.
  const start = await row.boundingBox();
  await row.evaluate((element) => {
    // This extra element plays the part under the finger. Touch events keep the target they began
    // on, even when it is removed from the page.
    const part = element.appendChild(document.createElement('i'));
    const touch = (type: string, clientY: number) => {
      const touches = [new Touch({ identifier: 1, target: part, clientX: 50, clientY })];
      const found = { touches, changedTouches: touches };
      part.dispatchEvent(new TouchEvent(type, { bubbles: true, cancelable: true, ...found }));
    };
    const at = { bubbles: true, isPrimary: true, clientX: 50, clientY: 200 };
    part.dispatchEvent(new PointerEvent('pointerdown', at));
    touch('touchmove', 250);
    // From 200 down to 290 the finger has pulled by 90 pixels when its target goes.
    touch('touchmove', 290);
    part.remove();
    // The element is detached by now, so this event no longer bubbles up to the list; a listener
    // there would miss the end of the pull.
    touch('touchend', 290);
  });
  // The return may take a moment, so the box is measured until it equals the first one.
  await expect(async () => expect(await row.boundingBox()).toEqual(start)).toPass();
});

test('marking words in a search box turns no tab', async ({ page, open }) => {
  const params = {
    navigationTitle: 'Unwell Member',
    paramsData: { division: 'People and Culture', submit: true, condition: 'UNWELL' },
  } as const;
  await open('SearchMembersTabs', { as: 'siti', params });
  const search = page.getByRole('searchbox');
  await search.fill('somebody with a long name');
  const { x, y } = (await search.boundingBox())!;
  // Marks text from right to left over 130 pixels, the same movement that would turn to the next
  // tab as a swipe.
  await page.mouse.move(x + 150, y + 15);
  await page.mouse.down();
  await page.mouse.move(x + 20, y + 15, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByRole('tab').first()).toHaveAttribute('aria-selected', 'true');
});

test('a wheel reaches the last of many tabs', async ({ page, open }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await open('AuctionListContainer');
  const tabs = page.getByRole('tab');
  // The last tab must be at least partly out of view at first, or the check after the wheel would
  // prove nothing.
  await expect(tabs.last()).not.toBeInViewport({ ratio: 1 });
  await tabs.first().hover();
  // The wheel turns vertically, but the row of tabs has to move sideways.
  await page.mouse.wheel(0, 600);
  await expect(tabs.last()).toBeInViewport({ ratio: 1 });
});
