/*
 * Tests the user's own bookings through the started app: the upcoming and past lists, cancelling,
 * failures and where the next sign-in leads. Each test opens a screen or dispatches an action,
 * answers the expected requests one by one with `app.reply`, and then checks what is visible or
 * stored. The replies are part of the assertion, since they name the requests the app should have
 * sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { setClock } from '@/core/clock';
import { requestLogout, resetToken } from '@/core/session/session-actions';
import { press, startApp } from '@/main/testing';

import { meetingRooms } from '.';
import { navigateToSelector } from './public';

/**
 * The common start of both list requests. It is used alone where the order and paging do not
 * matter.
 */
const LIST = 'GET /cms/meeting-room/my-reservation?order=';
const COMING = `${LIST}DATEASC&status=UPCOMING&pageNo=1&pageSize=50`;
const PAST = `${LIST}DATEDESC&status=FINISHED&pageNo=1&pageSize=50`;

/**
 * Answers with one day that holds one booking, by default from 10:00 to 11:00. The name doubles as
 * the id, so `page('Review')` gives a booking whose details are requested at
 * `my-reservation/Review`.
 */
const page = (name: string, from = '10:00') => {
  const times = { fromTimePeriod: `2026-03-05 ${from}:00`, toTimePeriod: '2026-03-05 11:00:00' };
  const place = { roomName: 'Toba', building: { name: 'Tower' }, floor: { name: '21' } };
  const reservations = [{ id: name, name, ...place, ...times }];
  return { status: 200, pageNo: 1, pageTotal: 1, data: [{ date: '2026-03-05', reservations }] };
};

async function openList() {
  const app = startApp([meetingRooms]);
  await app.open({ name: 'MeetingRoomListContainer' });
  return app;
}

// At 10:30 the booking from 10:00 to 11:00 is still running although the server lists it as
// finished, so it must appear as a button. The empty upcoming list comes first, to check its
// message.
test('only a running booking can be opened from the history', async () => {
  setClock('2026-03-05T10:30');
  const app = await openList();
  await app.reply(COMING, { status: 200, data: [] });
  expect(screen.getByText(/don't have meeting room booking schedule yet/)).toBeVisible();
  fireEvent.press(screen.getByRole('tab', { name: 'Booking History' }));
  await app.reply(PAST, page('Review'));
  expect(screen.getByText('05 March 2026')).toBeVisible();
  expect(screen.getByRole('button', { name: /Review/ })).toBeVisible();
});

// Both requests are answered three times: on opening, after returning from the search screen, and
// after a refresh. The past list is answered without its tab being opened, so both lists must load
// together. The refresh handler is called directly, as there is no button to press, and `act` lets
// the resulting updates finish before the next reply.
test('both lists reload when the user returns, and on pull to refresh', async () => {
  const app = await openList();
  const none = { status: 200, data: [] };
  await app.reply(COMING, none);
  await app.reply(PAST, none);
  await press('Find a Meeting Room');
  await press('Back');
  await app.reply(COMING, none);
  await app.reply(PAST, none);
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await app.reply(PAST, none);
  await app.reply(COMING, page('Review'));
  // Every booking in this list can be opened, whatever the phone's clock says.
  expect(screen.getByRole('button', { name: /Review/ })).toBeVisible();
});

// The limit is 1 and the count is 1, so the day starts out full. After the cancellation the room
// reloads without bookings, but the new count fails with 500. The form must open all the same,
// which it could not if the old count of 1 still applied.
test('after a cancelled booking the day is no longer full, even if the new count fails', async () => {
  setClock('2026-03-05T09:00');
  const app = startApp([meetingRooms]);
  const good = (data?: unknown) => ({ status: 200, data });
  const building = { id: 'b', name: 'Tower' };
  // `as const` keeps `selectedType` as the literal 'INTERNAL'; otherwise it would widen to string
  // and no longer fit the search type.
  const search = { selectedType: 'INTERNAL', date: '2026-03-05', building } as const;
  const params = { roomID: 'toba', name: 'Toba', search };
  await app.open({ name: 'MeetingRoomDetailContainer', params });
  const ROOM = 'GET /cms/meeting-room/toba/reserve';
  const COUNT = 'GET /cms/meeting-room/my-reservation/count-reservation';
  const [{ reservations }] = page('Review').data;
  // `isMyReservation` makes the room show the booking as the user's own card, the only kind that
  // opens the details when pressed.
  const [own] = reservations.map((booking) => ({ ...booking, building, isMyReservation: true }));
  await app.reply(ROOM, good({ id: 'toba', capacity: 5, reservations: [own] }));
  await app.reply('GET /cms/meeting-room/config/MAX_BOOKING', good({ value: 1 }));
  await app.reply(COUNT, good({ value: 1 }));
  await press(/Review/);
  await app.reply('GET /cms/meeting-room/my-reservation/Review', good(own));
  await press('Cancel booking');
  await press('Yes');
  await app.reply('DELETE', good());
  await app.reply(ROOM, good({ id: 'toba', capacity: 5, reservations: [] }));
  await app.reply(COUNT, { status: 500 });
  await press('Make a Booking');
  expect(await screen.findByText('New Meeting Information')).toBeVisible();
});

// The first group has neither a date nor a name or times for its booking. The complete group after
// it must still be shown, and the gaps must not surface as words such as "undefined" or "Invalid
// Date".
test('a booking with nothing but an id does not break the list', async () => {
  const app = await openList();
  const data = [{ reservations: [{ id: '7' }] }, ...page('Review').data];
  await app.reply(COMING, { ...page('Review'), data });
  expect(screen.getByText('Review')).toBeVisible();
  expect(screen.queryByText(/undefined|Invalid/)).toBeNull();
});

// The error message is closed first, so that the list behind it can be checked. Retrying must send
// the same first page again.
test('a failed list is not shown as empty', async () => {
  const app = await openList();
  await app.reply(COMING, { status: 500 });
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(screen.queryByText(/don't have meeting room booking/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /try again|retry/i }));
  await app.reply(COMING, page('Review'));
  expect(screen.getByText('Review')).toBeVisible();
});

// Each row gives a failure and the screen expected after the token is reset: the list after an
// expired session, nothing after another failure. The second half shows that a requested logout
// clears the remembered screen, so the next user does not land there.
test.each([
  ['an expired session', { status: 401, errorCode: 11002 }, 'MeetingRoomListContainer'],
  ['any other failure', { status: 500 }, undefined],
])('after %s the next sign-in opens %s', async (_, reply, next) => {
  const app = startApp([meetingRooms]);
  app.dispatch({
    type: 'MEETING_ROOM/REQUEST_DASHBOARD_MEETING_ROOMS',
    payload: { status: 'UPCOMING', pageNo: 1 },
  });
  await app.reply(LIST, reply);
  app.dispatch(resetToken());
  expect(navigateToSelector(app.getState())).toBe(next);
  app.dispatch(requestLogout(), resetToken());
  expect(navigateToSelector(app.getState())).toBeUndefined();
});
