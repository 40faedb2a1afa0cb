import { useCallback } from 'react';
import { Platform } from 'react-native';
import { useDispatch } from 'react-redux';

import { showBottomSheet } from '@/core/overlay-actions';
import { files } from '@/platform/files';
import type { PickedFile, PictureWishes } from '@/platform/files/types';
import { permissions } from '@/platform/permissions';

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
  // The camera asks for its permission itself.
  if (source === 'gallery' && !(await mayOpenGallery())) return undefined;
  const { value } = await (source === 'files' ? files.document() : files.picture(source, wishes));
  return value && { ...value, source };
}

export const mayOpenGallery = async () =>
  ['granted', 'limited'].includes(await permissions.request('photos'));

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
