/*
 * Offers the camera, the gallery and the files, and hands the chosen source to the opener's
 * `callback`.
 */
import type { SheetProps } from '@/core/store/feature';

import { SourceChoices, type Source } from './SourceChoices';

declare module '@/core/overlay-actions' {
  interface SheetData {
    ALL_FILES_PICKER: { callback: (source: Source) => void };
  }
}

export default function AllFilesPickerSheet({ data, onClose }: SheetProps<'ALL_FILES_PICKER'>) {
  const choose = (source: Source) => {
    // Closing comes first: if the callback opens a sheet with the same id, a later closing would
    // hide that one.
    onClose();
    data.callback(source);
  };
  return (
    <SourceChoices
      offered={[
        { source: 0, label: 'general.take_photo' },
        { source: 1, label: 'general.select_from_gallery' },
        { source: 2, label: 'general.select_from_files' },
      ]}
      onChoose={choose}
    />
  );
}
