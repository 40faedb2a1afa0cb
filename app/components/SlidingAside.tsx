/*
 * Drives a single animated value, away, from 1 (outside) to 0 (in place) on mounting, and back to
 * 1 when the Leaving context changes. The style derives either a sideways shift or, with reduced
 * motion, an opacity from it.
 */
import { useContext, useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

import { Metrics } from '@/core/theme';

import { Leaving, TIME_IN, TIME_OUT } from './leaving';
import { prefersReducedMotion } from './reduced-motion';

/** Slides in from the left, and out again when its layer leaves. */
export function SlidingAside({ style, ...props }: ViewProps) {
  const isLeaving = useContext(Leaving);
  const [isStill] = useState(prefersReducedMotion);
  const [away] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // Starts from wherever the value stands, so leaving halfway through the entrance does not
    // jump. The native driver takes only properties such as transform and opacity.
    Animated.timing(away, {
      toValue: isLeaving ? 1 : 0,
      duration: isLeaving ? TIME_OUT : TIME_IN,
      easing: isLeaving ? Easing.bezier(0.4, 0, 1, 1) : Easing.bezier(0.2, 0.8, 0.2, 1),
      useNativeDriver: true,
    }).start();
  }, [isLeaving, away]);
  const range = (from: number, to: number) =>
    away.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const moved = isStill
    ? { opacity: range(1, 0) }
    : { transform: [{ translateX: range(0, -Metrics.screenHeight) }] };
  return <Animated.View {...props} style={[style, moved]} />;
}
