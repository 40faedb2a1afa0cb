/*
 * Slides a panel in with a CSS animation, and out with another once the `Leaving` context turns
 * true. Pulling is separate: `followPull` reports distances, which are written directly to the
 * element's style without a render.
 */
import { useContext, useEffect, useEffectEvent, useRef, useState, type CSSProperties } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { browserStyle } from '@/core/theme';

import { followPull } from './follow-pull';
import { Leaving, TIME_IN, TIME_OUT } from './leaving';
import { prefersReducedMotion } from './reduced-motion';

interface Props extends ViewProps {
  from?: 'below' | 'left';
  onPulledAway?: () => void;
  mayBePulled?: () => boolean;
}

/** Moved by the browser itself, so that it stays smooth while its content is being drawn. */
export function Sliding({ from = 'below', onPulledAway, style, ...props }: Props) {
  const isLeaving = useContext(Leaving);
  // Kept from the first render, so a change of the setting cannot swap animations while the panel
  // is open.
  const [isStill] = useState(prefersReducedMotion);
  const panel = useRef<View>(null);
  // Calls the newest `onPulledAway` without making it a dependency: a new callback on each render
  // would otherwise end a pull halfway.
  const tell = useEffectEvent(() => onPulledAway?.());
  const canBePulled = onPulledAway !== undefined;
  useEffect(() => {
    if (!canBePulled) return;
    const element = panel.current as unknown as HTMLElement;
    const moveTo = (distance: number, time: number) => {
      element.style.transition = time ? `transform ${time}ms` : 'none';
      element.style.transform = distance ? `translateY(${distance}px)` : '';
    };
    return followPull(element, {
      onMove: (distance) => moveTo(distance, 0),
      // A panel 600 high goes back over 200 ms when let go at 150. At 250 it stays where it is,
      // and the leaving animation, having no `from`, starts there.
      onRelease: (distance) => (distance > element.offsetHeight / 3 ? tell() : moveTo(0, TIME_OUT)),
    });
  }, [canBePulled]);
  const { coming, leaving } = isStill ? fading : sliding[from];
  return <View ref={panel} {...props} style={[style, isLeaving ? leaving : coming]} />;
}

/**
 * Each animation names only its far end, so the browser takes the other from the current style.
 * `forwards` keeps a panel that has left out of sight until it is unmounted.
 */
const moves = (away: CSSProperties) =>
  StyleSheet.create({
    coming: browserStyle({
      animationKeyframes: { from: away },
      animationDuration: `${TIME_IN}ms`,
      animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
    }),
    leaving: browserStyle({
      animationKeyframes: { to: away },
      animationDuration: `${TIME_OUT}ms`,
      animationTimingFunction: 'cubic-bezier(0.4, 0, 1, 1)',
      animationFillMode: 'forwards',
    }),
  });
const sliding = {
  below: moves({ transform: 'translateY(100%)' }),
  left: moves({ transform: 'translateX(-100%)' }),
};
const fading = moves({ opacity: 0 });
