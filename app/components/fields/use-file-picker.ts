import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { showBottomSheet, showCustomAlert } from '@/core/app-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';
import { files } from '@/platform/files';
import type { PickedFile, PictureWishes } from '@/platform/files/types';
import { permissions } from '@/platform/permissions';

import { usePreloadedSheet } from '../sheets/sheet-contents';
import type { Source } from '../sheets/SourceChoices';

interface Wishes extends PictureWishes {
  /** Offers the gallery and the files only. */
  withoutCamera?: boolean;
}

const names = ['camera', 'gallery', 'files'] as const;

export interface ChosenFile extends PickedFile {
  source: (typeof names)[number];
}

/**
 * `const file = await pickFile()` asks where from, for the permission and for the file; undefined when the user
 * gives none. Sizes are the caller's to check.
 */
export function useFilePicker() {
  const dispatch = useDispatch();
  usePreloadedSheet('ALL_FILES_PICKER');
  return useCallback(
    async ({ withoutCamera, ...wishes }: Wishes = {}): Promise<ChosenFile | undefined> => {
      const choice = await new Promise<Source | undefined>((resolve) => {
        // An answer follows the closing at once, and then has come first.
        const onClosed = () => void setTimeout(resolve);
        const type = withoutCamera ? 'IMAGE_PICKER' : 'ALL_FILES_PICKER';
        dispatch(showBottomSheet('file', { type, onClosed }, { callback: resolve }));
      });
      if (choice === undefined) return undefined;
      const source = names[choice];
      if (source === 'files') return named(source, await files.document());

      const answer = await permissions.request(source === 'camera' ? 'camera' : 'photos');
      if (answer === 'granted' || answer === 'limited')
        return named(source, await files.picture(source, wishes));
      dispatch(permissionAlert(source));
      return undefined;
    },
    [dispatch],
  );
}

const named = (source: ChosenFile['source'], { value }: { value?: PickedFile }) =>
  value && { ...value, source };

const permissionAlert = (source: 'camera' | 'gallery') =>
  showCustomAlert({
    type: 'PERMISSION_REQUIRED',
    icon: Images.icons.status.ic_warning,
    title: translate(
      source === 'camera' ? 'general.permission.camera_access' : 'auth.register.permission_error',
    ),
    primaryButtonTitle: translate('general.close'),
    secondaryButtonTitle: translate('general.go_to_settings'),
  });
