/*
 * Offers the gallery and the files through `SourceChoices` and hands the chosen source, 1 or 2, to
 * the opener's `callback`.
 */
import type { SheetProps } from '@/core/store/feature';

import { SourceChoices, type Source } from './SourceChoices';

declare module '@/core/overlay-actions' {
  interface SheetData {
    /** Offers the gallery and the files, but not the camera. */
    IMAGE_PICKER: { callback: (source: Source) => void };
  }
}

export default function ImagePickerSheet({ data, onClose }: SheetProps<'IMAGE_PICKER'>) {
  const choose = (source: Source) => {
    // The callback may open the next sheet under the same id, so this one has to be gone before.
    onClose();
    data.callback(source);
  };
  return (
    <SourceChoices
      offered={[
        { source: 1, label: 'general.select_from_gallery' },
        { source: 2, label: 'general.select_from_files' },
      ]}
      onChoose={choose}
    />
  );
}
