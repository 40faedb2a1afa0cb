import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

interface Layer {
  isOverlay: boolean;
  isCovered: boolean;
  isLeaving: boolean;
  onEscape?: () => void;
}

/**
 * A covered layer can be neither clicked nor tabbed to; uncovered, it gets its focus back.
 * The topmost one is left by the Escape key.
 */
export function useLayerFocus({ isOverlay, isCovered, isLeaving, onEscape }: Layer) {
  const view = useRef<View>(null);
  const focused = useRef<Element>(null);
  useLayoutEffect(() => {
    const isShut = isCovered || isLeaving;
    if (isShut) focused.current ??= document.activeElement;
    return afterPaint(() => {
      const element = view.current as unknown as HTMLElement;
      element.inert = isShut;
      if (isShut) return;
      if (focused.current instanceof HTMLElement) focused.current.focus({ preventScroll: true });
      else if (isOverlay && !element.contains(document.activeElement)) focusInside(element);
      focused.current = null;
    });
  }, [isOverlay, isCovered, isLeaving]);

  const escape = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.defaultPrevented) onEscape?.();
  });
  const isTop = isOverlay && !isCovered && !isLeaving;
  useEffect(() => {
    if (!isTop) return;
    const listen = (event: KeyboardEvent) => escape(event);
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, [isTop]);
  return view;
}

/** Both the focus and `inert` make the browser lay out the whole page: too much for the frame in which a layer comes or goes. */
function afterPaint(act: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const frame = requestAnimationFrame(() => (timer = setTimeout(act)));
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}

/** Screen readers then begin with the dialog's name. */
function focusInside(layer: HTMLElement) {
  const start = layer.querySelector<HTMLElement>('[aria-modal]') ?? layer;
  start.tabIndex = -1;
  start.style.outline = 'none';
  start.focus({ preventScroll: true });
}
