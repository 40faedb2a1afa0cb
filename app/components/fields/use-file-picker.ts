import { useCallback } from 'react';
import { Platform } from 'react-native';
import { useDispatch } from 'react-redux';

import { settle } from '@/core/navigation/settling';
import { showBottomSheet } from '@/core/overlay-actions';
import { translate } from '@/i18n';
import { files } from '@/platform/files';
import type { PickedFile, PictureWishes } from '@/platform/files/types';
import { permissions } from '@/platform/permissions';
import { phoneSettings } from '@/platform/phone-settings';
import { systemAlert } from '@/platform/system-alert';

import { usePreloadedSheet } from '../sheets/sheet-contents';

const sources = ['camera', 'gallery', 'files'] as const;
type Source = (typeof sources)[number];

export interface ChosenFile extends PickedFile {
  source: Source;
}

/** Photos keep their size and quality unless `wishes` say otherwise; undefined when the user picks none. */
export async function pickFrom(
  source: Source,
  wishes?: PictureWishes,
): Promise<ChosenFile | undefined> {
  // A second tap would come before the phone shows its files, and find them busy.
  settle();
  if (source !== 'files') {
    const photo = await takePhoto(source, wishes);
    return photo && { ...photo, source };
  }
  const { value: file, problem } = await files.document();
  // If the app was closed beneath Android's files while its service ran on, they never open again.
  if (problem === 'unavailable' && Platform.OS === 'android') return pickFrom('gallery', wishes);
  return file && { ...file, source };
}

export async function takePhoto(source: 'camera' | 'gallery', wishes?: PictureWishes) {
  // Browsers offer their camera without a permission.
  const isFree = source === 'camera' && Platform.OS === 'web';
  if (!isFree && !(await mayUse(source === 'camera' ? 'camera' : 'photos'))) return undefined;
  return (await files.picture(source, wishes)).value;
}

export const mayOpenGallery = () => mayUse('photos');

/** Offers the phone's settings to users who have blocked it there: they are not asked any more. */
async function mayUse(ability: 'camera' | 'photos') {
  const answer = await permissions.request(ability);
  if (answer === 'blocked' || answer === 'unavailable') {
    const isWanted = await systemAlert.confirm({
      message: translate('auth.register.permission_error'),
      accept: translate('general.settings'),
      cancel: translate('general.cancel'),
    });
    if (isWanted) void phoneSettings.open('app');
  }
  return answer === 'granted' || answer === 'limited';
}

/** `const file = await pickFile({ quality: 0.4 })` asks where from first. */
export function useFilePicker(sheet: 'ALL_FILES_PICKER' | 'IMAGE_PICKER' = 'ALL_FILES_PICKER') {
  const dispatch = useDispatch();
  usePreloadedSheet(sheet);
  return useCallback(
    async (wishes?: PictureWishes) => {
      // Android's files show the photos, too.
      if (sheet === 'IMAGE_PICKER' && Platform.OS === 'android') return pickFrom('files');
      const choice = await new Promise<0 | 1 | 2 | undefined>((resolve) => {
        // A choice is reported right after the closing: waiting lets it resolve first.
        const onClosed = () => void setTimeout(resolve);
        dispatch(showBottomSheet('file', { type: sheet, onClosed }, { callback: resolve }));
      });
      return choice === undefined ? undefined : pickFrom(sources[choice], wishes);
    },
    [dispatch, sheet],
  );
}
