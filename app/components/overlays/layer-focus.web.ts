import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

import { afterPaint, focusWhole, topScreen } from './focus';

interface Layer {
  isOverlay: boolean;
  isCovered: boolean;
  isLeaving: boolean;
  isWait?: boolean;
  onEscape?: () => void;
  /** A new name means that the layer shows another page, which takes the focus too. */
  name?: string;
}

/**
 * A covered layer can be neither clicked nor tabbed to; uncovered, it gets its focus back.
 * The topmost one is left by the Escape key.
 */
export function useLayerFocus({ isOverlay, isCovered, isLeaving, onEscape, name }: Layer) {
  const view = useRef<View>(null);
  const focused = useRef<Element>(null);
  useLayoutEffect(() => {
    const isShut = isCovered || isLeaving;
    if (isShut) focused.current ??= document.activeElement;
    return afterPaint(() => {
      const element = view.current as unknown as HTMLElement;
      element.inert = isShut;
      if (isShut) return;
      const before = focused.current;
      focused.current = null;
      // A screen that has been covered meanwhile still shows while the new one fades in.
      if (before instanceof HTMLElement && !before.closest('[aria-hidden=true]'))
        before.focus({ preventScroll: true });
      // The element that had the focus may be gone, together with its screen.
      if ((isOverlay || before) && !element.contains(document.activeElement)) focusInside(element);
    });
  }, [isOverlay, isCovered, isLeaving]);

  const named = useRef(name);
  useEffect(() => {
    if (named.current === name) return;
    named.current = name;
    return afterPaint(() => focusInside(view.current as unknown as HTMLElement));
  }, [name]);

  const escape = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.isComposing) onEscape?.();
  });
  const isTop = isOverlay && !isCovered && !isLeaving;
  useEffect(() => {
    if (!isTop) return;
    const listen = (event: KeyboardEvent) => escape(event);
    // On its way down: React Native's text fields keep every key to themselves.
    document.addEventListener('keydown', listen, { capture: true });
    return () => document.removeEventListener('keydown', listen, { capture: true });
  }, [isTop]);
  return view;
}

function focusInside(layer: HTMLElement) {
  // Focused at once, so that the arrow keys turn it without pressing Tab first.
  const wheel = layer.querySelector<HTMLElement>('[aria-modal] [role=spinbutton]');
  // Not a drawer that is still open on a screen below.
  const modal = layer.querySelector<HTMLElement>('[aria-modal]:not([aria-hidden=true] *)');
  if (wheel) wheel.focus({ preventScroll: true });
  else focusWhole(modal ?? topScreen(layer));
}
