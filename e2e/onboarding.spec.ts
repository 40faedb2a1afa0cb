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
