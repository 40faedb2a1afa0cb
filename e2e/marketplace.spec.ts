import { expect, press, test } from './fixtures';

test('filters, searches, likes a product, and looks at what else its seller has', async ({
  page,
  open,
}) => {
  await open('MarketHomeContainer');
  await press(page, 'Filter');
  await page.getByText('Sports & Hobbies').click();
  await page.getByText('Lowest - Highest').click();
  await press(page, 'Apply');
  await expect(page.getByRole('button', { name: 'Ukulele' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Teapot' })).toBeHidden();

  await page.getByRole('button', { name: 'Search Product' }).click();
  await page.getByRole('searchbox').fill('dimas');
  await page.getByRole('button', { name: 'Folding Bicycle' }).click();
  await press(page, 'Wishlist');
  await expect(page.getByText('Product is successfully added to Wishlist')).toBeVisible();
  await press(page, 'Dimas Nugroho');
  await page.getByRole('button', { name: 'Game Console' }).click();
  await expect(page.getByRole('heading', { name: 'Product Details' })).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Product Details' })).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Close');
  await press(page, 'Wishlist');
  await expect(page.getByRole('button', { name: 'Folding Bicycle' })).toBeVisible();
});
