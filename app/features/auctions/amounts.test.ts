/*
 * Checks the arithmetic of the bid field in tables: what "+", "-" and typing make of a text, which
 * buttons can be pressed, and which amount is sent. Many rows are edge cases, such as a highest
 * bid that is no multiple of the step, an odd step, or a text that is no amount.
 */
import {
  bidOf,
  canBid,
  canLower,
  lowerBid,
  multiplierText,
  raiseBid,
  shortAmount,
  typeBid,
} from './amounts';

const bidding = (highestBid: number, multiplier = 1000, bidders = 2) => ({
  highestBid,
  multiplier,
  bidders,
});

// An even step keeps the rest: 2,500 becomes 3,500. An odd one goes to the next multiple: 5,000 %
// 999 is 5, so 5,000 - 5 + 999 gives 5,994. Texts below the highest bid count from that bid.
test.each([
  ['10,000', bidding(10_000), '11,000'],
  ['12,000', bidding(10_000), '13,000'],
  ['', bidding(10_000), '11,000'],
  ['12x', bidding(10_000), '11,000'],
  ['500', bidding(10_000), '11,000'],
  ['2,500', bidding(2500), '3,500'],
  ['3,100', bidding(2500), '4,100'],
  ['2,997', bidding(2997, 999), '3,996'],
  ['5,000', bidding(2997, 999), '5,994'],
  ['1,000', bidding(3000, 999), '3,996'],
])('"+" at %p with %p gives %p', (text, auction, next) => {
  expect(raiseBid(text, auction)).toBe(next);
});

// One step or less above the highest bid, "-" stops at the first multiple above that bid: 3,500
// over 2,500 gives 2,500 - 500 + 1,000 = 3,000. Without bidders it may go down to the starting
// amount itself.
test.each([
  ['12,000', bidding(10_000), '11,000'],
  ['10,500', bidding(10_000), '11,000'],
  ['9,000', bidding(10_000), '11,000'],
  ['12x', bidding(10_000), '11,000'],
  ['11,000', bidding(10_000, 1000, 0), '10,000'],
  ['3,500', bidding(2500), '3,000'],
  ['3,000', bidding(2500), '3,000'],
  ['4,700', bidding(2500), '3,700'],
  ['5,000', bidding(2997, 999), '4,995'],
])('"-" at %p with %p gives %p', (text, auction, next) => {
  expect(lowerBid(text, auction)).toBe(next);
});

test.each([
  // The text, the bidders, and whether "-" and "Bid Now" can be pressed.
  ['10,000', 2, false, false],
  ['11,000', 2, false, true],
  ['12,000', 2, true, true],
  ['10,000', 0, false, true],
  ['11,000', 0, true, true],
  ['', 0, false, true],
  ['0', 2, false, true],
])('at %p with %p bidders "-" is %p and "Bid Now" %p', (text, bidders, lower, send) => {
  const auction = bidding(10_000, 1000, bidders);
  expect([canLower(text, auction), canBid(text, auction)]).toEqual([lower, send]);
});

// Separators are not trusted but set anew, so "11,0005" reads as 110,005. A text that is no amount
// stays in the field without its commas.
test.each([
  ['11000', '11,000', undefined],
  ['11,0005', '110,005', undefined],
  ['11.000.', '11,000', undefined],
  ['Rp 11.000,00', '11,000', undefined],
  ['10,000', '10,000', 'auction.should_be_higher'],
  ['9000', '9,000', 'auction.should_be_higher'],
  ['', '', 'auction.invalid_format'],
  ['11,00x', '1100x', 'auction.invalid_format'],
  ['-5', '-5', 'auction.invalid_format'],
])('typing %p shows %p with the error %p', (typed, text, error) => {
  expect(typeBid(typed, bidding(10_000))).toEqual({ text, error });
});

// Steps count from the highest bid, not from zero: over 2,500, 3,500 is a full step higher, but
// 3,000 only half of one. The highest bid itself passes, as zero steps.
test.each([
  ['12,000', bidding(10_000), 12_000],
  ['10,000', bidding(10_000), 10_000],
  ['10,500', bidding(10_000), undefined],
  ['3,500', bidding(2500), 3500],
  ['3,000', bidding(2500), undefined],
])('%p with %p sends %p', (text, auction, bid) => {
  expect(bidOf(text, auction)).toBe(bid);
});

test('short amounts', () => {
  expect([999, 1000, 1500, 25_000].map(shortAmount)).toEqual(['999', '1 K', '1.50 K', '25 K']);
  expect([1000, 2000, 2500].map(multiplierText)).toEqual(['1000', '2 K', '2.5 K']);
});
