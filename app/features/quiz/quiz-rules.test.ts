/*
 * Checks the rules for a quiz's status, the time left and the playing time without drawing a
 * screen. The clock is set to a fixed noon where a rule depends on the present.
 */
import { setClock } from '@/core/clock';
import { translate } from '@/i18n';

import { playTime } from './play-time';
import { getQuizStatus, timeLeft } from './quiz-status';
import type { QuizState } from './types';

/**
 * The offset makes this 05:00 UTC on any machine.
 */
const NOON = '2026-03-05T12:00:00+07:00';
const tomorrow = '2026-03-06T12:00:00+07:00';
const yesterday = '2026-03-04T12:00:00+07:00';
const running = { status: 'live', startTime: yesterday, endTime: tomorrow } as const;

// A started attempt may go on although the quota of 2 is used up, and a quota of 0 sets no limit.
// The quiz without a schedule ends before it starts, which switches off the check for its end.
test.each<[string, QuizState, 'ranking' | 'details' | undefined]>([
  ['not played yet', running, 'details'],
  ['begun', { ...running, myStatus: 'started', quota: 2, taken: 2 }, 'details'],
  ['played', { ...running, myStatus: 'ended' }, 'ranking'],
  ['given up', { ...running, myStatus: 'giveup' }, undefined],
  ['given up and full', { ...running, myStatus: 'giveup', quota: 2, taken: 2 }, 'ranking'],
  ['full', { ...running, quota: 2, taken: 2 }, 'ranking'],
  ['open to any number', { ...running, quota: 0, taken: 2 }, 'details'],
  ['past its time', { ...running, endTime: yesterday }, 'ranking'],
  ['ended', { ...running, status: 'end' }, 'ranking'],
  ['without a schedule', { startTime: yesterday, endTime: '2026-03-01T00:00:00Z' }, 'details'],
  ['without any dates', {}, 'details'],
])('a quiz that is %s leads to the %s', (_, quiz, target) => {
  setClock(NOON);
  const { canViewLeaderboard, canViewDetails } = getQuizStatus(quiz);
  expect(canViewLeaderboard ? 'ranking' : canViewDetails ? 'details' : undefined).toBe(target);
});

// Fractions are cut off: 30 hours make 1 day, and 59 minutes 30 seconds make 59 minutes. 05:00:40Z
// is 40 seconds after noon, so 0 minutes remain.
test.each([
  ['2026-03-06T18:00:00+07:00', '1 Days Left'],
  ['2026-03-06T11:59:00+07:00', '23 Hours Left'],
  ['2026-03-05T12:59:30+07:00', '59 Minutes Left'],
  ['2026-03-05T05:00:40Z', '0 Minutes Left'],
  [undefined, undefined],
])('a quiz that ends at %s says %s', (endTime, text) => {
  setClock(NOON);
  expect(timeLeft(endTime, translate)).toBe(text);
});

// In the last row the expiry equals the start, which means no limit, so all 12 minutes count.
test.each([
  ['the plain time', '10:04:31', undefined, '00:04:31'],
  ['never more than was allowed', '10:12:00', '10:10:00', '00:10:00'],
  ['all of it without a limit', '10:12:00', '10:00:00', '00:12:00'],
])('shows a player %s', (_, end, expired, text) => {
  const at = (hour?: string) => (hour ? `2026-03-05T${hour}+07:00` : undefined);
  const times = { startTime: at('10:00:00'), endTime: at(end), expiredTime: at(expired) };
  expect(playTime(times)).toBe(text);
});

// The hours do not roll over into days.
test('a day and an hour are 25 hours', () => {
  expect(playTime({ startTime: yesterday, endTime: '2026-03-05T13:00:00+07:00' })).toBe('25:00:00');
});
