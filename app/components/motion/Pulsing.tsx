/*
 * Fades its content down to 0.4 and back for as long as it is mounted. Each way waits 300 ms and
 * takes 500, so a round lasts 1600 ms.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';

const PALE = 0.4;

export function Pulsing({ style, ...props }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, delay: 300, duration: 500, useNativeDriver: true });
    const loop = Animated.loop(Animated.sequence([to(PALE), to(1)]));
    loop.start();
    return () => loop.stop();
  }, [opacity]);
  return <Animated.View {...props} style={[style, { opacity }]} />;
}
