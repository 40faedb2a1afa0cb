/*
 * Runs the loading hooks, the store and the workers together in a started app, with the test
 * playing the backend. A view asks through its hook, a worker sends the request, and nothing goes
 * on until the test answers it with `app.reply`, so the order of these calls is the order in which
 * replies arrive. What then shows on the screen, what was sent and what the store holds are the
 * results. The data version and the count of viewers belong to their modules and outlast a single
 * test, so the tests rely on changes of the version and not on its number.
 */
import { createAction } from '@reduxjs/toolkit';
import { act, screen } from '@testing-library/react-native';

import { Button } from '@/components/buttons/Button';
import { List } from '@/components/lists/List';
import { Loaded } from '@/components/loading/Loaded';
import { Caption } from '@/components/text/Typography';
import { press, startApp } from '@/main/testing';
import { setOnline } from '@/platform/connectivity/fake';
import { turnTo, wakeAt } from '@/today/testing';

import { Api, type Envelope } from '../backend/api';
import { request } from '../backend/request';
import { sender } from '../backend/sender';
import { quietly } from '../backend/worker';
import { setClock } from '../clock';
import { markStale, reloadShown } from './data-version';
import { createLoadAction, useList, useRecord } from './loaded';
import { loader } from './loader';

interface Room {
  id: string;
}

const requestRooms = createLoadAction<Room[], { floor: string }>('ROOMS');
const requestRoom = createLoadAction<Room, { id: string }>('ROOM');
const closeRoom = createAction<{ id: string; callback?: () => void }>('CLOSE_ROOM');
/**
 * The room list is declared as paged because most replies below carry neither a page number nor a
 * total. The single room has `quietly` as its failure handler, which decides how its failed loads
 * are told.
 */
const workers = [
  sender(closeRoom, {
    send: ({ id }) => request((token) => Api<Envelope>(`/rooms/${id}`, 'DELETE', token)),
  }),
  loader(requestRooms, {
    isPaged: true,
    run: ({ floor, pageNo }) =>
      request((token) => Api<Envelope<Room[]>>('/rooms', 'GET', token, { floor, pageNo })),
  }),
  loader(requestRoom, {
    failed: quietly,
    run: ({ id }) => request((token) => Api<Envelope<Room>>(`/rooms/${id}`, 'GET', token)),
  }),
];

function Rooms({ floor, reload }: { floor: string; reload?: 'always' }) {
  // `editRows` is taken out because the rest is spread into `List` as its props.
  const { editRows, ...rooms } = useList(requestRooms, { floor }, { reload });
  const removeFirst = () => {
    // Comparing by identity works because the reducer hands the edit the stored rows themselves,
    // the same objects that the hook has returned. The row disappears at once, before the reload
    // has an answer.
    editRows((rows) => rows.filter((row) => row !== rooms.rows?.[0]));
    rooms.onReload();
  };
  return (
    <List
      {...rooms}
      header={<Button onPress={removeFirst}>Remove</Button>}
      emptyText="No rooms"
      renderRow={({ id }) => <Caption>{`Room ${id}`}</Caption>}
    />
  );
}
const RoomPage = ({ id }: { id: string }) => (
  <Loaded {...useRecord(requestRoom, { id })}>{(room) => <Caption>{room.id}</Caption>}</Loaded>
);

// `settle` waits for a real timeout and would hang if a test left its fake timers behind.
afterEach(() => void jest.useRealTimers());

const start = () => startApp([{ workers }]);
const good = (data: unknown, more = {}) => ({ status: 200, data, ...more });
/** Answers with one page of rooms, and with an empty second page. */
async function answerRooms(app: ReturnType<typeof start>, ...ids: string[]) {
  await app.reply('GET /rooms?floor=1&pageNo=1', good(ids.map((id) => ({ id }))));
  // The list asks for its second page by itself once the first has rows, and needs a moment for
  // it. An empty first page already ends the list, so no second request follows.
  await settle();
  if (ids.length > 0) await app.reply('GET /rooms?floor=1&pageNo=2', good([]));
}
/** A reload asks for both pages at once. */
async function answerReload(app: ReturnType<typeof start>, reply: unknown, status?: number) {
  // The second page is answered first on purpose: nothing may be stored until the first is there
  // too. If the first then fails, the second is dropped with it and the old rows stay.
  await app.reply('GET /rooms?floor=1&pageNo=2', good([]));
  await app.reply('GET /rooms?floor=1&pageNo=1', reply, status);
}
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

test('a list loads page by page, until a page is empty', async () => {
  const app = start();
  app.show(<Rooms floor="1" />);
  await app.reply('GET /rooms?floor=1&pageNo=1', good([{ id: 'a' }, { id: 'b' }], { pageNo: 1 }));
  await settle();
  // This reply has no `data` at all. For a numbered page that counts as an empty one, so the list
  // ends here and the two requests remain the only ones.
  await app.reply('GET /rooms?floor=1&pageNo=2', { status: 200, pageNo: 2 });
  await settle();
  expect(app.sent).toHaveLength(2);
  expect(screen.getAllByText(/^Room/)).toHaveLength(2);
  await press('Remove');
  expect(screen.queryByText('Room a')).toBeNull();
});

test('a list reloads as many pages as the user has seen', async () => {
  const app = start();
  app.show(<Rooms floor="1" />);
  await app.reply('GET /rooms?floor=1&pageNo=1', good([{ id: 'a' }]));
  await settle();
  await app.reply('GET /rooms?floor=1&pageNo=2', good([{ id: 'b' }]));
  await settle();
  await press('Remove');
  // Two pages were seen, so two are asked for. Room c arrives first but is held back, and the
  // screen still shows what the edit left. The replies are stored by page and not by arrival,
  // which gives b before c.
  await app.reply('GET /rooms?floor=1&pageNo=2', good([{ id: 'c' }]));
  expect(screen.getByText('Room b')).toBeVisible();
  await app.reply('GET /rooms?floor=1&pageNo=1', good([{ id: 'b' }]));
  expect(screen.getAllByText(/^Room/).map(({ props }) => props.children)).toEqual([
    'Room b',
    'Room c',
  ]);
});

test('a reload in the background raises no alert, and after a failure the old rows stay', async () => {
  const app = start();
  // Nothing is sent in this test, so the data version stays the same, and without "always" the
  // first `reloadShown` would find nothing due.
  app.show(<Rooms floor="1" reload="always" />);
  await answerRooms(app, 'a');
  // The first round fails and has to leave Room a; the second succeeds and brings Room b. Both
  // load in the background because the list already has a value.
  for (const id of ['a', 'b']) {
    act(reloadShown);
    await answerReload(app, id === 'a' ? { status: 500 } : good([{ id }]));
    const { alert, toast } = app.getState().appReducer;
    expect([alert.show, toast.show]).toEqual([false, false]);
    expect(screen.getByText(`Room ${id}`)).toBeVisible();
    expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
  }
});

test('another query shows at once that it loads, and never a late reply to the old one', async () => {
  const app = start();
  const { rerender, unmount } = app.show(<Rooms floor="1" />);
  await app.reply('GET /rooms?floor=1', good([{ id: 'a' }]));
  rerender(<Rooms floor="2" />);
  expect(screen.queryByText('Room a')).toBeNull();
  expect(screen.getByLabelText('Please wait')).toBeVisible();
  rerender(<Rooms floor="3" />);
  // Floor 2 lost its only viewer when floor 3 took its place, and its entry was deleted. A reply
  // for a key without an entry is not stored.
  await app.reply('GET /rooms?floor=2', good([{ id: 'late' }]));
  await app.reply('GET /rooms?floor=3', { status: 500 });
  // This was a first load that the user waits for, so its failure raises an alert, which has to be
  // closed before Retry can be pressed.
  await press('OK');
  expect(screen.queryByText('Room late')).toBeNull();
  await press('Retry');
  await app.reply('GET /rooms?floor=3', good([]));
  expect(screen.getByText('No rooms')).toBeVisible();
  unmount();
  expect(app.getState().loadedReducer).toEqual({});
});

test('two screens of the same kind each keep their own record', async () => {
  const app = start();
  app.show(<RoomPage id="lower" />);
  await app.reply('GET /rooms/lower', good({ id: 'lower' }));
  const upper = app.show(<RoomPage id="upper" />);
  await app.reply('GET /rooms/upper', good({ id: 'upper' }));
  // The key contains the query, so closing this page forgets only the entry of "upper".
  upper.unmount();
  expect(Object.values(app.getState().loadedReducer)).toMatchObject([{ value: { id: 'lower' } }]);
});

test('a callback is called even if the screen with the same record has closed', async () => {
  const app = start();
  const page = app.show(<RoomPage id="a" />);
  await app.reply('GET /rooms/a', good({ id: 'a' }));
  const callback = jest.fn();
  // The callback does not make another key: `JSON.stringify` leaves functions out, so this load
  // shares the entry of the open page. Closing the page forgets that entry while the request is
  // still on its way.
  app.dispatch(requestRoom({ id: 'a', callback }));
  page.unmount();
  await app.reply('GET /rooms/a', good({ id: 'a' }));
  expect(callback).toHaveBeenCalled();
});

test('a callback is called even if the view reloads the same record meanwhile', async () => {
  const app = start();
  app.show(<RoomPage id="a" />);
  await app.reply('GET /rooms/a', good({ id: 'a' }));
  const callback = jest.fn();
  app.dispatch(requestRoom({ id: 'a', callback }));
  // While the first request runs, the view would not reload at the same version. The raised
  // version makes it due, and its own request, which has no callback, replaces the one that had.
  act(markStale);
  act(reloadShown);
  await app.reply('GET /rooms/a', good({ id: 'old' }));
  expect(callback).not.toHaveBeenCalled();
  await app.reply('GET /rooms/a', good({ id: 'new' }));
  // The callback passes on to the newer load and is called once, with the whole reply and not just
  // its data.
  expect(callback.mock.calls).toEqual([[good({ id: 'new' })]]);
});

test('what was loaded for a callback shows at once on the screen that it opens, but not later', async () => {
  // Timeouts are faked so that the minute further down passes at once; `setImmediate` stays real.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const app = start();
  await app.workersReady();
  const load = async () => {
    app.dispatch(requestRoom({ id: 'a', callback: () => undefined }));
    await app.reply('GET /rooms/a', good({ id: 'a' }));
  };
  await load();
  const page = app.show(<RoomPage id="a" />);
  expect(screen.getByText('a')).toBeVisible();
  // The page finds an entry of the current version and has no reason to ask again, so the load for
  // the callback remains the only request.
  expect(app.sent).toHaveLength(1);
  page.unmount();

  await load();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  app.show(<RoomPage id="a" />);
  // Two requests come from `load` and the third from the page, which no longer finds the record
  // after a minute without a viewer.
  expect(app.sent).toHaveLength(3);
  expect(screen.queryByText('a')).toBeNull();
});

test('a screen that closes while it loads leaves nothing in the store', async () => {
  const app = start();
  await app.workersReady();
  app.show(<RoomPage id="a" />).unmount();
  await app.reply('GET /rooms/a', good({ id: 'a' }));
  const { loadedReducer, progressReducer } = app.getState();
  // Progress is kept by action type and then by key. The empty object under `ROOM` shows that the
  // key itself is gone and not merely reset.
  expect([loadedReducer, progressReducer.ROOM]).toEqual([{}, {}]);
});

test('a failed reload shows a toast, and the old record stays', async () => {
  const app = start();
  app.show(<RoomPage id="a" />);
  await app.reply('GET /rooms/a', good({ id: 'a' }));
  // This load is not in the background, so its failure is told, though by a toast and not by an
  // alert.
  app.dispatch(requestRoom({ id: 'a' }));
  await app.reply('GET /rooms/a', { status: 500 });
  expect(screen.getByText('a')).toBeVisible();
  expect(app.getState().appReducer.toast).toMatchObject({ title: 'An error has occurred' });
});

test('a form never begins with what another screen loaded before something was sent', async () => {
  const app = start();
  app.show(<RoomPage id="a" />);
  await app.reply('GET /rooms/a', good({ id: 'old' }));
  // The stored entry now has a lower version than the one at which the form opens. If it was
  // loaded at 4, the form opens at 5 and reports that it is loading, although a value is there.
  markStale();
  const begun = jest.fn();
  const Form = () => (
    <Loaded {...useRecord(requestRoom, { id: 'a' })} isForm>
      {(room) => (begun(room.id), null)}
    </Loaded>
  );
  app.show(<Form />);
  await app.reply('GET /rooms/a', good({ id: 'new' }));
  await settle();
  // Only the first call counts, because later drawings may call the function again.
  expect(begun.mock.calls[0]).toEqual(['new']);
});

test('a missing record can be loaded again', async () => {
  const app = start();
  app.show(<RoomPage id="gone" />);
  // The reply has come, but its value is null. The page must offer another try instead of drawing
  // a room from nothing.
  await app.reply('GET /rooms/gone', good(null));
  expect(screen.getByRole('button', { name: 'Retry' })).toBeVisible();
});

test('after a lost answer the list reloads, and says that it is stale if that fails', async () => {
  const app = start();
  app.show(<Rooms floor="1" />);
  await answerRooms(app, 'a', 'b');
  app.dispatch(closeRoom({ id: 'a' }));
  // Such an answer leaves open whether the room was deleted. The list therefore reloads without
  // being asked, and the first alert must survive the failure of that reload.
  await app.reply('DELETE /rooms/a', '<html>', 504);
  await answerReload(app, { status: 500 });
  // The alert is still the one about the room.
  expect(await screen.findByText(/may have arrived/)).toBeVisible();
  await press('OK');
  expect(await screen.findByText('Room a')).toBeVisible();
  expect(screen.getByText('This may be out of date.')).toBeVisible();
  await press('Retry');
  await answerReload(app, good([{ id: 'b' }]));
  expect(screen.queryByText('Room a')).toBeNull();
  expect(screen.queryByText('This may be out of date.')).toBeNull();
});

test('a failed reload after sending raises no alert, except for a caller with a callback', async () => {
  const app = start();
  app.show(<Rooms floor="1" />);
  await answerRooms(app, 'a', 'b');
  app.dispatch(closeRoom({ id: 'a' }));
  await app.reply('DELETE /rooms/a', good(null));
  // The reload that follows the edit is not marked as in the background. Its failure still raises
  // no alert, since the notice above the old rows already tells of it.
  await press('Remove');
  await answerReload(app, { status: 500 });
  expect(screen.getByText('This may be out of date.')).toBeVisible();
  expect(app.getState().appReducer.alert.show).toBe(false);
  // Without a page number and with the same key as the list, this asks for both seen pages again.
  // The caller may not see the notice on the list, so here the alert is needed.
  app.dispatch(requestRooms({ floor: '1', callback: jest.fn() }));
  await answerReload(app, { status: 500 });
  expect(app.getState().appReducer.alert.show).toBe(true);
});

test('a guest is told that an order failed, although a stale list waited for the same renewal', async () => {
  const app = startApp([{ workers }], { accessToken: 'first', userType: 'ExternalUser' });
  app.show(<RoomPage id="a" />);
  await app.reply('GET /rooms/a', good({ id: 'a' }));
  act(markStale);
  // The background reload starts before the order, so it is the first to wait for the new token.
  // Both then fail through the same renewal, and the silence meant for the reload must not swallow
  // the alert for the order.
  act(reloadShown);
  app.dispatch(closeRoom({ id: 'a' }));
  await app.reply('GET /rooms/a', { status: 401 });
  await app.reply('DELETE /rooms/a', { status: 401 });
  await app.reply('POST /user/refreshToken', { status: 500 });
  expect(app.getState().appReducer.alert.type).toBe('SOMETHING_WENT_WRONG');
});

test('a list reloads when the user comes back after a while', async () => {
  setClock('2026-03-05T09:00');
  const app = start();
  app.show(<Rooms floor="1" />);
  await answerRooms(app, 'before');
  turnTo('background');
  // Nothing was sent and `reload` is not set, so the list is due only because the two hours away
  // have raised the data version.
  wakeAt('2026-03-05T11:00');
  await answerReload(app, good([{ id: 'after' }]));
  expect(await screen.findByText('Room after')).toBeVisible();

  // Android's service keeps the app awake at midnight, when the list reloads for the first time.
  turnTo('background');
  setClock('2026-03-06T00:00');
  turnTo('inactive');
  await answerReload(app, good([{ id: 'midnight' }]));
  expect(await screen.findByText('Room midnight')).toBeVisible();
  // The reload at midnight does not use up the one for waking: eight hours later the list loads
  // again.
  wakeAt('2026-03-06T08:00');
  await answerReload(app, good([{ id: 'morning' }]));
  expect(await screen.findByText('Room morning')).toBeVisible();
});

test('a new day reloads the list; without a connection it waits for one, and raises no alert', async () => {
  setClock('2026-03-05T23:59');
  const app = start();
  app.show(<Rooms floor="1" />);
  await answerRooms(app, 'yesterday');
  wakeAt('2026-03-06T07:00');
  act(() => setOnline(false));
  await answerReload(app, '<html>', 502);
  expect(app.getState().appReducer.alert.show).toBe(false);
  // Nobody presses Retry here. The return of the connection alone makes the failed list ask for
  // both pages again.
  act(() => setOnline(true));
  await answerReload(app, good([{ id: 'today' }]));
  expect(screen.getByText('Room today')).toBeVisible();
});
