/*
 * Tests how a seller's products are put together and managed: the parts of an upload, the rows of
 * shops, the choice of photos, and the screens for hiding, deleting and editing. The first two
 * tests call plain functions. The others render through `startApp`, press what a user would press
 * and answer each request by hand, so the order of presses and replies matters.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { press, startApp } from '@/main/testing';
import { files } from '@/platform/files';
import { photo } from '@/platform/files/fake';

import { marketplace } from '.';
import { chooseChannel, removeRow, type ChannelRow } from './channel-rows';
import { ProductPhotos } from './components/ProductPhotos';
import { partsOf } from './product-parts';
import type { ProductDraft } from './types';

const own = { id: 'lamp', name: 'Lamp', price: 7, condition: 'NEW', active: true };
/**
 * A photo as the backend knows it, with an id. `photo` is a newly picked file, which has a name
 * instead.
 */
const stored = (id: string) => ({ id, path: `https://photos/${id}` });
/**
 * The price shows that leading zeros are dropped ('007' is sent as '7'), while the spaces around
 * the name are kept.
 */
const draft: ProductDraft = {
  photos: [],
  name: ' Lamp ',
  category: 'home',
  condition: 'NEW',
  description: 'Bright',
  price: '007',
  tags: ['old', 'small lamp'],
  channels: [{ id: 'shop', url: 'shop.test/lamp' }],
};

// The first photo is the cover: a stored one goes as `coverId`, a new one as the file `cover`. Of
// the rest, stored ones are joined in `imageIds`, which is sent even when empty, and each new one
// is an `images` part of its own. So b, new, c, new gives coverId b, imageIds c and two files.
test.each<[string, ProductDraft['photos'], string[][]]>([
  [
    'a new cover alone',
    [photo],
    [
      ['cover', 'photo.jpg'],
      ['imageIds', ''],
    ],
  ],
  [
    'what is kept and what is new',
    [stored('b'), photo, stored('c'), photo],
    [
      ['coverId', 'b'],
      ['imageIds', 'c'],
      ['images', 'photo.jpg'],
      ['images', 'photo.jpg'],
    ],
  ],
  [
    'only what is kept',
    [stored('a'), stored('b'), stored('c')],
    [
      ['coverId', 'a'],
      ['imageIds', 'b,c'],
    ],
  ],
])('the parts of a product are sent in order, with %s', (_, photos, expected) => {
  // A part is either text or a file, and files are compared by name. The comparison covers the
  // order of the parts too.
  const parts = partsOf({ ...draft, photos });
  expect(parts.map(([name, part]) => [name, typeof part === 'string' ? part : part.name])).toEqual([
    ['name', ' Lamp '],
    ['category', 'home'],
    ['channels', '[{"id":"shop","url":"shop.test/lamp"}]'],
    ...expected,
    ['condition', 'NEW'],
    ['price', '7'],
    ['tags', 'old,small lamp'],
    ['description', 'Bright'],
  ]);
});

test('the same shop cannot be in two rows', () => {
  const [shop, cart] = ['shop', 'cart'].map((id) => ({ id, name: id }));
  const rows: ChannelRow[] = [{ channel: shop, url: 'shop.test' }, { url: '' }];
  const repeats = (all: ChannelRow[]) => all.map(({ isRepeated }) => !!isRepeated);

  // Row 0 already has this shop. Choosing it again changes nothing, so a row is not a repeat of
  // itself.
  expect(chooseChannel(rows, 0, shop)).toEqual(rows);
  // Now both rows have the same shop. Only the row that was changed is marked, and the first keeps
  // its address.
  const twice = chooseChannel(rows, 1, shop);
  expect(repeats(twice)).toEqual([false, true]);
  expect(twice[0].url).toBe('shop.test');
  // The mark goes away whichever of the two rows is changed, and also when the first is removed.
  expect(repeats(chooseChannel(twice, 1, cart))).toEqual([false, false]);
  expect(repeats(chooseChannel(twice, 0, cart))).toEqual([false, false]);
  expect(repeats(removeRow(twice, 0))).toEqual([false]);
});

test('of several photos, only the small enough ones are added', async () => {
  const onChange = jest.fn();
  startApp([marketplace]).show(<ProductPhotos photos={[stored('a')]} onChange={onChange} />);
  // The limit itself is already too large: 2,999,999 bytes pass and 3,000,000 do not. The large
  // photo comes first in the answer, so the good one must survive a refusal before it.
  const [good, large] = [2_999_999, 3_000_000].map((size) => ({ ...photo, size }));
  jest.mocked(files.pictures).mockResolvedValueOnce({ value: [large, good] });
  await press(/^Photo 2/);
  expect(await screen.findByText('Maximum file size of 3MB exceeded')).toBeVisible();
  // `onChange` receives a function from the old photos to the new ones, so the test has to call it
  // to see the result.
  expect(onChange.mock.lastCall[0]([stored('a')])).toEqual([stored('a'), good]);
});

/**
 * Opens the seller's own products with the lamp as the only one. The list must be answered before
 * a test can press anything on it.
 */
async function openOwn() {
  const app = startApp([marketplace]);
  await app.open({ name: 'ManageSellerProductContainer' });
  await app.reply('GET /emarket/product/me?keyword=&pageNo=1', {
    status: 200,
    pageNo: 1,
    data: [own],
  });
  return app;
}

test('asks before a product is hidden or deleted, and keeps it when the backend refuses', async () => {
  const app = await openOwn();
  // Answering "No" must leave the switch on, which the next step relies on by looking for a
  // checked one.
  fireEvent.press(screen.getByRole('switch', { name: 'Lamp' }));
  await press('No');
  fireEvent.press(await screen.findByRole('switch', { name: 'Lamp', checked: true }));
  await press('Yes');
  // After the change the list is requested again, and the switch shows what that second answer
  // says.
  await app.reply('POST /emarket/product/lamp/deactivate', { status: 200 });
  await app.reply('GET /emarket/product/me?keyword=&pageNo=1', {
    status: 200,
    data: [{ ...own, active: false }],
  });
  expect(await screen.findByRole('switch', { name: 'Lamp', checked: false })).toBeVisible();

  await press('Delete Lamp');
  await press('Yes, delete it');
  // A refused deletion shows an alert that has to be closed with "OK". The lamp is still listed,
  // so the deletion can be tried again.
  await app.reply('DELETE /emarket/product/lamp', { status: 500 });
  await press('OK');
  expect(await screen.findByText('Lamp')).toBeVisible();
  await press('Delete Lamp');
  await press('Yes, delete it');
  await app.reply('DELETE /emarket/product/lamp', { status: 200 });
  await app.reply('GET /emarket/product/me?keyword=&pageNo=1', {
    status: 200,
    pageNo: 1,
    data: [],
  });
  expect(await screen.findByText(/don’t have products to sell/)).toBeVisible();
});

test('a changed product is sent with its photos, and stays in the form when it is refused', async () => {
  const app = await openOwn();
  await press('Edit Product Lamp');
  await app.reply('GET /emarket/category', [{ id: 'home', name: 'Home' }]);
  // An empty form would replace the product.
  expect(screen.queryByText('Product Name*')).toBeNull();
  // The channel's address 'shop' is not a valid URL, which is what stops the first attempt to
  // save.
  await app.reply('GET /emarket/product/lamp', {
    ...own,
    images: [stored('a')],
    category: { id: 'home', name: 'Home' },
    description: 'Bright',
    tags: ['old'],
    buyingChannels: [{ buyingChannel: { id: 'shop', name: 'Shop' }, url: 'shop' }],
  });
  // One entry with a comma becomes two tags, added after the existing one: 'old,small,lamp'.
  fireEvent.changeText(screen.getByLabelText('Product Tag'), 'small, lamp');
  await press('Add');
  // The typed price is reduced to whole rupiah: 'Rp 9.000,00' is sent as '9000'.
  fireEvent.changeText(screen.getByLabelText('Product Price'), 'Rp 9.000,00');
  await press('Update Product');
  expect(await screen.findAllByText('Invalid URL is entered')).toHaveLength(2);
  expect(files.formOfParts).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByLabelText('Channel URL'), 'shop.test/lamp');
  await press('Update Product');
  const save = 'PUT /emarket/product/lamp';
  // After the refusal the same form must still be there with its values, since "Update Product" is
  // pressed again without typing anything.
  await app.reply(save, { status: 500 });
  await press('OK');
  await press('Update Product');
  await app.reply(save, { status: 200 });
  // The parts are pairs of name and value. An object keeps only the last of equal names, which
  // does no harm here because the names checked occur once.
  const parts = Object.fromEntries(jest.mocked(files.formOfParts).mock.lastCall?.[0] ?? []);
  expect(parts).toMatchObject({ coverId: 'a', price: '9000', tags: 'old,small,lamp' });
  expect(await screen.findByText('Product updated successfully')).toBeVisible();
  expect(screen.queryByText('Edit Product')).toBeNull();
});
