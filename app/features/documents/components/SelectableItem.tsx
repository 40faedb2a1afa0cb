import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { pressedState } from '@/components/buttons/chosen';
import { Tappable } from '@/components/buttons/Tappable';
import { useTexts } from '@/i18n';

import type { LibraryItem } from '../types';

/** The props of every entry of the library, tile or row. */
export interface EntryProps {
  item: LibraryItem;
  /** Undefined while no entry of the list is selected. */
  isSelected?: boolean;
  onOpen: () => void;
  onToggle: () => void;
}

interface Props extends Omit<EntryProps, 'item'> {
  children: ReactNode;
  style: StyleProp<ViewStyle>;
}

/** A tap opens the entry. A long press starts a selection; taps then select. */
export function SelectableItem({ isSelected, onOpen, onToggle, style, children }: Props) {
  const t = useTexts();
  const isSelecting = isSelected !== undefined;
  return (
    <Tappable
      // Another role would make browsers replace the element, and lose the touch in progress.
      role="button"
      {...pressedState(isSelected)}
      onPress={isSelecting ? onToggle : onOpen}
      onLongPress={onToggle}
      longPressLabel={t('document_request.select')}
      style={style}
    >
      {children}
    </Tappable>
  );
}
