import { useEffect, type ComponentType } from 'react';

import type { SheetData } from '@/core/overlay-actions';

import { lazyComponent } from '../loading/lazy-component';

/** Each sheet draws the data of its own kind: `showBottomSheet` has seen to it that they fit. */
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

/** Fetches a sheet's code before it is wanted, so that it never opens empty. */
export const usePreloadedSheet = (type: keyof typeof ownSheets) =>
  useEffect(() => void ownSheets[type].preload().catch(() => undefined), [type]);
