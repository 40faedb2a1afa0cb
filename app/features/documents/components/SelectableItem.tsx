import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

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
  const isSelecting = isSelected !== undefined;
  return (
    <Pressable
      // Always the same role: browsers would make another element, and lose the touch that is still on it.
      role="button"
      aria-pressed={isSelected}
      onPress={isSelecting ? onToggle : onOpen}
      onLongPress={onToggle}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
