/*
 * Feeds the reader one whole advertisement and three that it must refuse.
 */
import { readAdvertisement } from './advertisement';

const uuid = [
  0xf7, 0x82, 0x6d, 0xa6, 0x4f, 0xa2, 0x4e, 0x98, 0x80, 0x24, 0xbc, 0x5b, 0x71, 0xe0, 0x89, 0x3e,
];
/**
 * Mark, UUID, then two numbers, high byte first: 1 × 256 + 2 = 258 and 255 × 256 + 10 = 65,290.
 * The last byte is not read.
 */
const beacon = [0x02, 0x15, ...uuid, 0x01, 0x02, 0xff, 0x0a, 0xc5];

test('tells a beacon by what it sends', () => {
  expect(readAdvertisement(beacon)).toEqual({
    uuid: 'f7826da6-4fa2-4e98-8024-bc5b71e0893e',
    major: 258,
    minor: 65_290,
  });
});

// The first differs only in its mark; the second has 21 bytes, one too few.
test.each([
  ['a headphone', [0x07, 0x19, ...beacon.slice(2)]],
  ['a beacon cut short', beacon.slice(0, 21)],
  ['nothing', []],
])('takes %s for no beacon', (_, bytes) => {
  expect(readAdvertisement(bytes)).toBeUndefined();
});
