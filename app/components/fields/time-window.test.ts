/*
 * Checks how a start and an end are judged, and how they become moments for the backend.
 */
import { judgeTimes, momentsOf } from './time-window';

// The limit is 4 hours, or 240 minutes: 14:00 just fits, 14:15 makes 255. An invalid window has
// the length 0.
test.each([
  ['09:00', '11:15', 135, 'good'],
  ['23:30', '00:00', 30, 'good'],
  ['10:00', '14:00', 240, 'good'],
  ['10:00', '14:15', 255, 'isTooLong'],
  ['10:00', '10:00', 0, 'isInvalid'],
  ['11:00', '10:30', 0, 'isInvalid'],
  ['00:00', '00:00', 0, 'isInvalid'],
  [undefined, '10:00', 0, 'good'],
])('%s to %s lasts %i minutes, and is %s', (start, end, length, verdict) =>
  expect(judgeTimes({ start, end }, 4)).toEqual({
    length,
    isInvalid: verdict === 'isInvalid',
    isTooLong: verdict === 'isTooLong',
  }),
);

test('what lasts until midnight ends on the next day', () => {
  expect(momentsOf('2024-02-29', '23:00', '00:00')).toEqual([
    '2024-02-29 23:00:00',
    '2024-03-01 00:00:00',
  ]);
});
