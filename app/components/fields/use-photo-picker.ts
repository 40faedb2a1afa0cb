/*
 * Asks for the gallery first, then opens a sheet whose choice is handed to takePhoto, and gives
 * back the photo through a promise.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { showBottomSheet } from '@/core/overlay-actions';
import type { PickedFile, PictureWishes } from '@/platform/files/types';

import { usePreloadedSheet } from '../sheets/sheet-contents';
import { mayOpenGallery, takePhoto } from './use-file-picker';

/** `const photo = await pickPhoto()` takes one from the camera or the gallery; undefined when the user gives none. */
export function usePhotoPicker() {
  const dispatch = useDispatch();
  usePreloadedSheet('PHOTO_PICKER');
  return useCallback(
    async (wishes?: PictureWishes) => {
      if (!(await mayOpenGallery())) return undefined;
      return new Promise<PickedFile | undefined>((resolve) => {
        const pick = async (source: 'camera' | 'gallery') => {
          const photo = await takePhoto(source, wishes);
          // Without a photo the promise stays open, so the user can pick again; the sheet learns
          // the outcome from the returned boolean.
          if (photo) resolve(photo);
          return !!photo;
        };
        // Ends the waiting when the sheet closes without a photo. After a photo this changes
        // nothing, since a promise settles once.
        const onClosed = () => resolve(undefined);
        dispatch(showBottomSheet('photo', { type: 'PHOTO_PICKER', onClosed }, { pick }));
      });
    },
    [dispatch],
  );
}
