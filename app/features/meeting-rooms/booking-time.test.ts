/*
 * Checks how booking lengths, phases and hours are worked out, and what `withoutMarkup` leaves of
 * a typed text. The clock is set by hand, so the phases do not depend on when the tests run.
 */
import { setClock } from '@/core/clock';
import { translate } from '@/i18n';

import { hoursOf, lengthText, phaseOf } from './booking-time';
import { withoutMarkup } from './without-markup';

test.each([
  [60, '1 Hour'],
  [135, '2 Hours and 15 Minutes'],
  [30, '30 Minutes'],
  [0, '0 Minutes'],
])('%i minutes read "%s"', (length, text) => expect(lengthText(length, translate)).toBe(text));

const period = (from: string, to: string) => ({ fromTimePeriod: from, toTimePeriod: to });

// Ten in Jakarta is 03:00 UTC. The start belongs to the booking and the end does not: at 03:00:00Z
// it is running, at 04:00:00Z it has ended. The two times are written in different formats on
// purpose of coverage, and both must be understood.
test.each([
  ['2026-03-05T02:59:59Z', 'coming'],
  ['2026-03-05T03:00:00Z', 'running'],
  ['2026-03-05T03:59:59Z', 'running'],
  ['2026-03-05T04:00:00Z', 'ended'],
])('at %s a booking of ten in Jakarta is %s, wherever the phone is', (time, phase) => {
  setClock(time);
  const booking = period('2026-03-05 10:00:00 +0700', '2026-03-05T11:00:00+07:00');
  expect(phaseOf(booking)).toBe(phase);
  expect(hoursOf(booking)).toBe('10:00 - 11:00');
});

test("a time without a zone is the phone's own", () => {
  setClock('2026-03-05T10:30');
  expect(phaseOf(period('2026-03-05 10:00:00', '2026-03-05 11:00:00'))).toBe('running');
});

// An ampersand or semicolon in plain text stays, while tags, entities and a lone "<" go. In the
// last case, taking out the inner tag must not leave a new one behind.
test.each([
  ['R&D plan; part 2', 'R&D plan; part 2'],
  ['<b>Road</b>map', 'Roadmap'],
  ['R&amp;D &#38; more', 'RD  more'],
  ['a < b', 'a  b'],
  ['<<b>script>', 'script>'],
])('%s becomes %s', (typed, kept) => expect(withoutMarkup(typed)).toBe(kept));
