/*
 * Checks when a tap that should switch on location leads to Android's settings instead of Google's
 * question. Location services stay off throughout, and the question is first declined, then left
 * open for good.
 */
import { enableNetworkProviderAsync } from 'expo-location';
import { Linking } from 'react-native';

import { geolocation } from './index';

jest.mock('expo-location', () => ({
  Accuracy: {},
  hasServicesEnabledAsync: async () => false,
  enableNetworkProviderAsync: jest.fn(async () => Promise.reject(new Error('declined'))),
}));
jest.mock('../permissions', () => ({}));

test("Android's settings open where Google's question was lost, and would not open again", async () => {
  const openSettings = jest.spyOn(Linking, 'sendIntent').mockResolvedValue();
  // A refusal is no loss: the next tap asks again.
  expect(await geolocation.switchOn()).toEqual({ problem: 'refused' });
  jest.mocked(enableNetworkProviderAsync).mockReturnValueOnce(new Promise(() => undefined));
  void geolocation.switchOn();
  // Lets waiting promises run, so that the first tap gets as far as its question.
  await new Promise(setImmediate);
  // A second tap, before the question shows.
  void geolocation.switchOn();
  await new Promise(setImmediate);
  expect(openSettings).not.toHaveBeenCalled();
  const time = Date.now();
  // Only the clock moves on, by a minute. The open question then counts as lost, and the next tap
  // opens the settings.
  jest.spyOn(Date, 'now').mockReturnValue(time + 60_000);
  expect(await geolocation.switchOn()).toEqual({ problem: 'refused' });
  expect(openSettings).toHaveBeenCalledWith('android.settings.LOCATION_SOURCE_SETTINGS');
});
