import type { SheetProps } from '@/core/store/feature';

import { SourceChoices, type Source } from './SourceChoices';

declare module '@/core/overlay-actions' {
  interface SheetData {
    /** Offers the camera and the gallery, and stays open until `pick` returns true for a photo. */
    PHOTO_PICKER: { pick: (source: 'camera' | 'gallery') => Promise<boolean> };
  }
}

export default function PhotoPickerSheet({ data, onClose }: SheetProps<'PHOTO_PICKER'>) {
  const choose = async (source: Source) => {
    if (await data.pick(source === 0 ? 'camera' : 'gallery')) onClose();
  };
  return (
    <SourceChoices
      offered={[
        { source: 0, label: 'auth.register.open_camera' },
        { source: 1, label: 'auth.register.open_gallery' },
      ]}
      onChoose={choose}
    />
  );
}
