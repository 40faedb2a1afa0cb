import { useRef } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

interface Props extends Omit<PressableProps, 'onPress' | 'style'> {
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Pales while it is pressed. A tap whose `onPress` returns a promise is the only one until that has ended. */
export function Tappable({ onPress, style, ...props }: Props) {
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
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    />
  );
}
