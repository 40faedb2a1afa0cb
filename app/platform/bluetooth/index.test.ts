/*
 * Checks how an iPhone's Bluetooth state becomes a yes or no. The mocked library reports Unknown
 * first and the final state right after it, so an answer taken from the first report could not
 * tell the two cases apart.
 */
import BleManager, { BleState } from 'react-native-ble-manager';

import { bluetooth } from './index';

jest.mock('react-native-ble-manager', () => ({
  BleState: { Unknown: 'unknown', Resetting: 'resetting', Unauthorized: 'unauthorized', On: 'on' },
  start: async () => undefined,
  checkState: async () => undefined,
  onDidUpdateState: jest.fn(),
}));

test.each([
  ['off', false],
  // Who has refused Bluetooth to the app is not told to switch it on.
  ['unauthorized', true],
])('an iPhone whose Bluetooth is %s counts as on: %s', async (final, isOn) => {
  jest.mocked(BleManager.onDidUpdateState).mockImplementationOnce((report) => {
    const states = [BleState.Unknown, final as BleState];
    // The reports come only after the subscription has been returned, so a listener can already
    // remove itself.
    setImmediate(() => states.forEach((state) => report({ state })));
    return { remove: () => undefined } as never;
  });
  expect(await bluetooth.isOn()).toBe(isOn);
});
