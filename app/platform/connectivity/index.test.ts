/*
 * Checks that a watcher which first finds no connection asks again by itself. The mocked listener
 * reports nothing, so the second answer can only come from another query within the fake minute.
 */
import { getNetworkStateAsync } from 'expo-network';

import { connectivity } from './index';

jest.mock('expo-network', () => ({
  getNetworkStateAsync: jest.fn(),
  addNetworkStateListener: () => ({ remove: () => undefined }),
}));

test('asks again while there is no connection, since Android does not tell when it allows one', async () => {
  jest.useFakeTimers();
  jest.mocked(getNetworkStateAsync).mockResolvedValue({ isConnected: true });
  // Used up before the lasting answer above: offline once, then online for each later query.
  jest.mocked(getNetworkStateAsync).mockResolvedValueOnce({ isConnected: false });
  const told: boolean[] = [];
  const stop = connectivity.watch((isOnline) => told.push(isOnline));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual([false, true]);
  stop();
});
