import {
  useDeferredValue,
  useEffect,
  useId,
  useLayoutEffect,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { Keyboard, Platform, StyleSheet, TextInput, View } from 'react-native';

import { handleBack } from '@/core/navigation/navigation';
import { settle } from '@/core/navigation/settling';
import { browserStyle, Colors } from '@/core/theme';

import { Pressable } from '../buttons/Pressable';
import { Column } from '../layout/Column';
import { Appearing } from '../motion/Appearing';
import { Leaving } from '../motion/leaving';
import { followMotionSetting } from '../motion/reduced-motion';
import { useArrowKeys } from './arrow-keys';
import { useLayerFocus } from './layer-focus';
import { useTapGuard } from './tap-guard';
import { keepDrafts } from './use-draft';

interface Layer {
  children: ReactNode;
  /** Called by a tap beside it, the back key and Escape. Without this, they do nothing. */
  onDismiss?: () => void;
  /** The back key does nothing, even with `onDismiss`. */
  ignoresBackKey?: boolean;
  /** Only for the sign to wait: whether it is over, and the back key belongs to the screen again. */
  isOver?: boolean;
  /** It does not belong to the screen below: `dismissLayers` leaves it open. */
  outlivesScreen?: boolean;
  blur?: boolean;
}

type Drawn = Layer & { isLeaving?: boolean };

let layers = new Map<string, Drawn>();
const listeners = new Set<() => void>();

function change(edit: (next: typeof layers) => void) {
  layers = new Map(layers);
  edit(layers);
  listeners.forEach((listener) => listener());
}

function listen(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function leave(id: string) {
  const { children, blur } = layers.get(id) ?? {};
  change((next) => next.set(id, { children, blur, isLeaving: true }));
}

/** Closes what belongs to the screen that the user sees, before something else than a tap leads to another one. */
export function dismissLayers() {
  keepDrafts();
  [...layers.values()]
    .reverse()
    .forEach(({ onDismiss, outlivesScreen }) => !outlivesScreen && onDismiss?.());
}

/**
 * Draws its children above all screens, wherever it is rendered itself. They appear and leave by
 * `Appearing` or `Sliding`, and stay a moment longer than this component: pass them their content as props.
 * Not React Native's Modal: an iPhone never shows two of those at once.
 */
export function Overlay({ ignoresBackKey, ...layer }: Layer) {
  const { isOver } = layer;
  const id = useId();
  useLayoutEffect(() => change((next) => next.set(id, layer)));
  useLayoutEffect(() => {
    settle();
    // It would cover the layer. In browsers, the field gets the focus back later.
    if (Platform.OS !== 'web') Keyboard.dismiss();
    return () => {
      settle();
      leave(id);
    };
  }, [id]);
  useEffect(() => {
    if (isOver) return;
    return handleBack(() => !ignoresBackKey && layers.get(id)?.onDismiss?.(), 'layer');
  }, [id, ignoresBackKey, isOver]);
  return null;
}

/** Holds the screens with the overlays above them. Only the topmost layer can be used. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const present = useSyncExternalStore(listen, () => layers);
  // A new layer is rendered in the background, so that the browser stays smooth. Visible layers update at once.
  const known = useDeferredValue(present);
  const drawn = [...present].filter(([id]) => known.has(id));
  const top = drawn.findLast(([, layer]) => !layer.isLeaving)?.[0];
  useEffect(followMotionSetting, []);
  useArrowKeys();
  useTapGuard();
  // After a crash, the layers cannot remove themselves. If Android has drawn the app anew, they belong to that.
  useEffect(() => () => void (listeners.size === 0 && (layers = new Map())), []);
  return (
    <View style={styles.host}>
      <Stacked isCovered={top !== undefined}>{children}</Stacked>
      {drawn.map(([id, { isLeaving = false, ...layer }]) => (
        <Stacked
          key={id}
          isOverlay
          isCovered={id !== top}
          isLeaving={isLeaving}
          isWait={layer.isOver !== undefined}
          onEscape={layer.onDismiss}
        >
          <Leaving value={isLeaving}>
            <Appearing
              style={[StyleSheet.absoluteFill, layer.blur && styles.blur]}
              onGone={() => change((next) => next.delete(id))}
            >
              <Pressable
                tabIndex={-1}
                aria-hidden
                style={styles.shade}
                onPress={() => pressBeside(layer)}
              />
            </Appearing>
            <Column>{layer.children}</Column>
          </Leaving>
        </Stacked>
      ))}
    </View>
  );
}

/** While the user types, a tap beside the field only closes the keyboard, as on every screen. */
function pressBeside({ onDismiss }: Layer) {
  if (Keyboard.isVisible() && TextInput.State.currentlyFocusedInput()) Keyboard.dismiss();
  else onDismiss?.();
}

interface StackedProps {
  isCovered: boolean;
  isOverlay?: boolean;
  isLeaving?: boolean;
  isWait?: boolean;
  onEscape?: () => void;
  children: ReactNode;
}

function Stacked({ children, isOverlay = false, isLeaving = false, ...layer }: StackedProps) {
  const { isCovered, isWait, onEscape } = layer;
  return (
    <View
      ref={useLayerFocus({ isOverlay, isCovered, isLeaving, isWait, onEscape })}
      aria-hidden={isCovered}
      // Phones would draw this view only while it is hidden, and take all screens out of the window to do so.
      collapsable={false}
      onAccessibilityEscape={onEscape}
      pointerEvents={isLeaving ? 'none' : 'box-none'}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { flex: 1, backgroundColor: Colors.SCREEN_BACKGROUND_COLOR },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: `${Colors.PRIMARY_COLOR}70` },
  // Phones show the shade only. In browsers, a blur fades only if its own view fades, not a view around it.
  blur: browserStyle({ backdropFilter: 'blur(8px)' }),
});
