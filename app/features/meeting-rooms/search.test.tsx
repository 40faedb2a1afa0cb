/*
 * Tests the way from the search form through the results to a room, against the started app with
 * scripted replies. The form tests share one start in `openForm`, while the later ones open the
 * results or a room directly with a fixed search. Query strings in the expected requests show
 * which building, floor and type the form really submits.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { setLatestBookedBuilding } from '@/core/session/session-actions';
import { press, startApp } from '@/main/testing';

import { meetingRooms } from '.';
import MeetingRoomDetailContainer from './screens/MeetingRoomDetailContainer';
import type { RoomSearch } from './types';

const tower = { id: 'a', name: 'Kivo Belora Tower' };
const annex = { id: 'b', name: 'Annex' };
/**
 * The annex comes first and is also the last booked building, while choosing external guests must
 * switch to the tower. The two cases can thus be told apart by `buildingId=b` and `buildingId=a`.
 */
const buildings = { status: 200, data: [annex, tower] };
/**
 * Floors 21 and 25 are open to guests and 20 is not, so the first floor on offer is 20 for an
 * internal meeting but 21 for one with guests.
 */
const floors = {
  status: 200,
  data: [20, 21, 25].map((floorNumber) => ({
    id: `f${floorNumber}`,
    floorName: `${floorNumber}`,
    floorNumber,
  })),
};
/**
 * Puts the named rooms on floor 21, with each name as the id too. `page([])` still contains the
 * floor, but with no rooms in it, which differs from an empty `data`.
 */
const page = (names: string[]) => ({
  status: 200,
  pageNo: 1,
  pageTotal: 1,
  totalRecord: names.length,
  data: [
    { floorName: '21', availableRooms: names.map((name) => ({ id: name, name, capacity: 8 })) },
  ],
});
/**
 * `more` is spread last, so a test can add fields such as facilities or replace the defaults.
 */
const room = (id: string, more = {}) => ({
  status: 200,
  pageNo: 1,
  pageTotal: 1,
  data: { id, name: id, capacity: 8, floor: { name: '21' }, reservations: [], ...more },
});
const search: RoomSearch = { selectedType: 'INTERNAL', date: '2026-03-05', building: tower };
const SEARCH = 'GET /cms/meeting-room/search?';

/**
 * The annex must be stored before the form opens, because the form takes its first building from
 * there; the floor request for building b confirms it. The clock is set so that applying the date
 * picker unchanged gives 2026-03-05.
 */
async function openForm() {
  setClock('2026-03-05T09:00');
  const app = startApp([meetingRooms]);
  app.dispatch(setLatestBookedBuilding(annex));
  await app.open({ name: 'MeetingRoomSearchContainer' });
  await app.reply('GET /cms/meeting-room/search-building', buildings);
  await app.reply('GET /ert/floor?floorStatus=true&buildingId=b', floors);
  await press(/Date/);
  await press('Apply');
  return app;
}

// The first submit finds nothing and must keep the user on the form with a message. The second
// submit, from that same form, finds a room and moves on to the results.
test('starts with the building of the last booking, and says when no room is free', async () => {
  const app = await openForm();
  await press('Submit');
  const query = 'pageNo=1&pageSize=10&date=2026-03-05&buildingId=b&selectedType=INTERNAL';
  await app.reply(SEARCH + query, { ...page([]), data: [] });
  expect(screen.getByText(/no meeting rooms for the that building/)).toBeVisible();
  await press('OK');

  await press('Submit');
  await app.reply(SEARCH, page(['Toba']));
  expect(await screen.findByText('Available Meeting Rooms')).toBeVisible();
  expect(screen.getByText('Floor 21')).toBeVisible();
});

// The switch to external guests asks for the floors of the tower, and this request fails. After
// the retry succeeds, the floor field must be usable but still without a choice.
test('floors that failed to load can be loaded again', async () => {
  const app = await openForm();
  fireEvent.press(screen.getByRole('radio', { name: 'Internal & External' }));
  await app.reply('GET /ert/floor?floorStatus=true&buildingId=a', { status: 500 });
  await press('OK');
  await press('Retry');
  await app.reply('GET /ert/floor?floorStatus=true&buildingId=a', floors);
  expect(screen.getByRole('button', { name: 'Floor, Select floor' })).toBeEnabled();
});

// Accepting the picker's first entry must submit `floorId=f21`, which shows that floor 20 was
// filtered out. The search finds no room, so the form stays open, and going back to 'Internal'
// must leave it without a valid choice.
test('with guests, only two floors of the headquarters are offered', async () => {
  const app = await openForm();
  fireEvent.press(screen.getByRole('radio', { name: 'Internal & External' }));
  expect(screen.getByDisplayValue('Kivo Belora Tower')).toBeVisible();
  await app.reply('GET /ert/floor?floorStatus=true&buildingId=a', floors);
  await press(/Floor/);
  await press('Continue');
  await press('Submit');
  await app.reply(
    `${SEARCH}pageNo=1&pageSize=10&date=2026-03-05&buildingId=a&floorId=f21`,
    page([]),
  );

  await press('OK');
  fireEvent.press(await screen.findByRole('radio', { name: 'Internal' }));
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
});

// Typing "ann" no longer names a building, so submitting is blocked until the annex is chosen
// again. As it is the same building, floor 20 stays and no second floor request is sent. Later,
// the half-typed "tow" must not come back after switching the type to external and back to
// internal.
test('a half-typed building cannot be submitted, and choosing the same one keeps the floor', async () => {
  const app = await openForm();
  const submit = screen.getByRole('button', { name: 'Submit' });
  await press(/Floor/);
  await press('Continue');
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Building'), text);
  type('ann');
  expect(submit).toBeDisabled();
  fireEvent.press(screen.getByText('Annex'));
  expect(submit).toBeEnabled();
  expect(screen.getByText('Floor 20')).toBeVisible();
  expect(app.sent.filter((line) => line.startsWith('GET /ert/floor'))).toHaveLength(1);

  type('tow');
  fireEvent.press(screen.getByRole('radio', { name: 'Internal & External' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Internal' }));
  expect(screen.getByLabelText('Building')).toHaveDisplayValue('');
});

// The second reply names another room, so finding 'Poso' proves that the list shows the new search
// and not the kept result.
test('searches again when the user returns from a room', async () => {
  const app = startApp([meetingRooms]);
  await app.open({ name: 'MeetingRoomSearchResultsContainer', params: { search } });
  await app.reply(SEARCH, page(['Toba']));
  await press(/Toba/);
  await press('Back');
  await app.reply(`${SEARCH}pageNo=1`, page(['Poso']));
  expect(screen.getByText('Poso')).toBeVisible();
});

// The button stays disabled until the room, limit and count have arrived. Both numbers come as
// strings, and they must be compared as numbers: 10 exceeds 9, whereas the text '10' sorts before
// '9'. The press then shows the message, and the booking form must not open.
test('says that the day has too many bookings before the form opens', async () => {
  const app = startApp([meetingRooms]);
  await app.open({
    name: 'MeetingRoomDetailContainer',
    params: { roomID: 'Toba', name: 'Toba', search },
  });
  const book = screen.getByRole('button', { name: 'Make a Booking' });
  expect(book).toBeDisabled();
  await app.reply('GET /cms/meeting-room/Toba', room('Toba'));
  await app.reply('GET /cms/meeting-room/config/MAX_BOOKING', {
    status: 200,
    data: { value: '9' },
  });
  const count = 'GET /cms/meeting-room/my-reservation/count-reservation?date=2026-03-05';
  await app.reply(count, { status: 200, data: { value: '10' } });
  fireEvent.press(book);
  expect(screen.getByText(/exceeded maximum number of meeting bookings/)).toBeVisible();
  await press('OK');
  expect(screen.queryByText('Booking summary')).toBeNull();
});

// Rooms are mounted directly and not through navigation, so two can exist at once, as during a
// transition. Unmounting the first must not clear the data of the second. Finally the first room
// is shown again without a reply, and its earlier facilities must not appear.
test('a closing room does not disturb the next one', async () => {
  const app = startApp([meetingRooms]);
  const open = async (roomID: string) => {
    const shown = app.show(
      <MeetingRoomDetailContainer route={{ params: { roomID, name: roomID, search } }} />,
    );
    const reply = room(roomID, { facilities: [`TV of ${roomID}`] });
    await app.reply(`GET /cms/meeting-room/${roomID}`, reply);
    return shown;
  };
  const closing = await open('toba');
  const next = await open('poso');
  closing.unmount();
  expect(next.getByText('TV of poso')).toBeVisible();
  next.unmount();
  app.show(
    <MeetingRoomDetailContainer route={{ params: { roomID: 'toba', name: 'toba', search } }} />,
  );
  expect(screen.queryByText('TV of toba')).toBeNull();
});
