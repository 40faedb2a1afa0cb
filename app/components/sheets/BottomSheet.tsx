import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { hideBottomSheet, type OpenSheet } from '@/core/overlay-actions';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { preloadWhenIdle } from '../loading/preload-when-idle';
import { Sheet } from '../overlays/Sheet';
import { ownSheets, type SheetContents } from './sheet-contents';

/** Shows what `showBottomSheet` has put into the store. Features bring the contents that only they can draw. */
export function BottomSheet({ contents }: { contents: SheetContents }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const sheets = useSelector((state) => state.appReducer.bottomSheets);
  useEffect(() => void preloadWhenIdle(Object.values(ownSheets)), []);
  return Object.values(sheets).map((sheet) => {
    const { id, config, data } = sheet;
    const Content = { ...ownSheets, ...contents }[config.type];
    const close = () => {
      dispatch(hideBottomSheet(id));
      config.onClosed?.();
    };
    return (
      <Sheet
        key={numberOf(sheet)}
        onClose={close}
        label={t('general.please_select')}
        draggable={config.draggable}
        closable={config.closable}
      >
        {Content && <Content data={data as never} onClose={close} />}
      </Sheet>
    );
  });
}

const numbers = new WeakMap<OpenSheet, number>();
let last = 0;

/** An answer may open a sheet with the same id at once: a new key keeps it from taking over the old state. */
function numberOf(sheet: OpenSheet) {
  if (!numbers.has(sheet)) numbers.set(sheet, ++last);
  return numbers.get(sheet);
}
