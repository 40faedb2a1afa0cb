/*
 * Runs the feature inside a started app: the tests press and read what is on the screen, and
 * `app.reply` answers the requests that this causes. Replies name a request by method and path,
 * query included, so the expected parameters stand in the test. `openHome` and `openProduct` bring
 * the app to a screen with its data before a test begins to act.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { saveProfile } from '@/core/session/session-actions';
import { home } from '@/features/home';
import { getUserMenu } from '@/features/home/public';
import { press, startApp } from '@/main/testing';
import { links } from '@/platform/links';

import { marketplace } from '.';

/**
 * What the home screen asks for without a filter. The filter test expects the same request again
 * after a reset.
 */
const FIRST = 'GET /emarket/product?pageSize=5&order=LATEST&pageNo=1';
const TERMS = 'GET /term-condition/e-market';

const lamp = { id: 'lamp', name: 'Lamp', price: 95_000, active: true, condition: 'NEW', likes: 0 };
const seller = { id: 'bayu', name: 'Bayu & Co', email: 'bayu@example.com', mobilePhone: '0812' };

/**
 * The name holds an encoded `&amp;`, and the notice is still expected for it.
 */
const terms = { nameEN: 'Terms &amp; Conditions', target: 'https://portal/terms' };
/**
 * Without a second argument the entry has no `subMenu`, which stands for a menu that lacks the
 * terms.
 */
const menuWith = (nameEN: string, subMenu?: object[]) => [{ nameEN, subMenu }];

async function openHome(menu?: object[]) {
  const app = startApp([home, marketplace]);
  // The menu is answered before the home screen opens, because the notice about the terms depends
  // on it.
  if (menu) {
    app.dispatch(getUserMenu());
    await app.reply('GET /user/myMenu', { status: 200, data: menu });
  }
  await app.open({ name: 'MarketHomeContainer' });
  // Differs from the lamp in being switched off and having no cover.
  const gone = { ...lamp, id: 'gone', active: false, cover: null };
  await app.reply(FIRST, { status: 200, data: [lamp, gone] });
  return app;
}

test('a product that is switched off cannot be opened', async () => {
  await openHome();
  expect(screen.getAllByText('Rp. 95,000')).toHaveLength(2);
  expect(screen.getAllByText('0 Likes')).toHaveLength(2);
  // Both cards show a price and likes, but only the active one is a button.
  expect(screen.getAllByRole('button', { name: /^Lamp/ })).toHaveLength(1);
});

test('the filter sends an order and a category, and neither after a reset', async () => {
  const app = await openHome();
  await app.reply('GET /emarket/category', [{ id: 'home', name: 'Home' }]);
  await press('Filter');
  fireEvent.press(await screen.findByText('Home'));
  fireEvent.press(screen.getByText('Highest - Lowest'));
  await press('Apply');
  // The order and the category travel together, and the list starts again at page 1.
  await app.reply('GET /emarket/product?pageSize=5&order=H2L&category=home&pageNo=1', {
    status: 200,
    data: [],
  });
  expect(screen.getByText(/couldn't find any results/)).toBeVisible();
  await press('Filter, active');
  await press('Reset');
  await app.reply(FIRST, { status: 200, data: [lamp] });
});

test('the terms for sellers wait until the user is back from another screen', async () => {
  const app = await openHome(menuWith('About', [terms]));
  // `queryAllByText` gives an empty list when nothing is found, where `getAllByText` would throw.
  // The test needs that to check that the notice is absent.
  const told = () => screen.queryAllByText('E-market terms & conditions');
  await press(/^Lamp/);
  // The answer arrives while the product screen is in front, so the notice must not show until the
  // user has gone back.
  await app.reply(TERMS, { status: 200, data: { isNotify: false } });
  expect(told()).toHaveLength(0);
  await press('Back');
  await waitFor(() => expect(told()).toHaveLength(1));
});

// The notice needs both: `isNotify` is false, and the terms stand under "About". Each of the last
// three cases breaks one of these.
test.each([
  ['the menu has them', { isNotify: false }, menuWith('About', [terms]), true],
  ['they have been opened before', { isNotify: true }, menuWith('About', [terms]), false],
  ['the menu lacks them', { isNotify: false }, menuWith('About'), false],
  ['they stand elsewhere', { isNotify: false }, menuWith('Help', [terms]), false],
])('the terms for sellers, when %s', async (_, data, menu, isTold) => {
  const app = await openHome(menu);
  await app.reply(TERMS, { status: 200, data });
  expect(screen.queryAllByText('E-market terms & conditions')).toHaveLength(isTold ? 1 : 0);
  if (!isTold) return;
  await press('See Details');
  // Opening the details from the notice reports it to the backend.
  expect(app.sent.join()).toMatch('POST /term-condition/e-market');
});

async function openProduct() {
  const app = startApp([marketplace]);
  // The name in this profile signs the WhatsApp message.
  app.dispatch(saveProfile({ id: 'ayu', name: 'Ayu' }));
  await app.open({ name: 'MarketProductContainer', params: { productId: 'lamp' } });
  // The addresses cover one without a scheme, one with `http`, one with a leading space and a
  // second address in its query, and a missing one.
  const channel = (name: string, url?: string) => ({ buyingChannel: { id: name, name }, url });
  await app.reply('GET /emarket/product/lamp', {
    ...lamp,
    seller,
    buyingChannels: [
      channel('Shop', 'shop.test/x'),
      channel('Cart', 'http://cart.test'),
      channel('Friend', ' shop.test/?from=https://friend.test'),
      channel('Bag'),
    ],
  });
  return app;
}

test('a product leads to its seller and its shops', async () => {
  await openProduct();
  const opened = jest.mocked(links.open);
  fireEvent.press(screen.getByText('0812'));
  const [address, text] = String(opened.mock.lastCall?.[0]).split('?text=');
  // The leading 0 of "0812" gives way to 62.
  expect(address).toBe('https://wa.me/62812');
  expect(decodeURIComponent(text)).toBe(
    "Hi Bayu & Co,\n\nI'm interested in your product: Lamp. Please provide more details to this number.\n\nThank you,\nAyu",
  );
  for (const name of ['Shop', 'Cart', 'Friend'])
    fireEvent.press(screen.getByRole('link', { name }));
  expect(opened.mock.calls.slice(-3)).toEqual([
    ['https://shop.test/x'],
    ['http://cart.test'],
    ['https://shop.test/?from=https://friend.test'],
  ]);
  expect(screen.getByRole('link', { name: 'Bag' })).toBeDisabled();
});

test('the heart changes only after the backend has answered', async () => {
  const app = await openProduct();
  await press('Wishlist');
  // After the failure the heart is unchanged, so the next press sends `add` again. Only after the
  // success does a press send `remove`.
  await app.reply('POST /emarket/wishlist/add/lamp', { status: 500 });
  expect(await screen.findByText('Failed to add the product to Wishlist')).toBeVisible();
  await press('Wishlist');
  await app.reply('POST /emarket/wishlist/add/lamp', { status: 200 });
  await press('Wishlist');
  await app.reply('POST /emarket/wishlist/remove/lamp', { status: 200 });
  expect(await screen.findByText('Product is successfully removed from Wishlist')).toBeVisible();
});
