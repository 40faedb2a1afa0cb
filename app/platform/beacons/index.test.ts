/*
 * Runs the Android beacon watch against a mocked Bluetooth library, whose registered callbacks the
 * tests take from the mocks and call themselves. One test feeds in a raw advertisement and expects
 * the decoded beacon. The other moves a fake clock to see when scans start.
 */
import BleManager, { BleState } from 'react-native-ble-manager';

import { beacons } from './index.android';

jest.mock('react-native-ble-manager', () => ({
  BleScanMode: {},
  BleState: { On: 'on' },
  onDiscoverPeripheral: jest.fn(() => ({ remove: () => undefined })),
  onDidUpdateState: jest.fn(() => ({ remove: () => undefined })),
  scan: jest.fn(),
  stopScan: jest.fn(),
}));
jest.mock('../bluetooth', () => ({ bluetooth: { isOn: async () => true } }));
beforeEach(() => jest.useFakeTimers());

test('an Android phone reports beacons that it has not been told of', async () => {
  const beacon = { uuid: 'f7826da6-4fa2-4e98-8024-bc5b71e0893e', major: 1, minor: 2 };
  const onSeen = jest.fn();
  await beacons.watch([], onSeen);
  const [[find]] = jest.mocked(BleManager.onDiscoverPeripheral).mock.calls;
  const uuid = Buffer.from(beacon.uuid.replace(/-/g, ''), 'hex');
  // After two leading bytes come the 16 of the uuid, then major 1 as 0, 1 and minor 2 as 0, 2,
  // high byte first. One more byte ends the record.
  const bytes = [0x02, 0x15, ...uuid, 0, 1, 0, 2, 0];
  find({ advertising: { manufacturerData: { '004c': { bytes } } } } as never);
  expect(onSeen.mock.calls).toEqual([[beacon]]);
});

test('an Android phone, which ends a search after half an hour, finds a beacon hours later', async () => {
  const { value: stop } = await beacons.watch([], jest.fn());
  const [report] = jest.mocked(BleManager.onDidUpdateState).mock.lastCall!;
  report({ state: BleState.On });
  // Forgets the scans so far, so that the counts below are only of those that the clock brings:
  // one at 30 minutes, none in the hour after the stop.
  jest.mocked(BleManager.scan).mockClear();
  jest.advanceTimersByTime(30 * 60_000);
  expect(BleManager.scan).toHaveBeenCalledTimes(1);
  stop?.();
  jest.advanceTimersByTime(60 * 60_000);
  expect(BleManager.scan).toHaveBeenCalledTimes(1);
});
