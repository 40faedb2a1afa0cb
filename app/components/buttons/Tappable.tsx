import { useRef } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

import { Pressable } from './Pressable';

interface Props extends Omit<PressableProps, 'onPress' | 'onLongPress' | 'style'> {
  onPress?: () => unknown;
  /** Space does it too, while Enter stays the tap; on phones it is among the actions of screen readers. */
  onLongPress?: () => void;
  /** Names that action. */
  longPressLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** Pales while it is pressed. A tap whose `onPress` returns a promise is the only one until that has ended. */
export function Tappable({ onPress, onLongPress, longPressLabel, style, ...props }: Props) {
  const isBusy = useRef(false);
  const press = () => {
    if (isBusy.current) return;
    const end = onPress?.();
    if (!(end instanceof Promise)) return;
    isBusy.current = true;
    void end.finally(() => (isBusy.current = false));
  };
  return (
    <Pressable
      role="button"
      {...props}
      {...(onLongPress && longPress(onLongPress, longPressLabel))}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    />
  );
}

const longPress = (act: () => void, label?: string): object => ({
  onLongPress: act,
  'aria-keyshortcuts': 'Space',
  // In the capture phase, before React Native Web handles the key as a tap.
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    event.stopPropagation();
    if (!event.repeat) act();
  },
  accessibilityActions: [{ name: 'longpress', label }],
  onAccessibilityAction: act,
});
