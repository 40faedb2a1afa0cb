import { checkMultiple, requestMultiple } from 'react-native-permissions';

import { permissions } from './index';

jest.mock('react-native-permissions', () => ({
  PERMISSIONS: { ANDROID: {}, IOS: { PHOTO_LIBRARY: 'photos' } },
  checkMultiple: jest.fn(),
  requestMultiple: jest.fn(async () => ({ photos: 'blocked' })),
}));

test.each(['denied', 'blocked'])(
  'an iPhone tells a refusal of now from an earlier one: before it was %s',
  async (before) => {
    jest.mocked(checkMultiple).mockResolvedValueOnce({ photos: before } as never);
    expect(await permissions.request('photos')).toBe(before);
    expect(requestMultiple).toHaveBeenCalled();
  },
);
