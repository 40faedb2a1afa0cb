/*
 * Checks two rules for an iPhone with mocked answers. A refused photo permission is reported as it
 * stood before the question was asked. An allowed location is not enough where an exact one is
 * needed, so the request goes on to ask for full accuracy.
 */
import { checkMultiple, requestLocationAccuracy, requestMultiple } from 'react-native-permissions';

import { permissions } from './index';

jest.mock('react-native-permissions', () => ({
  PERMISSIONS: { ANDROID: {}, IOS: { PHOTO_LIBRARY: 'photos' } },
  checkMultiple: jest.fn(),
  requestMultiple: jest.fn(async () => ({ photos: 'blocked' })),
  checkLocationAccuracy: async () => 'reduced',
  requestLocationAccuracy: jest.fn(),
}));

test.each(['denied', 'blocked'])(
  'an iPhone tells a refusal of now from an earlier one: before it was %s',
  async (before) => {
    // Asking ends as 'blocked' in both cases, so only this earlier check can tell them apart.
    jest.mocked(checkMultiple).mockResolvedValueOnce({ photos: before } as never);
    expect(await permissions.request('photos')).toBe(before);
    expect(requestMultiple).toHaveBeenCalled();
  },
);

test.each([
  ['exactLocation', 'full', 'granted'],
  ['exactLocation', 'reduced', 'denied'],
  ['beacons', 'reduced', 'denied'],
] as const)(
  'an iPhone that tells only roughly where it is asks for more: for %s, %s is %s',
  async (name, accuracy, answer) => {
    const allowed = { location: 'granted' } as never;
    jest.mocked(checkMultiple).mockResolvedValueOnce(allowed);
    jest.mocked(requestMultiple).mockResolvedValueOnce(allowed);
    // The accuracy is 'reduced' beforehand, so the result hangs on this reply: 'full' gives
    // 'granted', 'reduced' gives 'denied'.
    jest.mocked(requestLocationAccuracy).mockResolvedValueOnce(accuracy);
    expect(await permissions.request(name)).toBe(answer);
  },
);
