import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { pressBack } from '@/core/navigation/navigation';
import { settle } from '@/core/navigation/settling';
import { Colors } from '@/core/theme';

import { Pressable } from '../buttons/Pressable';
import { Column, useBeside, WithinEdges } from '../layout/Column';
import { Appearing } from '../motion/Appearing';
import { Leaving } from '../motion/leaving';
import { Sliding } from '../motion/Sliding';
import { useLayerFocus } from './layer-focus';

interface Props {
  /** The screen that it lies over. */
  children: ReactNode;
  drawer: ReactNode;
  /** Read aloud when it opens, and when it changes. */
  label: string;
  isOpen: boolean;
  /** Called by a tap beside it, which only wide screens have room for. */
  onClose: () => void;
}

/**
 * Slides in from the left over its own screen only, so that it is still open when the user comes
 * back from a screen that it has opened. The screen handles the back key: see `useBackHandler`.
 */
export function SideDrawer({ children, drawer, label, isOpen, onClose }: Props) {
  const isFocused = useIsFocused();
  const isWide = useWindowDimensions().width >= WIDE;
  const Edges = isWide ? WithinEdges : Column;
  const beside = useBeside();
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setIsDrawn(true);
  useLayoutEffect(settle, [isOpen]);
  return (
    <View style={[styles.screen, { marginHorizontal: -beside }]}>
      <Layer isCovered={isOpen}>
        <Column>{children}</Column>
      </Layer>
      {isDrawn && (
        <Layer isOverlay name={label} isCovered={!isFocused} isLeaving={!isOpen}>
          <Leaving value={!isOpen}>
            <Appearing onGone={() => setIsDrawn(false)}>
              <Pressable tabIndex={-1} aria-hidden style={styles.shade} onPress={() => onClose()} />
            </Appearing>
            <Sliding
              from="left"
              role="dialog"
              aria-modal
              aria-label={label}
              style={[styles.drawer, isWide && styles.narrow]}
            >
              <Edges>{drawer}</Edges>
            </Sliding>
          </Leaving>
        </Layer>
      )}
    </View>
  );
}

/** From this width on the drawer leaves a part of the screen free. */
const WIDE = 768;

interface LayerProps {
  children: ReactNode;
  isCovered: boolean;
  isOverlay?: boolean;
  isLeaving?: boolean;
  name?: string;
}

function Layer({ children, isOverlay = false, isLeaving = false, ...layer }: LayerProps) {
  const { isCovered, name } = layer;
  // Escape does what the back key does: an alert above it goes first.
  const focus = useLayerFocus({ isOverlay, isCovered, isLeaving, name, onEscape: pressBack });
  return (
    // `collapsable`: see `Overlay`.
    <View
      ref={focus}
      aria-hidden={isCovered}
      collapsable={false}
      onAccessibilityEscape={isOverlay ? pressBack : undefined}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: `${Colors.PRIMARY_COLOR}70` },
  drawer: { width: '100%', height: '100%', backgroundColor: Colors.SCREEN_BACKGROUND_COLOR },
  narrow: { width: 360 },
});
