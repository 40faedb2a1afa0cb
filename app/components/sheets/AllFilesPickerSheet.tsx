import type { SheetProps } from '@/core/feature';

import { SourceChoices, type Source } from './SourceChoices';

declare module '@/core/overlay-actions' {
  interface SheetData {
    ALL_FILES_PICKER: { callback: (source: Source) => void; withoutFiles?: boolean };
  }
}

export default function AllFilesPickerSheet({ data, onClose }: SheetProps<'ALL_FILES_PICKER'>) {
  const choose = (source: Source) => {
    onClose();
    data.callback(source);
  };
  return <SourceChoices offered={data.withoutFiles ? [0, 1] : [0, 1, 2]} onChoose={choose} />;
}
