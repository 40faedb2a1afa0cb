/*
 * Pins down how claim amounts are formatted, read and judged, and when a form line counts as
 * complete or unchanged. The `judge` table shares one `entitlement`, and the line tests start from
 * `good` and override its fields.
 */
import {
  judge,
  numberOf,
  textThousandSeparator,
  thousandSeparator,
  totalOf,
} from './claim-amounts';
import { areSame, isComplete, typedAmount } from './claim-rows';
import type { ClaimItem } from './claim-types';

// Grouping only inserts commas, so digits after a point are grouped as well.
test.each([
  [1234, '1,234'],
  [-1234, '-1,234'],
  [999, '999'],
  ['1234.5678', '1,234.5,678'],
  [undefined, '0'],
])('%s is shown as %s', (value, text) => expect(textThousandSeparator(value)).toBe(text));

// Non-digits go before the grouping: "1234.56" becomes 123456 and then "123,456".
test.each([
  ['Rp 1.250.000', '1,250,000'],
  ['1234.56', '123,456'],
  ['12a3456', '123,456'],
  ['', ''],
])('typed "%s" reads "%s"', (value, text) => expect(thousandSeparator(value)).toBe(text));

test.each([
  ['0', ''],
  ['Rp 0500', '500'],
  ['Rp 1,20', '120'],
  ['Rp ', ''],
])('"%s" in the field is the amount "%s"', (text, amount) =>
  expect(typedAmount(text)).toBe(amount),
);

// Empty and missing amounts count as 0, so the sum is 1000 + 500.
test('amounts add up, whether they are texts or numbers', () =>
  expect(totalOf([{ amount: '1,000' }, { amount: 500 }, { amount: '' }, {}])).toBe(1500));

const entitlement = { totalFund: 30, llpFund: 12 };

// Code 17005 is not among the refusals and falls back to `confirm`. For education, 31 exceeds the
// total of 30, 30 exceeds only the LLP fund of 12, and exactly 12 still fits.
test.each([
  ['TRAVEL', undefined, 99, 'confirm'],
  ['TRAVEL', 17005, 99, 'confirm'],
  ['TRAVEL', 17006, 1, 'totalExceeded'],
  ['TRAVEL', 17007, 1, 'llpInsufficient'],
  ['PENSION', 17008, 1, 'flexExceeded'],
  ['TRAVEL', 17009, 1, 'halfExceeded'],
  ['WELLNESS', 17010, 1, 'usedUp'],
  ['WELLNESS', 17011, 1, 'flexAndHalfExceeded'],
  // For education the app decides by itself, whatever the server says.
  ['EDUCATION', undefined, 31, 'totalExceeded'],
  ['EDUCATION', 17006, 30, 'confirmFlex'],
  ['EDUCATION', 17006, 12, 'confirm'],
  ['EDUCATION', undefined, -5, 'confirm'],
] as const)('%s with code %s and a change of %d: %s', (type, errorCode, change, verdict) =>
  expect(judge({ type, errorCode, change, entitlement })).toBe(verdict),
);

// Without the clamp to 0, the comparison 0 > -5 would give `confirmFlex`.
test('a negative LLP fund pays for nothing', () =>
  expect(judge({ type: 'EDUCATION', change: 0, entitlement: { totalFund: 30, llpFund: -5 } })).toBe(
    'confirm',
  ));

const good: ClaimItem = { id: 7, amount: 500, attachmentId: 'a', remarks: 'Books', name: '' };

// "0500" fails because the first digit must be 1 to 9; 301 characters are one too many.
test.each<[Partial<ClaimItem>, boolean]>([
  [{}, true],
  [{ amount: '' }, false],
  [{ amount: '0500' }, false],
  [{ attachmentId: '' }, false],
  [{ remarks: '   ' }, false],
  [{ remarks: 'x'.repeat(301) }, false],
])('a line with %j can be sent: %s', (change, expected) =>
  expect(isComplete({ ...good, ...change })).toBe(expected),
);

// Both lists pass through `saveable` first, which turns "500" into 500 and trims the remarks.
test('typing the same value again is no change', () => {
  expect(areSame([good], [{ ...good, amount: '500', remarks: 'Books ' }])).toBe(true);
  expect(areSame([good], [{ ...good, name: 'Raka' }])).toBe(false);
  expect(numberOf('1,250,000')).toBe(1_250_000);
});
