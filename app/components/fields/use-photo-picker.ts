import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { showBottomSheet } from '@/core/overlay-actions';
import { translate } from '@/i18n';
import { files } from '@/platform/files';
import type { PickedFile, PictureWishes } from '@/platform/files/types';
import { permissions } from '@/platform/permissions';
import { phoneSettings } from '@/platform/phone-settings';
import { systemAlert } from '@/platform/system-alert';

import { usePreloadedSheet } from '../sheets/sheet-contents';

/** `const photo = await pickPhoto()` takes one from the camera or the gallery; undefined when the user gives none. */
export function usePhotoPicker() {
  const dispatch = useDispatch();
  usePreloadedSheet('PHOTO_PICKER');
  return useCallback(
    async (wishes?: PictureWishes) => {
      if (!(await mayOpenPhotos())) return undefined;
      return new Promise<PickedFile | undefined>((resolve) => {
        const pick = async (source: 'camera' | 'gallery') => {
          const { value } = await files.picture(source, wishes);
          if (value) resolve(value);
          return !!value;
        };
        const onClosed = () => resolve(undefined);
        dispatch(showBottomSheet('photo', { type: 'PHOTO_PICKER', onClosed }, { pick }));
      });
    },
    [dispatch],
  );
}

/** Offers the phone's settings to users who have blocked access to their photos. */
async function mayOpenPhotos() {
  const answer = await permissions.request('photos');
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
