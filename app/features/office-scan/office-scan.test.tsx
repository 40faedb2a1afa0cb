/*
 * Runs the feature in a started app: the tests call the scanner's props, answer each request by
 * hand, and look at the bodies sent, the screens visited and the events reported. The replies have
 * to follow the order in which the code asks: the radius when the screen opens, the building after
 * a read, then the scan itself. Position, permissions and clock are replaced per test to steer
 * which branch is taken.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';
import { AppState } from 'react-native';

import { setClock } from '@/core/clock';
import type { Tokens } from '@/core/session/session-actions';
import { startApp } from '@/main/testing';
import { analytics } from '@/platform/analytics';
import { geolocation } from '@/platform/geolocation';
import { permissions } from '@/platform/permissions';
import { QrScanner } from '@/platform/qr-scanner';
import { workingStatusSelector } from '@/today/selectors';

import { officeScan } from '.';
import { setRememberIntro } from './actions';
import { arePointsNear } from './are-points-near';
import ScanQRContainer from './screens/ScanQRContainer';

const ayu: Tokens = { accessToken: 'first', userType: 'AzureUser' };
const good = (data?: unknown) => ({ status: 200, data });
const RADIUS = 'GET /ert/config/radius';
const BUILDING = 'GET /ert/building/east%2Fwing/location';
/**
 * Split at '#', this gives 'door 1' as the code and 'east/wing' as the building, whose slash is
 * encoded in the path above. The fourth part only has to exist.
 */
const CODE = 'door 1#2#east/wing#Tower#more';
/** Where the phone of the tests is. */
const here = { latitude: '-6.2', longitude: 106.8 };

/**
 * Lets promises that are already resolved run on inside act, so that their state updates are
 * rendered before the next check.
 */
const settle = () => act(async () => undefined);
/**
 * Looked up anew at each use, because the props change with every render. It throws if no scanner
 * is shown.
 */
const scanner = () => screen.UNSAFE_getByType(QrScanner).props;
const read = async (text: string) => {
  act(() => scanner().onRead(text));
  await settle();
};

/**
 * The intro flag is set before the screen is shown, or the explanation would open and keep the
 * scanner inactive. The event mock is cleared so that a test counts only its own events.
 */
async function openScanner(radius: object = good({ radius: 100, enable: true })) {
  setClock('2026-03-05T08:15');
  jest.mocked(analytics.event).mockClear();
  const app = startApp([officeScan], ayu);
  app.dispatch(setRememberIntro(true));
  app.show(<ScanQRContainer />);
  await settle();
  await app.reply(RADIUS, radius);
  return app;
}

const events = () => jest.mocked(analytics.event).mock.calls.map(([name]) => name);

test('a code of the office where the user is leads to the status', async () => {
  const app = await openScanner();
  await read(CODE);
  // No second code may be read while the first is still being judged.
  expect(scanner().active).toBe(false);
  await app.reply(BUILDING, good(here));
  expect(app.bodies).toEqual([
    { qrCode: 'door 1', date: '2026-03-05 08:15:00', latitude: '-6.2', longitude: '106.8' },
  ]);
  await app.reply('POST /ert/wfo/scan', good({ qrScanned: true }));
  expect(app.visited).toEqual(['QRScanStatusDetailContainer']);
  expect(workingStatusSelector(app.getState())?.isScanned).toBe(true);
  expect(events()).toEqual(['scan_qr_success']);
});

test.each([
  ['an unknown building', { status: 400 }, 'This QR Code is not valid'],
  ['a building that is not found', { status: 404 }, 'This QR Code is not valid'],
  ['a building without a place', good({ latitude: '' }), 'This QR Code is not valid'],
  ['an office elsewhere', good({ ...here, latitude: -6.3 }), /not in the correct location/],
  ['a bad connection', { status: 503 }, 'An error has occurred'],
])('%s is told and sends nothing; the next code counts', async (_, building, title) => {
  const app = await openScanner();
  await read(CODE);
  await app.reply(BUILDING, building);
  expect(screen.getByText(title)).toBeVisible();
  expect(scanner().active).toBe(false);
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  expect(scanner().active).toBe(true);
  expect(app.bodies).toEqual([]);
});

// A 200 without qrScanned warns but reports no event. Both error replies carry a message, yet the
// 500 is expected to end in the general error text.
test.each([
  ['refused', { status: 400, message: 'No' }, 'This QR Code is not valid', ['scan_qr_api_error']],
  ['not accepted', good({}), 'This QR Code is not valid', []],
  ['not looked at', { status: 500, message: 'No' }, 'An error has occurred', ['scan_qr_api_error']],
])('a code that the backend has %s is told', async (_, reply, title, reported) => {
  const app = await openScanner();
  await read(CODE);
  await app.reply(BUILDING, good(here));
  await app.reply('POST /ert/wfo/scan', reply);
  expect(screen.getByText(title)).toBeVisible();
  expect(app.visited).toEqual([]);
  expect(events()).toEqual(reported);
});

// The last number is how many scans are sent. Either a scan or a warning comes out, so the
// warnings number 1 minus that.
test.each([
  ['checks the place', good({ radius: 100, enable: true }), 0],
  ['lets everybody in if it fails again', { status: 503 }, 1],
])('a radius that has failed is asked for again, and %s', async (_, radius, count) => {
  const app = await openScanner({ status: 503 });
  await read(CODE);
  // The store holds no radius yet, so this request comes before the one for the building. If it
  // fails too, the limit is an empty object and the distance is not checked.
  await app.reply(RADIUS, radius);
  await app.reply(BUILDING, good({ ...here, latitude: -6.3 }));
  expect(screen.queryAllByText(/not in the correct location/)).toHaveLength(1 - count);
  expect(app.bodies).toHaveLength(count);
});

/**
 * Keeps one position search pending until the returned function ends it without a position. It
 * replaces just the next search, so calling it before or after openScanner decides which one is
 * held up.
 */
const searchInVain = () => {
  let giveUp = () => {};
  const search = new Promise<{ problem: 'unavailable' }>(
    (resolve) => (giveUp = () => resolve({ problem: 'unavailable' })),
  );
  jest.mocked(geolocation.position).mockReturnValueOnce(search);
  return () => act(async () => giveUp());
};

test('the position found at the door counts where the phone finds none', async () => {
  const app = await openScanner();
  // The search at opening has already succeeded and the clock stands still, so the position is
  // fresh and the pending search is not waited for.
  searchInVain();
  await read(CODE);
  await app.reply(BUILDING, good(here));
  expect(app.bodies).toEqual([expect.objectContaining({ latitude: '-6.2', longitude: '106.8' })]);
});

test('whoever has opened the scanner on the way is looked for again at the office', async () => {
  const search = jest.mocked(geolocation.position);
  search.mockResolvedValueOnce({ value: { latitude: -6.3, longitude: 106.8 } });
  const app = await openScanner();
  // Ten minutes exceed the 60 seconds for which a position counts as fresh. The code must now wait
  // for the second search, as the first position would be refused.
  setClock('2026-03-05T08:25');
  let find = () => {};
  search.mockReturnValueOnce(
    new Promise((resolve) => {
      find = () => resolve({ value: { latitude: -6.2, longitude: 106.8 } });
    }),
  );
  await read(CODE);
  await app.reply(BUILDING, good(here));
  await act(async () => find());
  expect(app.bodies).toEqual([expect.objectContaining({ latitude: '-6.2' })]);
});

// With the check on, a missing position counts as elsewhere. With it off, the scan goes out with
// '0.0' for both coordinates, and no event follows because the scan gets no reply here.
test.each([
  [true, [], ['scan_qr_location_validation_error']],
  [false, [expect.objectContaining({ latitude: '0.0', longitude: '0.0' })], []],
])(
  'waits for the first position, without which only a check that is on (%s) ends it',
  async (enable, sent, reported) => {
    // Has to come before openScanner, so that the very first search is the one held up.
    const giveUp = searchInVain();
    const app = await openScanner(good({ radius: 100, enable }));
    await read(CODE);
    await app.reply(BUILDING, good(here));
    expect(app.bodies).toEqual([]);
    await giveUp();
    expect(app.bodies).toEqual(sent);
    expect(events()).toEqual(reported);
    expect(screen.queryByText('Sorry, you are not in the correct location') !== null).toBe(enable);
  },
);

// Three parts lack the fourth and open the alert, while an empty text only shows a toast.
test('a text that is no code of an office is refused at once, an unclear one too', async () => {
  const app = await openScanner();
  await read('door 1#2#east/wing');
  expect(screen.getByText('This QR Code is not valid')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  await read('');
  expect(screen.getByText('Ensure the QR is clear & unreflected')).toBeVisible();
  // The one request is the radius from the opening; neither text has asked for a building.
  expect(app.sent).toHaveLength(1);
});

test('explains itself until the user has had enough of it', async () => {
  const app = startApp([officeScan], ayu);
  // The camera is asked for first, so this answer is the camera's.
  jest.mocked(permissions.request).mockResolvedValueOnce('denied');
  app.show(<ScanQRContainer />);
  await settle();
  expect(screen.getByText('Please turn on camera access')).toBeVisible();
  expect(scanner().active).toBe(false);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Do not remind me again' }));
  expect(screen.getByRole('checkbox')).toBeChecked();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // The toast about the camera may still be there: only an alert, loading or the toast for an
  // unclear code stops the reading.
  expect(scanner().active).toBe(true);
  // The flag lives in the store and survives the unmount, so the second visit opens without the
  // explanation.
  screen.unmount();
  app.show(<ScanQRContainer />);
  await settle();
  expect(screen.queryByRole('checkbox')).toBeNull();
});

test('sees when the camera has been allowed in the settings', async () => {
  // Has to spy before the screen mounts, to catch the listeners that are called by hand below.
  const listen = jest.spyOn(AppState, 'addEventListener');
  jest.mocked(permissions.request).mockResolvedValueOnce('denied');
  await openScanner();
  expect(screen.queryByText('Place QR Code inside this square')).toBeNull();
  await act(async () => listen.mock.calls.forEach(([, hear]) => hear('active')));
  expect(screen.getByText('Place QR Code inside this square')).toBeVisible();
});

// A degree of latitude is about 111 km, so 0.0008 is some 89 m and 0.001 some 111 m. At 60 degrees
// north a degree of longitude is half as long: 0.0018 is about 100 m, 0.0019 about 106 m. The last
// row shows that a distance equal to the limit is near.
test.each([
  [{ lat: -6.1992, lng: 106 }, { lat: -6.2, lng: 106 }, 100, true],
  [{ lat: -6.199, lng: 106 }, { lat: -6.2, lng: 106 }, 100, false],
  [{ lat: 60, lng: 10.0018 }, { lat: 60, lng: 10 }, 100.01, true],
  [{ lat: 60, lng: 10.0019 }, { lat: 60, lng: 10 }, 100, false],
  [{ lat: -6.2, lng: 106 }, { lat: -6.2, lng: 106 }, 0, true],
])('%j is near %j within %d metres: %s', (currentPoint, targetPoint, m, isNear) => {
  expect(arePointsNear({ currentPoint, targetPoint, m })).toBe(isNear);
});
