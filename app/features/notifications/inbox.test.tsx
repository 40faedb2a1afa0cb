/*
 * Runs the inbox inside the started app and plays the backend by answering requests one at a time.
 * The order of the replies is part of each test, since late, failed and repeated answers are what
 * several of them are about. Most tests go through openInbox, which sets the clock, opens the
 * screen and answers the categories request, leaving the first list request to the test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { goBack } from '@/core/navigation/navigation';
import { startApp } from '@/main/testing';
import { wakeAt } from '@/today/testing';

import { notifications } from '.';
import { getMyNotificationsList, hasUnreadSelector } from './public';

const TYPES = 'GET /notification/countMyNotification';
/**
 * Ends in the question mark, so it also serves as a prefix to count list requests and leaves the
 * details request out.
 */
const LIST = 'GET /notification/myNotification?';
const listOf = (category: string, pageNo = 1) => `${LIST}pageNo=${pageNo}&category=${category}`;

/**
 * The approval count of 120 is above what a badge writes out, which the first test relies on.
 */
const types = (general = 2, approval = 120) => ({
  status: 200,
  data: [
    { categoryId: 'GENERAL', categoryTitle: 'General', count: general },
    { categoryId: 'APPROVAL', categoryTitle: 'Approval', count: approval },
  ],
});

/** A page of days such as `{ '2026-03-05': ['Lift repaired'] }`. */
const page = (days: Record<string, string[]>, pageNo = 1, pageTotal = pageNo) => ({
  status: 200,
  pageNo,
  pageTotal,
  data: Object.entries(days).map(([groupDate, titles]) => ({
    groupDate,
    notifications: titles.map((title) => ({
      id: title,
      title,
      description: 'More',
      receivedDate: `${groupDate} 08:00:00.000000 +0700`,
      isRead: false,
    })),
  })),
});

/**
 * getByRole throws if nothing or more than one element matches, so a press also checks that the
 * control is there once.
 */
const press = (role: 'button' | 'tab', name: string | RegExp) =>
  fireEvent.press(screen.getByRole(role, { name }));

/**
 * The clock is set before the app starts, so that the app sees the fixed time from its first
 * render.
 */
async function openInbox(activeTab?: string) {
  setClock('2026-03-05T09:00');
  const app = startApp([notifications]);
  await app.open({ name: 'NotificationsContainer', params: activeTab ? { activeTab } : undefined });
  await app.reply(TYPES, types());
  return app;
}

// The first category opens both when none is asked for and when the one asked for does not exist.
test.each([
  [undefined, 'GENERAL'],
  ['APPROVAL', 'APPROVAL'],
  ['GONE', 'GENERAL'],
])('asked for the category %s it opens %s', async (activeTab, category) => {
  const app = await openInbox(activeTab);
  await app.reply(listOf(category), page({ '2026-03-05': ['Lift repaired'] }));
  expect(screen.getByText('Lift repaired')).toBeVisible();
  // The badge of the Approval tab, which caps its 120.
  expect(screen.getByText('99+')).toBeVisible();
});

test('a day that continues on the next page has one heading', async () => {
  const app = await openInbox();
  // The total of 2 announces the page on which the same day goes on.
  await app.reply(listOf('GENERAL'), page({ '2026-03-05': ['One'] }, 1, 2));
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  await app.reply(listOf('GENERAL', 2), page({ '2026-03-05': ['Two'], '2025-03-05': ['Old'] }, 2));
  // One heading for 2026 and one for 2025, because the title has no year. A third would mean that
  // page 2 had started the day of page 1 again.
  expect(screen.getAllByRole('heading', { name: '05 March' })).toHaveLength(2);
  ['One', 'Two', 'Old'].forEach((title) => expect(screen.getByText(title)).toBeVisible());
});

// The General request is still open when the tab changes, and its answer must not end up under
// Approval.
test('ignores a late reply for another category', async () => {
  const app = await openInbox();
  press('tab', /Approval/);
  await app.reply(listOf('GENERAL'), page({ '2026-03-05': ['Late'] }));
  await app.reply(listOf('APPROVAL'), page({ '2026-03-04': ['Leave request'] }));
  expect(screen.queryByText('Late')).toBeNull();
  expect(screen.getByText('Leave request')).toBeVisible();
});

// A reload of page 1 replaces the whole list, but not before it has succeeded.
test('a tap on the selected tab reloads its first page, and a failure changes nothing', async () => {
  const app = await openInbox();
  await app.reply(listOf('GENERAL'), page({ '2026-03-05': ['One'] }));
  await app.reply(listOf('GENERAL', 2), page({ '2026-03-04': ['Two'] }));
  // An empty page follows the two with rows, so the list is complete before the tap.
  await app.reply(listOf('GENERAL', 3), page({}));
  press('tab', /General/);
  await app.reply(listOf('GENERAL'), { status: 500 });
  // The failure is reported in a dialog, which has to be closed before the tab can be tapped
  // again.
  fireEvent.press(await screen.findByRole('button', { name: 'OK' }));
  ['One', 'Two'].forEach((title) => expect(screen.getByText(title)).toBeVisible());
  press('tab', /General/);
  await app.reply(listOf('GENERAL'), page({ '2026-03-05': ['New'] }));
  expect(screen.getByText('New')).toBeVisible();
  // Page 2 belonged to the old list, so its row goes when the new page 1 arrives.
  expect(screen.queryByText('Two')).toBeNull();
});

test('an opened notification is marked as read, and the list keeps its place', async () => {
  const app = await openInbox();
  await app.reply(listOf('GENERAL'), page({ '2026-03-05': ['Lift repaired'] }));
  await app.reply(`${LIST}pageNo=2`, page({}));
  expect(screen.getByLabelText('Unread')).toBeVisible();
  press('button', /Lift repaired/);
  // The test pages use the title as the id, hence the encoded space.
  await app.reply('POST /notification/read/Lift%20repaired', { status: 200 });
  // The counts are asked for again after the read request has succeeded, now with 1 unread in
  // General.
  await app.reply(TYPES, types(1));
  await app.reply('GET /notification/myNotification/Lift%20repaired', {
    status: 200,
    data: {
      title: 'Lift repaired',
      receivedDate: '2026-03-05 08:00:00.000000 +0700',
      description: 'The <b>left</b> one, <script>too',
      textLink: 'Go to Benova Dashboard',
    },
  });
  // The bold tags vanish, while the script tag that is never closed stays as plain text.
  expect(screen.getByText('The left one, <script>too')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Go to Benova Dashboard' })).toBeVisible();
  press('button', 'Back');
  expect(await screen.findByText('Mark All as Read')).toBeVisible();
  expect(screen.queryByLabelText('Unread')).toBeNull();
  // The badge and the title are read as one text, the count first.
  expect(screen.getByRole('tab', { name: /General/ })).toHaveTextContent('1General');
  // These are pages 1 and 2 from before the tap. A third request would mean that the way back had
  // reloaded the list and lost the place.
  expect(app.sent.filter((line) => line.startsWith(LIST))).toHaveLength(2);
});

// Waking on another day loads both the counts and the first page, even though the list itself is
// set not to reload.
test('an inbox that was left open overnight shows what has come since', async () => {
  const app = await openInbox();
  await app.reply(listOf('GENERAL'), page({ '2026-03-05': ['Lift repaired'] }));
  await app.reply(`${LIST}pageNo=2`, page({}));
  wakeAt('2026-03-06T07:00');
  await app.reply(TYPES, types(3));
  await app.reply(listOf('GENERAL'), page({ '2026-03-06': ['Town Hall'] }));
  await app.reply(`${LIST}pageNo=2`, page({}));
  expect(screen.getByText('Town Hall')).toBeVisible();
});

test('the counts follow after marking all as read, also if the user has left the inbox', async () => {
  setClock('2026-03-05T09:00');
  const app = startApp([notifications]);
  // Already read, so the details screen below the inbox has nothing to mark.
  const notificationData = { id: 'below', title: 'Below', isRead: true };
  await app.open(
    { name: 'NotificationDetailsContainer', params: { notificationData } },
    { name: 'NotificationsContainer' },
  );
  await app.reply(TYPES, types());
  press('button', 'Mark All as Read');
  press('button', 'Yes');
  // Leaves the inbox while the request is still open, so the counts have to be loaded without its
  // screen.
  act(() => void goBack());
  await app.reply('POST /notification/read/all', { status: 200 });
  await app.reply(TYPES, types(0, 0));
  // Both categories came back with 0, so nothing counts as unread.
  expect(hasUnreadSelector(app.getState())).toBe(false);
});

// The tab changes between the request and its answer. The reload has to use the category selected
// at the answer, not the one at the tap.
test('marking all as read reloads the category that is shown by then', async () => {
  const app = await openInbox();
  press('button', 'Mark All as Read');
  press('button', 'Yes');
  press('tab', /Approval/);
  await app.reply(listOf('APPROVAL'), page({ '2026-03-05': ['Leave request'] }));
  await app.reply('POST /notification/read/all', { status: 200 });
  await app.reply(listOf('APPROVAL'), page({ '2026-03-05': ['Leave request, read'] }));
  expect(screen.getByText('Leave request, read')).toBeVisible();
});

// The empty text may appear after a successful reply, not after a failed one.
test('a failed inbox is not shown as empty', async () => {
  const app = startApp([notifications]);
  await app.open({ name: 'NotificationsContainer' });
  await app.reply(TYPES, { status: 500 });
  expect(screen.queryByText('No notifications for you')).toBeNull();
  press('button', /retry/i);
  // A successful reply without data counts as no categories, so no list request is needed to show
  // the empty text.
  await app.reply(TYPES, { status: 200 });
  expect(screen.getByText('No notifications for you')).toBeVisible();
});

// No screen is opened here. The action alone has to send the request, with the popup flag in place
// of a page and category.
test('the popup on the home screen only loads its own notifications', async () => {
  const app = startApp([notifications]);
  const callback = jest.fn();
  app.dispatch(getMyNotificationsList({ popupNotification: true, callback }));
  const reply = page({ '2026-03-05': ['Town Hall'] });
  await app.reply(`${LIST}popupNotification=true`, reply);
  // The callback gets single notifications, although the reply groups them by day.
  expect(callback).toHaveBeenCalledWith(
    expect.objectContaining({ data: [expect.objectContaining({ title: 'Town Hall' })] }),
  );
});
