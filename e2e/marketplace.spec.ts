/*
 * Walks through the marketplace as a buyer and as a seller. The first test narrows the list by
 * filter and search, then moves between product, seller and wishlist, checking that Back retraces
 * the way. The second takes one product, "Moving Sale", through its whole life: each stage needs
 * the one before, from adding it to editing, hiding and deleting it.
 */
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
  // The word is part of a seller's name, not of a product's: the bicycle found here leads to Dimas
  // Nugroho further down.
  await page.getByRole('searchbox').fill('dimas');
  await page.getByRole('button', { name: 'Folding Bicycle' }).click();
  await press(page, 'Wishlist');
  await expect(page.getByText('Product is successfully added to Wishlist')).toBeVisible();
  await press(page, 'Dimas Nugroho');
  await page.getByRole('button', { name: 'Game Console' }).click();
  await expect(page.getByRole('heading', { name: 'Product Details' })).toBeVisible();
  // The first Back leaves the console for the seller, the second returns to the bicycle. Both
  // products have the same heading, so the wait for it after opening the console has to come
  // before these steps.
  await press(page, 'Back');
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Product Details' })).toBeVisible();
  await press(page, 'Back');
  // Without a word to look for, everything is there again.
  await page.getByRole('searchbox').fill('');
  await expect(page.getByRole('button', { name: 'Handmade Teapot' })).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Wishlist');
  await expect(page.getByRole('button', { name: 'Folding Bicycle' })).toBeVisible();
});

test('sells something with three photos, changes it, hides it and deletes it', async ({
  page,
  open,
}) => {
  const photos = ['teapot', 'lamp', 'sofa'].map(
    (name) => `sandbox/pictures/sample/products/${name}.png`,
  );
  const choose = async (box: RegExp, chosen: string[]) => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: box }).click();
    await (await chooser).setFiles(chosen);
  };
  const pick = async (placeholder: string, option: string) => {
    await page.getByRole('button', { name: placeholder }).click();
    await page.getByText(option, { exact: true }).click();
    await press(page, 'Continue');
  };
  await open('MarketHomeContainer');
  await press(page, 'My Profile');
  await press(page, 'Manage Product');
  await press(page, 'Add New Product');
  // A locator is looked up anew at each use. This one shares its name with the button just
  // pressed, but from here on it means the form's own button.
  const send = page.getByRole('button', { name: 'Add New Product' });
  await choose(/Cover Photo/, photos.slice(0, 1));
  // Two files go into one box, and the second spills over: the lamp and the sofa take places 2 and
  // 3, which is why the next step waits for Photo 3.
  await choose(/Photo 2/, photos.slice(1));
  // Photos take a moment, and move what lies below them.
  await expect(page.getByRole('button', { name: 'Remove Photo 3' })).toBeVisible();
  await page.getByLabel('Product Name').fill('Moving Sale');
  await pick('Pick Category', 'Home & Living');
  await pick('Pick Condition', 'Pre Owned');
  await page.getByLabel('Product Description').fill('All that does not fit into the new flat');
  await page.getByLabel('Product Price').fill('250000');
  // Everything but the tag is filled in, so the button being disabled shows that a tag is
  // required.
  await expect(send).toBeDisabled();
  await page.getByLabel('Product Tag').fill('home, moving');
  await press(page, 'Add');
  await send.click();
  await expect(page.getByText('Product added successfully')).toBeVisible();

  await press(page, 'Edit Product Moving Sale');
  // With three photos saved, the next free box is the fourth.
  await expect(page.getByRole('button', { name: /Photo 4/ })).toBeVisible();
  // The product must still be accepted when its cover is removed and the other photos remain.
  await page.getByRole('button', { name: 'Remove Cover Photo' }).click();
  await page.getByLabel('Product Price').fill('200000');
  await press(page, 'Update Product');
  await expect(page.getByText('Rp. 200,000')).toBeVisible();

  await page.getByRole('switch', { name: 'Moving Sale' }).click();
  await press(page, 'Yes');
  await expect(page.getByRole('switch', { name: 'Moving Sale' })).not.toBeChecked();
  await press(page, 'Back');
  await press(page, 'Back');
  // The teapot is awaited first because it proves that the list has loaded. On a list that is
  // still empty, the check that "Moving Sale" is hidden would pass too early.
  await expect(page.getByText('Handmade Teapot')).toBeVisible();
  await expect(page.getByText('Moving Sale')).toBeHidden();

  await press(page, 'My Profile');
  await press(page, 'Manage Product');
  await press(page, 'Delete Moving Sale');
  await press(page, 'Yes, delete it');
  await expect(page.getByText('Product deleted successfully')).toBeVisible();
  await expect(page.getByText('Moving Sale')).toBeHidden();
});
