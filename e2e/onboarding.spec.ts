/*
 * Checks that the introduction can be stepped and swiped through, and that slides held between two
 * places stay there. The tests look at the viewport or the scroll position, since the headings of
 * other slides can be on the page without being in sight.
 */
import { expect, press, test } from './fixtures';

test('the introduction is swiped or stepped through, and ends at the login', async ({
  page,
  open,
}) => {
  await open('Intro', { as: '', language: 'ID' });
  await press(page, 'Selanjutnya');
  await expect(page.getByRole('heading', { name: 'Beragam Layanan' })).toBeInViewport();
  // After a swipe back, the button leads on from there.
  await page
    .getByRole('region')
    .locator('> *')
    .first()
    .evaluate((slides) => slides.scrollTo(0, 0));
  await expect(page.getByRole('heading', { name: 'New Vireon' })).toBeInViewport();
  for (const title of ['Beragam Layanan', 'Tujuan Kami', 'Jelajahi']) {
    await press(page, 'Selanjutnya');
    await expect(page.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });
  }
  await press(page, 'Lanjutkan');
  await expect(page.getByRole('button', { name: 'Masuk dengan Akun Kivo' })).toBeVisible();
});

test('slides that are held half-way stay there, also after a step by the button', async ({
  page,
  open,
}) => {
  await open('Intro', { as: '', language: 'ID' });
  const slides = page.getByRole('region').locator('> *').first();
  // Counted in slides: 0 is the first, 1 the second.
  const position = () => slides.evaluate(({ scrollLeft, clientWidth }) => scrollLeft / clientWidth);
  await press(page, 'Selanjutnya');
  await expect.poll(position).toBe(1);
  const { width } = (await slides.boundingBox())!;
  await page.mouse.move(60, 300);
  await page.mouse.down();
  // Dragging to the right by 0.52 of a slide leads from 1 back to 0.48. The mouse button is not
  // released, so the slides are still held when the position is read.
  await page.mouse.move(60 + width * 0.52, 300, { steps: 10 });
  // Long enough for the slides to run away.
  await page.waitForTimeout(500);
  expect(await position()).toBeCloseTo(0.48, 1);
});
