import { useCallback } from 'react';
import { Platform } from 'react-native';
import { useDispatch } from 'react-redux';

import type { AlertType } from '@/core/alert-types';
import { failureAlert } from '@/core/failure-alerts';
import { showBottomSheet, showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';
import { files } from '@/platform/files';
import type { PickedFile, PictureWishes } from '@/platform/files/types';
import { permissions } from '@/platform/permissions';

import { usePreloadedSheet } from '../sheets/sheet-contents';

interface Wishes extends PictureWishes {
  withoutCamera?: boolean;
  /** With `withoutCamera` too, the gallery opens without a question. */
  withoutFiles?: boolean;
  /** Android, whose files show the photos too, opens them at once. */
  filesOnAndroid?: boolean;
  /** The most bytes, perhaps by the source: an alert tells of a larger file, and it is not given. */
  maxSize?: number | ((source: Source) => number);
  tooLargeText?: string;
}

/** For photos with something to read: cameras make them larger than servers take them. */
export const READABLE: PictureWishes = { maxWidth: 1920, quality: 0.8 };

const names = ['camera', 'gallery', 'files'] as const;
type Source = (typeof names)[number];

export interface ChosenFile extends PickedFile {
  source: Source;
}

/**
 * `const [photo] = await pickFiles({ most: 5 })` asks where from, for the permission and for the files; empty when
 * the user gives none. Only the gallery gives several at once.
 */
export function useFilesPicker() {
  const dispatch = useDispatch();
  usePreloadedSheet('ALL_FILES_PICKER');
  return useCallback(
    async ({ most, ...wishes }: Wishes & { most: number }): Promise<ChosenFile[]> => {
      const { withoutCamera, withoutFiles, filesOnAndroid, ...rest } = wishes;
      const { maxSize = Infinity, tooLargeText, ...look } = rest;
      const ask = (resolve: (choice?: 0 | 1 | 2) => void) => {
        // An answer follows the closing at once, and then has come first.
        const onClosed = () => void setTimeout(resolve);
        const config = {
          type: withoutCamera ? 'IMAGE_PICKER' : 'ALL_FILES_PICKER',
          onClosed,
        } as const;
        dispatch(showBottomSheet('file', config, { callback: resolve, withoutFiles }));
      };
      const isFiles = filesOnAndroid && Platform.OS === 'android';
      const only = isFiles ? 2 : withoutCamera && withoutFiles ? 1 : undefined;
      const choice = only ?? (await new Promise(ask));
      if (choice === undefined) return [];
      const source = names[choice];
      if (source !== 'files') {
        const answer = await permissions.request(source === 'camera' ? 'camera' : 'photos');
        if (answer !== 'granted' && answer !== 'limited') {
          dispatch(permissionAlert(source));
          return [];
        }
      }
      const limit = typeof maxSize === 'function' ? maxSize(source) : maxSize;
      const { value = [], problem } = await pickFrom(source, most, look, limit);
      if (problem === 'unavailable') dispatch(failureAlert('generic'));
      if (problem === 'unreadable')
        dispatch(refusalAlert('DOCUMENT_TYPE_INVALID', translate('general.unreadable_picture')));
      const picked = value.map((file) => ({ ...file, source }));
      const fitting = picked.filter(({ size }) => size <= limit);
      if (fitting.length < picked.length) {
        const isFile = source === 'files';
        const text = translate(isFile ? 'auction.file_too_large' : 'auction.image_too_large');
        dispatch(refusalAlert('DOCUMENT_SIZE_EXCEEDED', tooLargeText ?? text));
      }
      return fitting;
    },
    [dispatch],
  );
}

/** Picks one file, as `useFilesPicker` does several; undefined when the user gives none. */
export function useFilePicker() {
  const pickFiles = useFilesPicker();
  return useCallback(
    async (wishes: Wishes = {}): Promise<ChosenFile | undefined> =>
      (await pickFiles({ ...wishes, most: 1 }))[0],
    [pickFiles],
  );
}

async function pickFrom(source: Source, most: number, wishes: PictureWishes, maxSize: number) {
  if (source === 'gallery' && most > 1) return files.pictures(most, wishes);
  const { value, problem } = await (source === 'files'
    ? files.document({ ...wishes, maxSize })
    : files.picture(source, wishes));
  return { value: value && [value], problem };
}

const refusalAlert = (type: AlertType, title: string) =>
  showCustomAlert({ type, icon: Images.icons.status.ic_warning, title });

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
