/*
 * Checks pickFrom against mocked platform modules: what a refused permission leads to, and what
 * replaces Android's files when they are unavailable.
 */
import { Platform } from 'react-native';

import { files } from '@/platform/files';
import { permissions } from '@/platform/permissions';
import type { PermissionAnswer } from '@/platform/permissions/types';
import { systemAlert } from '@/platform/system-alert';

import { pickFrom } from './use-file-picker';

test.each<['camera' | 'gallery', PermissionAnswer, number]>([
  ['camera', 'denied', 0],
  ['camera', 'blocked', 1],
  ['gallery', 'blocked', 1],
])('a %s that is %s offers the settings %d times', async (source, answer, offers) => {
  // The rows share this mock, so calls from an earlier row would be counted again.
  jest.mocked(systemAlert.confirm).mockClear();
  jest.mocked(permissions.request).mockResolvedValueOnce(answer);
  expect(await pickFrom(source)).toBeUndefined();
  expect(systemAlert.confirm).toHaveBeenCalledTimes(offers);
  expect(files.picture).not.toHaveBeenCalled();
});

// The fallback depends on both the platform and the problem, so both are set here. The result must
// name the gallery as its source, not the files that were asked for.
test('where Android shows no files any more, it still gives photos', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(files.document).mockResolvedValueOnce({ problem: 'unavailable' });
  expect(await pickFrom('files')).toMatchObject({ source: 'gallery', name: 'photo.jpg' });
});
