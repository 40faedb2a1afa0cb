import { useEffect, type ComponentType } from 'react';

import type { SheetData } from '@/core/overlay-actions';

import { lazyComponent } from '../loading/lazy-component';

/** Each sheet draws the data of its own kind: `showBottomSheet` checks that type and data match. */
export type SheetContents = Partial<
  Record<keyof SheetData, ComponentType<{ data: never; onClose: () => void }>>
>;

export const ownSheets = {
  DATE_PICKER: lazyComponent(() => import('../calendar/DatePicker')),
  TIME_PICKER: lazyComponent(() => import('./TimePickerSheet')),
  ALL_FILES_PICKER: lazyComponent(() => import('./AllFilesPickerSheet')),
  IMAGE_PICKER: lazyComponent(() => import('./ImagePickerSheet')),
  PHOTO_PICKER: lazyComponent(() => import('./PhotoPickerSheet')),
  FILTER_PICKER: lazyComponent(() => import('./FilterPickerSheet')),
} satisfies SheetContents;

/** Loads a sheet's code early, so that it never opens empty. */
export const usePreloadedSheet = (type: keyof typeof ownSheets) =>
  useEffect(() => void ownSheets[type].preload().catch(() => undefined), [type]);
