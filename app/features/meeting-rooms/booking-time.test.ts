import { setClock } from '@/core/clock';
import { translate } from '@/i18n';

import { hoursOf, judgeTimes, lengthText, periodOf, phaseOf } from './booking-time';
import { withoutMarkup } from './without-markup';

test.each([
  ['09:00', '10:00', '1 Hour', 'good'],
  ['09:00', '11:15', '2 Hours and 15 Minutes', 'good'],
  ['23:30', '00:00', '30 Minutes', 'good'],
  ['10:00', '14:00', '4 Hours', 'good'],
  ['10:00', '14:15', '4 Hours and 15 Minutes', 'isTooLong'],
  ['10:00', '10:00', '0 Minutes', 'isInvalid'],
  ['11:00', '10:30', '0 Minutes', 'isInvalid'],
  ['00:00', '00:00', '0 Minutes', 'isInvalid'],
  [undefined, '10:00', '0 Minutes', 'good'],
])('from %s to %s are %s: %s', (start, end, text, verdict) => {
  const { length, ...flags } = judgeTimes(start, end, 4);
  expect(lengthText(length, translate)).toBe(text);
  expect(flags).toEqual({
    isInvalid: verdict === 'isInvalid',
    isTooLong: verdict === 'isTooLong',
  });
});

test('a booking until midnight ends on the next day', () => {
  expect(periodOf('2024-02-29', '23:00', '00:00')).toEqual({
    fromTimePeriod: '2024-02-29 23:00:00',
    toTimePeriod: '2024-03-01 00:00:00',
  });
});

const period = (from: string, to: string) => ({ fromTimePeriod: from, toTimePeriod: to });

test.each([
  ['2026-03-05T02:59:59Z', 'coming'],
  ['2026-03-05T03:00:00Z', 'running'],
  ['2026-03-05T03:59:59Z', 'running'],
  ['2026-03-05T04:00:00Z', 'ended'],
])('at %s a booking of ten in Jakarta is %s, wherever the phone is', (time, phase) => {
  setClock(time);
  const booking = period('2026-03-05 10:00:00+07:00', '2026-03-05T11:00:00+07:00');
  expect(phaseOf(booking)).toBe(phase);
  expect(hoursOf(booking)).toBe('10:00 - 11:00');
});

test("a time without a zone is the phone's own", () => {
  setClock('2026-03-05T10:30');
  expect(phaseOf(period('2026-03-05 10:00:00', '2026-03-05 11:00:00'))).toBe('running');
});

test.each([
  ['R&D plan; part 2', 'R&D plan; part 2'],
  ['<b>Road</b>map', 'Roadmap'],
  ['R&amp;D &#38; more', 'RD  more'],
  ['a < b', 'a  b'],
  ['<<b>script>', 'script>'],
])('%s becomes %s', (typed, kept) => expect(withoutMarkup(typed)).toBe(kept));
