import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import { moveByWheel } from './move-by-wheel';

/** Keeps a part of the previous tab visible. */
const MARGIN = 60;

/**
 * For a row of tabs that scrolls to the chosen one, and by the wheel of a mouse. Pass `row` to its ScrollView, and each
 * tab's layout to `place`.
 */
export function useScrollToChosen(chosen?: string) {
  const row = useRef<ScrollView>(null);
  const places = useRef(new Map<string | null, number>());
  const show = (key: string) => {
    const x = places.current.get(key);
    if (x !== undefined) row.current?.scrollTo({ x: x - MARGIN, animated: true });
  };
  useEffect(() => {
    if (chosen !== undefined) show(chosen);
  }, [chosen]);
  useEffect(() => moveByWheel(row.current), []);
  const place = (key: string | null, { nativeEvent }: LayoutChangeEvent) => {
    const isNew = !places.current.has(key);
    places.current.set(key, nativeEvent.layout.x);
    if (isNew && key !== null && key === chosen) show(key);
  };
  return { row, place };
}
