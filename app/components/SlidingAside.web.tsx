/*
 * Picks one of two CSS animations by the Leaving context: in from the left edge on mounting, out
 * to it on leaving, or a fade for both with reduced motion.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Leaving, TIME_IN, TIME_OUT } from './leaving';
import { prefersReducedMotion } from './reduced-motion';

/** Moved by the browser itself, so that it stays smooth while its content is being drawn. */
export function SlidingAside({ style, ...props }: ViewProps) {
  const isLeaving = useContext(Leaving);
  // Asked once on mounting, so that the kind of motion cannot change while the panel is shown.
  const [isStill] = useState(prefersReducedMotion);
  const { coming, leaving } = isStill ? fading : sliding;
  return <View {...props} style={[style, isLeaving ? leaving : coming]} />;
}

/**
 * Leaving has no fill mode to spare: without forwards, the panel would return to its place as soon
 * as the animation ends.
 */
const moves = (away: object) =>
  StyleSheet.create({
    coming: {
      animationKeyframes: { from: away },
      animationDuration: `${TIME_IN}ms`,
      animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
    } as object,
    leaving: {
      animationKeyframes: { to: away },
      animationDuration: `${TIME_OUT}ms`,
      animationTimingFunction: 'cubic-bezier(0.4, 0, 1, 1)',
      animationFillMode: 'forwards',
    } as object,
  });
const sliding = moves({ transform: 'translateX(-100%)' });
const fading = moves({ opacity: 0 });
