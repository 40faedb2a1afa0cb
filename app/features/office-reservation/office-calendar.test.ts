/*
 * Checks the date rules, the marks of the calendar, the rules for places and the wording of dates.
 * The clock is set by hand wherever the result depends on the current time. Expected texts go
 * through the real translations, so a changed translation can fail a test too.
 */
import dayjs from 'dayjs';

import { setClock } from '@/core/clock';
import { translate } from '@/i18n';

import { isOver, lastDayToReserve, marksOf } from './office-calendar';
import { placesOf } from './places';
import type { Reservation } from './types';
import { fullDate, shortDate, withOrdinal } from './wording';

// The next month opens at midnight on the 20th: one hour earlier the limit is still the end of
// February. The last row crosses into a new year.
test.each([
  ['2026-02-19T23:00', '2026-02-28'],
  ['2026-02-20T00:00', '2026-03-31'],
  ['2026-12-31T09:00', '2027-01-31'],
])('at %s days can be reserved until %s', (time, last) => {
  setClock(time);
  expect(lastDayToReserve()).toBe(last);
});

// The day is over from 17:00 on, that minute included.
test.each([
  ['2026-03-05T16:59', false],
  ['2026-03-05T17:00', true],
])('on a phone in Jakarta, at %s the day is over: %s', (time, isPast) => {
  // Fixes the offset at 420 minutes, so the result does not depend on the machine. It is restored
  // so that later tests get the real one.
  const offset = jest.spyOn(dayjs.prototype, 'utcOffset').mockReturnValue(7 * 60);
  setClock(time);
  expect(isOver({ date: '2026-03-05' })).toBe(isPast);
  offset.mockRestore();
});

/**
 * The status is part of the id, so the two reservations on the 10th stay distinct.
 */
const on = (date: string, status: Reservation['status'], confirmed?: boolean) =>
  ({ id: date + status, date: `2026-03-${date}`, status, confirmed }) as Reservation;

test('the calendar tells what is picked, open, confirmed, waiting and full', () => {
  // Today is the 5th, which is full because the user is unwell. The open draft of the 3rd lies
  // before it and gets no mark, nor does the timed out 16th. On the 10th, waiting wins over both
  // rejected and full; on the 17th, picked wins over full.
  setClock('2026-03-05T09:00');
  const shown = {
    reservations: [
      on('02', 'APPROVED', true),
      on('03', 'APPROVED', false),
      on('10', 'REJECTED', true),
      on('10', 'NEEDAPPROVAL', true),
      on('11', 'APPROVED', false),
      on('12', 'NEEDAPPROVAL', false),
      on('13', 'REJECTED', false),
      on('16', 'TIMEOUT', true),
    ],
    picked: ['2026-03-17'],
    full: ['2026-03-10', '2026-03-17', '2026-03-18'],
    isUnwellToday: true,
  };
  // Shortens each key to its day, so "2026-03-02" becomes "02".
  const looks = Object.entries(marksOf(shown, translate)).map(([day, mark]) => [
    day.slice(-2),
    mark.look,
  ]);
  expect(Object.fromEntries(looks)).toEqual({
    '02': 'settled',
    '05': 'full',
    '10': 'waiting',
    '11': 'settledDraft',
    '12': 'waitingDraft',
    '13': 'full',
    '17': 'picked',
    '18': 'full',
  });
});

const free = { remainSlot: 1, remainBuffer: 0 };
const buffer = { remainSlot: 0, remainBuffer: 2 };
const none = { remainSlot: 0, remainBuffer: 0 };

// The fourth value changes the usual user or selection; the last is the expected problem, or
// undefined for none. A guest is refused where an employee may still ask for a place.
test.each([
  ['an employee', 'a free place', free, {}, true, undefined],
  ['an employee', 'a place to ask for', buffer, {}, true, /request permission/],
  ['an employee', 'no place', none, {}, false, /maximum capacity has been exceeded/],
  ['a director', 'no place', none, { isPrivileged: true }, true, undefined],
  ['a guest', 'a free place', free, { isCompanyUser: false }, true, undefined],
  ['a guest', 'a place to ask for', buffer, { isCompanyUser: false }, false, /permission/],
  ['a building with places', 'no place', none, { isMultiple: true }, true, undefined],
  [
    'a full building',
    'a free place',
    free,
    { isMultiple: true, isBuildingFull: true },
    true,
    /for all the selected dates/,
  ],
  [
    'a director in a full building',
    'no place',
    none,
    { isMultiple: true, isBuildingFull: true, isPrivileged: true },
    true,
    undefined,
  ],
])('%s on a floor with %s', (_, __, places, more, canAdd, told) => {
  const usual = { isMultiple: false, isBuildingFull: false, isPrivileged: false };
  const floor = { id: '1', floorName: '1', ...places };
  // The changes are spread last, so that { isCompanyUser: false } replaces the true before it.
  const found = placesOf({ ...usual, isCompanyUser: true, floor, ...more });
  expect(found.canAdd).toBe(canAdd);
  if (told) expect(translate(found.problem ?? 'general.ok')).toMatch(told);
  else expect(found.problem).toBeUndefined();
});

test('days and floors have English endings', () => {
  // 11, 12, 13 and 111 take "th" despite their last digit, while 21 takes "st". A name that is no
  // number gets "th" as well.
  const names = ['1', '2', '3', '4', '11', '12', '13', '21', '111', 'Lobby'];
  expect(names.map(withOrdinal).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 111th Lobbyth',
  );
  expect([shortDate('2021-08-05'), fullDate('2022-01-22')]).toEqual([
    '5th Aug 2021',
    'January 22nd, 2022',
  ]);
});
