/*
 * Plays the auction screens through the whole app against a scripted backend: the list with its
 * tabs and pages, one auction with its bid panel, the winner, and the claim with its receipt. A
 * test opens screens, answers the requests they send in order, presses buttons, and checks what is
 * shown or sent. Time comes from a clock that is set before each test, so countdowns and closings
 * can be reached with `wakeAt`. Replies are often held back on purpose, to check what a screen
 * shows while it waits.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { navigateToAuctionList } from '@/core/navigation/destinations';
import { pressBack } from '@/core/navigation/navigation';
import { openScreens, press, startApp } from '@/main/testing';
import { files } from '@/platform/files';
import { photo } from '@/platform/files/fake';
import { useRemoteFile } from '@/platform/remote-picture';
import { wakeAt } from '@/today/testing';

import { auctions } from '.';
import { requestAuction } from './actions';
import { ReceiptBox } from './components/ReceiptBox';

const ONE = 'GET /myauction/7?pageNo=1&pageSize=20';
/**
 * Ends at `status=`, so that a test can add the tab and the two orders. Where these don't matter,
 * tests give just the beginning of the request.
 */
const LIST = 'GET /myauction?pageNo=1&pageSize=10&status=';
const BY_DEFAULT = '&priceOrder=PRICEASC&publishOrder=PUBLISHEDDESC';
/**
 * With this reply the app is expected to say that the auction is no longer available, whether it
 * was loading it or bidding on it.
 */
const gone = { status: 400, errorCode: 50020 };

const laptop = {
  id: '7',
  name: 'Laptop',
  status: 'ONGOING',
  startingBid: 8000,
  highestBid: 10_000,
  startTime: '2026-03-04T09:00',
  endTime: '2026-03-05T09:10:30',
  additionalImages: null,
};
const bidder = { userId: 'bayu', name: 'Bayu', bidAmount: 10_000 };
/**
 * `more` is spread last, so it can replace any field, the bidders included. `totalRecord` counts
 * the bidders of all pages: when it is higher than the rows so far, the screen asks for the next
 * page.
 */
const open = (more: object = {}, totalRecord = 1) => ({
  status: 200,
  totalRecord,
  data: { ...laptop, bidders: [bidder], ...more },
});
const winner = { winnerUserId: 'ayu', name: 'Ayu', winnerBidAmount: 1500, isWinner: true };

// Ten and a half minutes before `laptop` ends.
beforeEach(() => setClock('2026-03-05T09:00'));
// Some tests switch to fake timers. Restoring the real ones here also works after a test that
// failed halfway.
afterEach(() => void jest.useRealTimers());

/**
 * The list lies beneath the auction, so there is a screen to go back to. It sends nothing while it
 * is covered, which the tests that count requests rely on.
 */
async function openAuction() {
  const app = startApp([auctions]);
  await app.open(
    { name: 'AuctionListContainer' },
    { name: 'AuctionContainer', params: { id: '7' } },
  );
  return app;
}

/**
 * Opening the panel loads the auction a second time, hence the second reply. "+" then raises
 * 10,000 to 11,000. The bid itself is left unanswered, so that each test can choose its outcome.
 */
async function bid() {
  const app = await openAuction();
  await app.reply(ONE, open());
  await press('Place your Bid');
  await app.reply(ONE, open());
  await press('+');
  await press('Bid Now');
  return app;
}

test('the first tab opens, and another one begins with the usual order', async () => {
  const app = startApp([auctions]);
  await app.open({ name: 'AuctionListContainer' });
  const tabs = ['ONGOING', 'UPCOMING'].map((status) => ({ status, value: 3 }));
  await app.reply('GET /myauction/count-status', { status: 200, data: tabs });
  const coming = (id: string, startTime: string) => ({
    ...laptop,
    id,
    name: id,
    status: 'UPCOMING',
    startTime,
  });
  // The rows have different states, although they come under one tab. That way a single page shows
  // each kind of label.
  await app.reply(`${LIST}ONGOING${BY_DEFAULT}`, {
    status: 200,
    data: [
      laptop,
      { ...laptop, id: 'over', name: 'Over', endTime: '2026-03-05T08:59' },
      coming('today', '2026-03-05T15:00'),
      coming('later', '2026-12-25T10:00'),
      { ...coming('unsaid', '2026-12-26T10:00'), status: null },
      { ...laptop, id: 'lost', name: 'Lost', status: 'COMPLETED' },
      { ...laptop, id: 'won', name: 'Won', status: 'COMPLETED', isWinner: true },
    ],
  });
  // From 09:00 to 09:10:30 there are 10 minutes and 30 seconds left.
  expect(screen.getByText(/^10m/)).toBeVisible();
  // A start on the same day is given as a time, a later one as a date.
  expect(screen.getByText('Start at 3:00 PM')).toBeVisible();
  expect(screen.getByText('Starts on 25/12/2026')).toBeVisible();
  // This row has no status: its start time must be enough to label it.
  expect(screen.getByText('Starts on 26/12/2026')).toBeVisible();
  // `getByText` fails on several matches, so no more than one row may say this.
  expect(screen.getByText('Finished at 05/03/2026')).toBeVisible();
  expect(screen.getByText('Winner')).toBeVisible();
  // Running and completed auctions can be opened. One whose time has run out but which is not yet
  // completed can't be, nor can one that is still to start.
  for (const name of [/Laptop/, /Lost/, /Won/])
    expect(screen.getByRole('button', { name })).toBeVisible();
  for (const name of [/Over/, /today/, /later/])
    expect(screen.queryByRole('button', { name })).toBeNull();

  await press('Filter');
  fireEvent.press(await screen.findByText('Highest to Lowest'));
  await press('Apply');
  await app.reply(`${LIST}ONGOING&priceOrder=PRICEDESC&publishOrder=PUBLISHEDDESC`, {
    status: 200,
    data: [],
  });
  expect(screen.getByText('No Auctions Found')).toBeVisible();
  // A press on the chosen tab loads it again.
  for (let presses = 0; presses < 2; presses += 1) {
    // The price order was changed above, yet the request for this tab has the usual one again.
    fireEvent.press(screen.getByRole('tab', { name: /Upcoming/ }));
    await app.reply(`${LIST}UPCOMING${BY_DEFAULT}`, { status: 200, data: [] });
  }
});

// The total comes from the count of the tab and may grow between pages. After the first page 1 of
// 2 rows is there, after the second 2 of 3, after the third 3 of 3, so the loading ends with six
// requests.
test('a next page asks for the counts, too, and none follows when all are there', async () => {
  const counts = (value: number) => ({ status: 200, data: [{ status: 'ONGOING', value }] });
  const page = (...ids: string[]) => ({ status: 200, data: ids.map((id) => ({ ...laptop, id })) });
  const app = startApp([auctions]);
  await app.open({ name: 'AuctionListContainer' });
  await app.reply('GET /myauction/count-status', counts(2));
  await app.reply('GET /myauction?pageNo=1', page('a'));
  await app.reply('GET /myauction/count-status', counts(3));
  await app.reply('GET /myauction?pageNo=2', page('b'));
  await app.reply('GET /myauction/count-status', counts(3));
  await app.reply('GET /myauction?pageNo=3', page('c'));
  expect(app.sent).toHaveLength(6);
});

test('a user who has bid several times is listed once for each bid', async () => {
  const app = await openAuction();
  await app.reply(ONE, open({}, 3));
  // The same user as on the first page, with other amounts. Rows told apart by `userId` alone
  // would collapse into one.
  const bidders = [9000, 8000].map((bidAmount) => ({ ...bidder, bidAmount }));
  await app.reply('GET /myauction/7?pageNo=2&pageSize=20', open({ bidders }, 3));
  for (const amount of ['10 K', '9 K', '8 K']) expect(screen.getByText(amount)).toBeVisible();
  expect(app.sent).toHaveLength(2);
});

test('without tabs there are no auctions', async () => {
  const app = startApp([auctions]);
  await app.open({ name: 'AuctionListContainer' });
  await app.reply('GET /myauction/count-status', { status: 200, data: [] });
  expect(screen.getByText('No Auctions Found')).toBeVisible();
  // Without a tab there is no status to ask for, so the request for the counts stays the only one.
  expect(app.sent).toHaveLength(1);
});

test('the bid panel opens at once, and then shows the newest bids', async () => {
  const app = await openAuction();
  await app.reply(ONE, open());
  await press('Place your Bid');
  // The second request is still open: this amount comes from the auction already on the screen.
  expect(screen.getByLabelText('Rp.')).toHaveProp('value', '10,000');
  await app.reply(ONE, open({ highestBid: 15_000 }));
  expect(screen.getByLabelText('Rp.')).toHaveProp('value', '15,000');
});

test('when the newest bids do not load, the panel starts from those on the screen', async () => {
  const app = await openAuction();
  await app.reply(ONE, open());
  await press('Place your Bid');
  await app.reply(ONE, { status: 500 });
  expect(screen.getByLabelText('Rp.')).toHaveProp('value', '10,000');
  // The user did not ask for this reload, and the panel still works with the older bids, so its
  // failure raises no alert.
  expect(screen.queryByText(/^Oops/)).toBeNull();
});

test('a bid shows in the auction before its panel closes', async () => {
  const app = await bid();
  fireEvent(screen.getByLabelText('Rp.'), 'focus');
  expect(screen.getByRole('button', { name: 'Please wait' })).toBeDisabled();
  // The body is checked before any reply, so a later change of the field can't be mistaken for
  // what was sent.
  expect(app.bodies).toEqual([{ amount: 11_000 }]);
  // The new highest bid is the user's own: it needs no warning.
  app.dispatch(requestAuction({ id: '7' }));
  // This reload overtakes the reply to the bid. The highest bid now equals the amount in the
  // field, which would otherwise look like a bid that is too low.
  await app.reply(ONE, open({ highestBid: 11_000 }));
  expect(screen.queryByText(/lower than/)).toBeNull();
  await app.reply('POST /myauction/7/bid', { status: 200 });
  // The bid is accepted, but the panel stays until the auction has been loaded again. Closing it
  // earlier would show the old highest bid for a moment.
  expect(screen.getByText('Multipliers')).toBeVisible();
  await app.reply(ONE, open({ highestBid: 11_000 }));
  expect(await screen.findByText('Your bid is placed successfully')).toBeVisible();
  expect(screen.getByText('Rp. 11,000')).toBeVisible();
});

test('a bid that is too low loads the newest bids', async () => {
  const app = await bid();
  await app.reply('POST /myauction/7/bid', { status: 400, errorCode: 50012 });
  await app.reply(ONE, open({ highestBid: 15_000 }));
  expect(screen.getByText(/lower than the current highest bid/)).toBeVisible();
  expect(screen.getByLabelText('Rp.')).toHaveProp('value', '15,000');
  // The message belongs to the refused amount, so changing the amount removes it. From 15,000, "+"
  // leads to 16,000.
  await press('+');
  expect(screen.queryByText(/lower than the current highest bid/)).toBeNull();
  await press('Bid Now');
  expect(app.bodies.at(-1)).toEqual({ amount: 16_000 });
});

test.each(['focus', 'blur'])(
  'a user who already has the highest bid is told so, although the amount has changed, after %s',
  async (event) => {
    const app = await bid();
    fireEvent(screen.getByLabelText('Rp.'), event);
    await app.reply('POST /myauction/7/bid', { status: 400, errorCode: 50010 });
    // The reload moves the field from the refused amount to the new highest bid. That change must
    // not clear the message, as a change by the user does.
    await app.reply(ONE, open({ highestBid: 11_000 }));
    expect(screen.getByLabelText('Rp.')).toHaveProp('value', '11,000');
    expect(screen.getByText(/already the highest bidder/)).toBeVisible();
  },
);

test('a user who closes the panel too early still learns that the bid was refused', async () => {
  const app = await bid();
  // Closes the panel while the bid is on its way, so the refusal has to be shown outside it.
  act(pressBack);
  await app.reply('POST /myauction/7/bid', { status: 400, errorCode: 50010 });
  expect(await screen.findByText(/already the highest bidder/)).toBeVisible();
});

test('the typed amount stays as long as it is a valid bid', async () => {
  const app = await openAuction();
  await app.reply(ONE, open());
  await press('Place your Bid');
  await app.reply(ONE, open());
  const amount = screen.getByLabelText('Rp.');
  fireEvent.changeText(amount, '14000');
  app.dispatch(requestAuction({ id: '7' }));
  // 14,000 is still two steps of 1,000 above 12,000, so the typed amount stays. Over 15,000 it
  // would be too low, and the field takes the new highest bid.
  await app.reply(ONE, open({ highestBid: 12_000 }));
  expect(amount).toHaveProp('value', '14,000');
  app.dispatch(requestAuction({ id: '7' }));
  await app.reply(ONE, open({ highestBid: 15_000 }));
  expect(amount).toHaveProp('value', '15,000');
});

test('a failed bid raises an alert', async () => {
  const app = await bid();
  await app.reply('POST /myauction/7/bid', { status: 500 });
  expect(await screen.findByText('Oops, there seems be some problem…')).toBeVisible();
});

test('a bid on an auction that no longer exists closes the panel, and leads to the list', async () => {
  const app = await bid();
  await app.reply('POST /myauction/7/bid', gone);
  expect(await screen.findByText('Sorry, Auction is no longer available')).toBeVisible();
  // "Multipliers" stands in the panel, so its absence shows that the panel is closed.
  expect(screen.queryByText('Multipliers')).toBeNull();
  await press('Go back to Auction List');
  await app.reply('GET /myauction/count-status', { status: 200, data: [] });
  expect(screen.getByText('No Auctions Found')).toBeVisible();
});

test('a user who has left the auction that is gone loses no other screen', async () => {
  const app = startApp([auctions]);
  const [other, gone7] = ['8', '7'].map(
    (id) => ({ name: 'AuctionContainer', params: { id } }) as const,
  );
  // Auction 8 lies beneath auction 7. It is the screen that must survive.
  await app.open(other, gone7);
  await app.reply(ONE, open());
  await press('Place your Bid');
  await press('+');
  await press('Bid Now');
  act(pressBack);
  // The first press closes the panel, the second leaves auction 7. The reply then finds auction 8
  // in front.
  act(pressBack);
  await app.reply('POST /myauction/7/bid', gone);
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'performance'] });
  await press('Go back to Auction List');
  await app.reply('GET /myauction/count-status', { status: 200, data: [] });
  // Gives a delayed removal of screens time to happen, so that the check below would notice it.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(openScreens()).toEqual(['AuctionContainer', 'AuctionListContainer']);
});

test('a link to another auction closes the panel, so that no bid goes there', async () => {
  const app = startApp([auctions]);
  await app.open({ name: 'AuctionContainer', params: { id: '7' } });
  await app.reply(ONE, open());
  await press('Place your Bid');
  // An amount far above the bids of the other auction. If the panel stayed open, it could be sent
  // there.
  fireEvent.changeText(screen.getByLabelText('Rp.'), '5,000,000');
  act(() => navigateToAuctionList({ auctionId: '8' }));
  const pencil = { id: '8', name: 'Pencil', highestBid: 1000 };
  await app.reply('GET /myauction/8?pageNo=1', open(pencil));
  expect(await screen.findByText('Pencil')).toBeVisible();
  expect(screen.queryByText('Bid Now')).toBeNull();
});

test('a link opens its auction, or says that it is gone', async () => {
  const app = startApp([auctions]);
  await app.open({ name: 'AuctionListContainer' });
  const follow = () => act(() => navigateToAuctionList({ auctionId: '7' }));
  await app.reply('GET /myauction/count-status', { status: 200, data: [] });
  follow();
  await app.reply(ONE, gone);
  await press('Go back to Auction List');
  // The open list may still show it.
  await app.reply('GET /myauction/count-status', { status: 200, data: [] });
  // The same link once more: the earlier answer must not be remembered, so the auction is
  // requested again and can open.
  follow();
  await app.reply(ONE, open());
  expect(await screen.findByText('Laptop')).toBeVisible();
  expect(app.sent.filter((line) => line.startsWith(ONE))).toHaveLength(2);
});

test('an auction that is gone leads to the list, not back to itself', async () => {
  const app = await openAuction();
  await app.reply(ONE, gone);
  await press('OK');
  await app.reply('GET /myauction/count-status', { status: 200, data: [] });
  expect(screen.getByText('No Auctions Found')).toBeVisible();
  // One request for the auction and one for the counts. A return to the auction would have sent a
  // third.
  expect(app.sent).toHaveLength(2);
});

test('when it ends, the auction shows the winner', async () => {
  const app = await openAuction();
  await app.reply(ONE, open());
  // Thirty seconds after the end. The screen says "Closed" by its own clock, before the backend
  // has confirmed it.
  wakeAt('2026-03-05T09:11');
  expect(screen.getByText('Closed')).toBeVisible();
  await app.reply(ONE, open({ status: 'COMPLETED' }));
  expect(screen.queryByRole('button', { name: 'Place your Bid' })).toBeNull();
  // The winner is requested after the auction has come back as completed, not as soon as the
  // countdown ends.
  await app.reply('GET /myauction/7/winner', { status: 200, data: winner });
  expect(screen.getByRole('button', { name: /Ayu/ })).toBeVisible();
});

test('a winner who is named late is asked for again', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'performance'] });
  const app = await openAuction();
  await app.reply(ONE, open());
  wakeAt('2026-03-05T09:11');
  await act(() => jest.advanceTimersByTimeAsync(0));
  await app.reply(ONE, open({ status: 'COMPLETED' }));
  // An empty object means that no winner has been named yet. The screen asks again by itself
  // within the five seconds that pass next.
  await app.reply('GET /myauction/7/winner', { status: 200, data: {} });
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await app.reply('GET /myauction/7/winner', { status: 200, data: winner });
  expect(screen.getByText('Claim')).toBeVisible();
});

test('an auction without a winner shows none', async () => {
  const app = await openAuction();
  await app.reply(ONE, open({ status: 'COMPLETED', bidders: [] }, 0));
  // The reply has no `data`, and the auction no bidders. This is a final answer and not a failed
  // load, so there is no "Retry".
  await app.reply('GET /myauction/7/winner', { status: 200 });
  expect(screen.getByText('This auction has no winner.')).toBeVisible();
  expect(screen.queryByText('Retry')).toBeNull();
});

test('an auction that is still to begin counts down to its start, and then takes bids', async () => {
  const app = await openAuction();
  const coming = { startTime: '2026-03-05T09:02', highestBid: 8000 };
  await app.reply(ONE, open({ ...coming, status: 'UPCOMING' }, 0));
  expect(screen.getByText('Starts in')).toBeVisible();
  // At the start time the auction is loaded again, and the new status turns the countdown to the
  // start into one to the end.
  wakeAt('2026-03-05T09:02');
  await app.reply(ONE, open(coming, 0));
  expect(screen.getByText('Time Remaining')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Place your Bid' })).toBeVisible();
});

// Somebody else has won, or the claim is already sent. The winner is still shown with the bid, but
// not as a button.
test.each([{ isWinner: false }, { isSubmitted: true }])(
  'a winner with %j has nothing to claim',
  async (more) => {
    const app = await openAuction();
    await app.reply(ONE, open({ status: 'COMPLETED' }));
    await app.reply('GET /myauction/7/winner', { status: 200, data: { ...winner, ...more } });
    expect(screen.getByText('1.50 K')).toBeVisible();
    expect(screen.queryByRole('button', { name: /Ayu/ })).toBeNull();
  },
);

test('a receipt stays until it has been deleted, and a claim can be sent again', async () => {
  const app = startApp([auctions]);
  await app.open({ name: 'AuctionClaimSubmissionContainer', params: { id: '7' } });
  // What the backend already holds fills the form, so the claim could be submitted without typing.
  const claim = { phoneNumber: '021 555', address: 'Jl. Kemang', paymentReceipt: 'r1' };
  await app.reply('GET /myauction/7/winner', { status: 200, data: { ...winner, ...claim } });
  expect(screen.getAllByText('N/A')).toHaveLength(3);

  const submit = screen.getByRole('button', { name: 'Submit' });
  const phone = screen.getByLabelText('Phone Number');
  fireEvent.changeText(phone, 'x');
  expect(submit).toBeDisabled();
  fireEvent.changeText(phone, '+62812');
  await press('Submit');
  await app.reply('POST /myauction/7/submit', { status: 500 });
  await press('OK');
  // The failed submission must leave the form as it was, or the user would have to type it again.
  expect(phone).toHaveProp('value', '+62812');

  await press(/^Remove/);
  await app.reply('DELETE /myauction/pay-receipt/7/image', { status: 500 });
  await press('OK');
  // The deletion failed, so the receipt is still there and the claim still complete. It may
  // disappear only after the backend has confirmed, as it does below.
  expect(submit).toBeEnabled();
  await press(/^Remove/);
  await app.reply('DELETE /myauction/pay-receipt/7/image', { status: 200 });
  expect(submit).toBeDisabled();

  // The next receipt may get the same id: the cache then still holds the old picture.
  jest.mocked(useRemoteFile).mockClear();
  await press(/^Upload/);
  await press('Select from Gallery');
  await app.reply('POST /myauction/pay-receipt/7/image', { status: 200, data: { id: 'r1' } });
  expect(submit).toBeEnabled();
  // The new receipt has the same id as the deleted one. The screen must show the picture just
  // chosen and not fetch one by that id.
  expect(useRemoteFile).not.toHaveBeenCalled();
});

// From the gallery or the files, 300,000 bytes is the first size refused, and 299,999 still
// passes. A new photo passes even with 5,000,000.
test.each([
  ['Take Photo', 5_000_000, undefined],
  ['Select from Gallery', 299_999, undefined],
  ['Select from Gallery', 300_000, 'Image size is too large'],
  ['Select from Files', 300_000, 'File size is too large'],
])('a receipt by "%s", of %i bytes, is refused by: %s', async (source, size, refusal) => {
  const app = startApp([auctions]);
  app.show(<ReceiptBox auctionId="7" onChange={jest.fn()} />);
  await app.workersReady();
  // The camera and the gallery both go through `files.picture`; only documents have a function of
  // their own.
  const pick = source === 'Select from Files' ? files.document : files.picture;
  jest.mocked(pick).mockResolvedValueOnce({ value: { ...photo, size } });
  await press(/^Upload/);
  await act(() => press(source));
  if (refusal) expect(screen.getByText(refusal)).toBeVisible();
  // A refused file sends nothing, an accepted one is uploaded at once.
  expect(app.sent).toHaveLength(refusal ? 0 : 1);
});

test('a PDF that the backend holds stands there as a document, and opens', async () => {
  const app = startApp([auctions]);
  await app.open({ name: 'AuctionClaimSubmissionContainer', params: { id: '7' } });
  const data = { ...winner, paymentReceipt: 'r1' };
  // The claim holds just an id, so it is the fetched file that tells whether the receipt is a PDF.
  // Its local address is then what `openPdf` gets.
  jest.mocked(useRemoteFile).mockReturnValue({ uri: 'blob:r1', isPdf: true });
  await app.reply('GET /myauction/7/winner', { status: 200, data });
  await press('Document.pdf');
  expect(files.openPdf).toHaveBeenCalledWith('blob:r1');
});
