import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { useTexts } from '@/i18n';

import type { LibraryItem } from '../types';

/** What every entry of the library is drawn with, be it a tile or a row. */
export interface EntryProps {
  item: LibraryItem;
  /** Undefined as long as nothing at all is selected. */
  isSelected?: boolean;
  onOpen: () => void;
  onToggle: () => void;
}

interface Props extends Omit<EntryProps, 'item'> {
  children: ReactNode;
  style: StyleProp<ViewStyle>;
}

/** Opens at a tap; a long press begins a selection, in which taps select. */
export function SelectableItem({ isSelected, onOpen, onToggle, style, children }: Props) {
  const t = useTexts();
  const isSelecting = isSelected !== undefined;
  return (
    <Tappable
      // Always the same role: browsers would make another element, and lose the touch that is still on it.
      role="button"
      aria-pressed={isSelected}
      onPress={isSelecting ? onToggle : onOpen}
      onLongPress={onToggle}
      longPressLabel={t('document_request.select')}
      style={style}
    >
      {children}
    </Tappable>
  );
}
