import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  /** How far to the right of its place it stands. */
  shift?: number;
  opacity?: number;
}

/** Moves and fades to every new value, with a small bounce. */
export function Gliding({ shift = 0, opacity = 1, style, ...props }: Props) {
  const [at] = useState(() => new Animated.ValueXY({ x: shift, y: opacity }));
  useEffect(() => {
    Animated.timing(at, {
      toValue: { x: shift, y: opacity },
      duration: 300,
      easing: Easing.elastic(1),
      useNativeDriver: true,
    }).start();
  }, [at, shift, opacity]);
  return (
    <Animated.View
      {...props}
      style={[style, { opacity: at.y, transform: [{ translateX: at.x }] }]}
    />
  );
}
