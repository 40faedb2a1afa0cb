/*
 * Brings a panel in from below when it mounts and sends it down again once the Leaving context
 * says so, by CSS keyframes, or fades it where reduced motion is preferred. If onPulledAway is
 * given, DOM listeners also let a finger or the mouse pull the panel down. A pull runs through
 * press, move and release, which share start and distance and write to the element's inline style
 * without rendering.
 */
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Leaving, TIME_IN, TIME_OUT } from './leaving';
import { prefersReducedMotion } from './reduced-motion';

interface Props extends ViewProps {
  onPulledAway?: () => void;
}

/** Moved by the browser itself, so that it stays smooth while its content is being drawn. */
export function Sliding({ onPulledAway, style, ...props }: Props) {
  const isLeaving = useContext(Leaving);
  const [isStill] = useState(prefersReducedMotion);
  const panel = useRef<View>(null);
  // Calls the latest onPulledAway, so that a new function at each render does not remove and add
  // the listeners in the middle of a pull.
  const tell = useEffectEvent(() => onPulledAway?.());
  const canBePulled = onPulledAway !== undefined;
  useEffect(() => {
    if (!canBePulled) return;
    return followPull(panel.current as unknown as HTMLElement, () => tell());
  }, [canBePulled]);
  const { coming, leaving } = isStill ? fading : sliding;
  return <View ref={panel} {...props} style={[style, isLeaving ? leaving : coming]} />;
}

/** Where a pull means something else: texts are marked by it, and lists go back to their top first. */
function isTaken(target: EventTarget | null, panel: HTMLElement) {
  // Stops below the panel itself, whose own scroll position does not count.
  for (let node = target as HTMLElement | null; node && node !== panel; node = node.parentElement)
    if (node.scrollTop > 0 || node.matches('input, textarea, [role=spinbutton]')) return true;
  return false;
}

function followPull(panel: HTMLElement, onPulledAway: () => void) {
  let start: { x: number; y: number } | undefined;
  // Zero means that the direction is still undecided; a pull under way is at least 1.
  let distance = 0;

  const press = (event: PointerEvent) => {
    const isFree = event.isPrimary && !isTaken(event.target, panel);
    start = isFree ? { x: event.clientX, y: event.clientY } : undefined;
    distance = 0;
  };
  const move = ({ clientX, clientY }: Touch | MouseEvent, event: Event) => {
    if (!start) return;
    const down = clientY - start.y;
    const aside = Math.abs(clientX - start.x);
    // With 4 down and 5 aside nothing is decided yet. At 10 down and 4 aside the pull begins; at 4
    // down and 9 aside it is given up until the next press.
    if (distance === 0 && Math.max(Math.abs(down), aside) < 8) return;
    // The first steps decide: aside turns the page of a calendar, upwards scrolls.
    if (distance === 0 && down <= aside) return void (start = undefined);
    if (event.cancelable) event.preventDefault();
    getSelection()?.removeAllRanges();
    // Pushed back above its start, the pull stays at 1, so it is neither decided anew nor moved
    // above its place.
    distance = Math.max(1, down);
    // An earlier release may have left a transition, which would make the panel lag behind the
    // finger.
    panel.style.transition = 'none';
    panel.style.transform = `translateY(${distance}px)`;
  };
  const release = () => {
    if (!start || distance === 0) return;
    start = undefined;
    swallowClick(panel);
    // A panel 600 high leaves at 201 and springs back at 200. When it leaves, the transform stays,
    // so that the way out can start from there.
    if (distance > panel.offsetHeight / 3) return onPulledAway();
    panel.style.transition = `transform ${TIME_OUT}ms`;
    panel.style.transform = '';
  };

  const life = new AbortController();
  const { signal } = life;
  panel.addEventListener('pointerdown', press, { signal });
  panel.addEventListener('touchmove', (event) => move(event.touches[0], event), {
    signal,
    passive: false,
  });
  panel.addEventListener('touchend', release, { signal });
  panel.addEventListener('touchcancel', release, { signal });
  // On the window, so that the mouse is still followed when it leaves the panel.
  addEventListener('mousemove', (event) => event.buttons === 1 && move(event, event), { signal });
  addEventListener('mouseup', release, { signal });
  return () => life.abort();
}

/** Letting go after a pull is no tap on the button beneath. */
function swallowClick(panel: HTMLElement) {
  const stop = (event: Event) => event.stopPropagation();
  panel.addEventListener('click', stop, { capture: true, once: true });
  // If no click follows the pull, the listener would otherwise swallow the next real one.
  setTimeout(() => panel.removeEventListener('click', stop, true));
}

/**
 * Each animation names one end, and the browser takes the other from the element's current style.
 * The way out is held at its end by forwards, else the panel would jump back into view.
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
const sliding = moves({ transform: 'translateY(100%)' });
const fading = moves({ opacity: 0 });
