/*
 * Answers permission questions from a fixed list that has only a rough position and the Bluetooth
 * scan, and checks what the app makes of it.
 */
import { Platform } from 'react-native';

import type { Permissions } from './types';

const granted = ['android.permission.ACCESS_COARSE_LOCATION', 'android.permission.BLUETOOTH_SCAN'];

jest.mock('react-native-permissions', () => {
  const answer = async (asked: string[]) =>
    Object.fromEntries(asked.map((each) => [each, granted.includes(each) ? 'granted' : 'denied']));
  // Turns whatever name is read into its permission text, so the mock needs no list of its own.
  const ANDROID = new Proxy({}, { get: (_, name) => `android.permission.${String(name)}` });
  return { PERMISSIONS: { ANDROID }, checkMultiple: answer, requestMultiple: jest.fn(answer) };
});

test('a rough position is a location, but enough neither for the office scan nor for beacons', async () => {
  Platform.OS = 'android';
  // Loaded only now, so that the module finds Android as the platform from its first line.
  const { permissions } = jest.requireActual<{ permissions: Permissions }>('./index');
  expect(await permissions.request('location')).toBe('granted');
  expect(await permissions.check('exactLocation')).toBe('denied');
  expect(await permissions.check('beacons')).toBe('denied');
  // The check alone was enough for 'location', so the user saw no question.
  expect(jest.requireMock('react-native-permissions').requestMultiple).not.toHaveBeenCalled();
});
