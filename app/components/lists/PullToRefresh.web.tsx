/*
 * Lets the user pull the content down to reload it, with a loader that slides in above.
 * `followPull` reports the distance to `pulled`, which moves the content, and the release decides
 * whether to call `onRefresh`. From then on `refreshing`, held by the owner, keeps the content
 * lowered.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { browserStyle } from '@/core/theme';

import { useBeside } from '../layout/Column';
import { Loader } from '../loading/Loader';
import { followPull } from '../motion/follow-pull';

interface Props {
  children: ReactNode;
  refreshing: boolean;
  onRefresh: () => void;
}

/**
 * Counted after halving, so the pointer has to travel 128 for a refresh.
 */
const TRIGGER = 64;

/** Browsers have no pull to refresh for lists: this follows the finger, or the mouse, at half its speed. */
export function PullToRefresh({ children, refreshing, onRefresh }: Props) {
  const box = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  // The listeners are attached once, on mount; as an effect event this still calls the `onRefresh`
  // of the latest render.
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance / 2 >= TRIGGER) onRefresh();
  });
  useEffect(
    () =>
      followPull(box.current as unknown as HTMLElement, {
        // The content stops at 83.2, however far the pull goes.
        onMove: (distance) => setPulled(Math.min(distance / 2, TRIGGER * 1.3)),
        onRelease: (distance) => release(distance),
      }),
    [],
  );
  // The two margins cancel out for the content, but the box that clips it reaches further to both
  // sides.
  const beside = useBeside();
  const shown = refreshing ? TRIGGER : pulled;
  return (
    <View ref={box} style={[styles.box, { marginHorizontal: -beside }]}>
      {shown > 0 && (
        <View style={[styles.loader, { top: shown - TRIGGER }]}>
          <Loader />
        </View>
      )}
      <View
        style={[
          styles.fill,
          pulled === 0 && styles.settling,
          { marginHorizontal: beside, transform: [{ translateY: shown }] },
        ]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  settling: browserStyle({ transitionProperty: 'transform', transitionDuration: '200ms' }),
  box: browserStyle({ flex: 1, overflow: 'hidden', overscrollBehavior: 'contain' }),
  loader: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
});
