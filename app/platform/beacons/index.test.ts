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

test("an Android phone reports the offices' beacons, and none of a shop", async () => {
  const office = { uuid: 'F7826DA6-4FA2-4E98-8024-BC5B71E0893E', major: 1, minor: 2 };
  const onSeen = jest.fn();
  await beacons.watch([office], onSeen);
  const [[find]] = jest.mocked(BleManager.onDiscoverPeripheral).mock.calls;
  const uuid = Buffer.from(office.uuid.replace(/-/g, ''), 'hex');
  for (const minor of [3, 2]) {
    const bytes = [0x02, 0x15, ...uuid, 0, 1, 0, minor, 0];
    find({ advertising: { manufacturerData: { '004c': { bytes } } } } as never);
  }
  expect(onSeen.mock.calls).toEqual([[{ ...office, uuid: office.uuid.toLowerCase() }]]);
});

test('an Android phone, which ends a search after half an hour, finds a beacon hours later', async () => {
  const { value: stop } = await beacons.watch([], jest.fn());
  const [report] = jest.mocked(BleManager.onDidUpdateState).mock.lastCall!;
  report({ state: BleState.On });
  jest.mocked(BleManager.scan).mockClear();
  jest.advanceTimersByTime(30 * 60_000);
  expect(BleManager.scan).toHaveBeenCalledTimes(1);
  stop?.();
  jest.advanceTimersByTime(60 * 60_000);
  expect(BleManager.scan).toHaveBeenCalledTimes(1);
});
