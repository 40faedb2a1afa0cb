import BleManager from 'react-native-ble-manager';

import { beacons } from './index.android';

jest.mock('react-native-ble-manager', () => ({
  onDiscoverPeripheral: jest.fn(),
  onDidUpdateState: jest.fn(),
}));
jest.mock('../bluetooth', () => ({ bluetooth: { isOn: async () => true } }));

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
