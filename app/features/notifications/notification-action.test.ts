/*
 * Checks where the button of a notification popup leads, what it says, and how the age of a
 * notification is worded. The first two go through notificationAlert and a spied navigation, so
 * the choice of target, the label and the resulting navigation action are tested together.
 */
import { setClock } from '@/core/clock';
import { navigationRef } from '@/core/navigation/navigation';
import { EnvConfig } from '@/core/settings';

import { notificationAlert } from './notification-alert';
import { getTime } from './received-time';
import type { NotificationRecord } from './types';

/**
 * Fills in the required fields and nothing else, so a case names just what decides its outcome.
 */
const notification = (more: Partial<NotificationRecord>): NotificationRecord => ({
  id: '7',
  title: 'News',
  receivedDate: '2026-03-05 09:00:00.000000 +0700',
  isRead: false,
  ...more,
});

/** The screen to which the button of the popup leads, with its parameters. */
function pressed(more: Partial<NotificationRecord>) {
  // Reported as ready, since no navigator is mounted in these tests.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  // mockReset drops the calls of earlier cases, so the first call read below belongs to this
  // press.
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReset();
  const alert = notificationAlert(notification(more));
  alert.onPressPrimaryButton?.(0);
  // A popup that leads nowhere dispatches nothing. The fallbacks then give an undefined name and
  // params instead of an error.
  const [action] = dispatch.mock.calls[0] ?? [];
  const { name, params } =
    (action as { payload?: { name: string; params: object } })?.payload ?? {};
  return { label: alert.primaryButtonTitle, name, params };
}

const fromNotification = true;

// Several rows pin an order or an exact match. A known text wins over the link: "View Meeting
// Details" opens the meeting rooms despite /ert/health. A title with both words counts as
// approved, type 1. The lower-case "my auction" and "view claim list" match no text, so their
// links decide, and /ert/health/today is a portal page because the health pattern must match in
// full.
test.each<[Partial<NotificationRecord>, string, object | undefined]>([
  [{ textLink: 'REJECTED MENTOR' }, 'MentorProgramContainer', { fromNotification }],
  [{ textLink: 'Auctions Result' }, 'AuctionListContainer', { fromNotification }],
  [
    { textLink: 'View Request Status', title: 'Approved, not rejected' },
    'DocumentRequest',
    { fromNotification, type: 1 },
  ],
  [
    { textLink: 'View Request Status', title: 'It was REJECTED' },
    'DocumentRequest',
    { fromNotification, type: 2 },
  ],
  [{ textLink: 'View Request Status' }, 'DocumentRequest', { fromNotification, type: 0 }],
  [
    { textLink: 'View Meeting Details', mobileLink: '/ert/health' },
    'MeetingRoomListContainer',
    undefined,
  ],
  [
    { textLink: 'See Your New Insurance Plan' },
    'BenovaDashboardContainer',
    { fromNotification, type: 'INSURANCE' },
  ],
  [
    { textLink: 'View Claim List' },
    'BenovaDashboardContainer',
    { fromNotification, type: 'CLAIM' },
  ],
  [{ textLink: 'Go to Benova Dashboard' }, 'BenovaDashboardContainer', undefined],
  [{ textLink: 'my auction', mobileLink: '/ert/health' }, 'HealthDashboard', undefined],
  [
    { textLink: 'Go', mobileLink: 'auction/my_auction' },
    'AuctionListContainer',
    { fromNotification },
  ],
  [
    { textLink: 'view claim list', mobileLink: 'https://news.test/a?b=1' },
    'WebViewContainer',
    { type: 'NEWS', uri: 'https://news.test/a?b=1' },
  ],
  [
    { textLink: 'Go', mobileLink: '/ert/health/today' },
    'WebViewContainer',
    { type: 'NEWS', uri: 'https://portal.test/ert/health/today' },
  ],
])('%j leads to %s', (more, name, params) => {
  // Set before the press, because the address of a portal page is put together when it is opened.
  EnvConfig.WEB_BASE_URL = 'https://portal.test';
  expect(pressed(more)).toMatchObject({ name, params });
});

// The label is Close when neither text nor link has a target. An image alone has none, but with a
// link it gets See More. In the last row the button keeps its text, yet the press dispatches no
// navigation.
test.each<[Partial<NotificationRecord>, string, string | undefined]>([
  [{ textLink: 'APPROVED MENTOR' }, 'See Mentor Dashboard', 'MentorProgramContainer'],
  [{ textLink: 'Read More', mobileLink: 'https://news.test' }, 'Read More', 'WebViewContainer'],
  [{ image: 'a.png', mobileLink: 'https://news.test' }, 'See More', 'WebViewContainer'],
  [{ image: 'a.png' }, 'Close', undefined],
  [{ textLink: 'Nowhere' }, 'Close', undefined],
  [{ mobileLink: 'javascript:alert(1)', textLink: 'Go' }, 'Go', undefined],
])('the popup of %j has the button "%s"', (more, label, name) => {
  expect(pressed(more)).toMatchObject({ label, name });
});

// The cases sit on both sides of each step, at 60, 3600 and 86400 seconds. A time in the future,
// as with -30, reads like the present.
test.each([
  [-30, 'Just a moment ago'],
  [59, 'Just a moment ago'],
  [60, '1 minutes ago'],
  [3599, '59 minutes ago'],
  [3600, '1 hours ago'],
  [86_399, '23 hours ago'],
  [86_400, '1 days ago'],
])('after %d seconds it came %s', (seconds, text) => {
  // 09:00 at +0700 is 02:00 UTC, the base used here. The 200 milliseconds lie just after the
  // .123456 of the notification, so 60 seconds give an age of 60.077 and not slightly less than a
  // minute.
  setClock(new Date(Date.UTC(2026, 2, 5, 2, 0, seconds, 200)).toISOString());
  expect(getTime('2026-03-05 09:00:00.123456 +0700')).toBe(text);
  // The same instant written in UTC has to give the same text, so the offset must be taken into
  // account.
  expect(getTime('2026-03-05 02:00:00.123456 Z')).toBe(text);
});
