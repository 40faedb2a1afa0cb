import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { browserStyle, Colors, Metrics } from '@/core/theme';

import { currentState } from '../buttons/chosen';
import { Pressable } from '../buttons/Pressable';
import { useFadingSides } from '../layout/Column';
import { sideways } from '../layout/sideways';
import { dragByMouse } from './drag-by-mouse';

interface Props<Item> {
  /** Describes the content to screen readers. */
  label?: string;
  items: Item[];
  renderItem: (item: Item, at: number) => ReactNode;
  /** The share of the width that an item takes: 1 fills it, with less a part of the next one shows. */
  itemWidth?: number;
  /** Shows a dot for each item: for a few that are as wide as the screen. */
  dots?: boolean;
  /** Shows this one, counted from 0. Without it the user alone decides. */
  at?: number;
  onChange?: (at: number) => void;
}

/** A row to swipe through, which always rests at the beginning of an item. */
export function Carousel<Item>(props: Props<Item>) {
  const { label, items, renderItem, itemWidth = 0.9, dots, at: wanted, onChange } = props;
  const scroll = useRef<ScrollView>(null);
  const [width, setWidth] = useState(Metrics.screenWidth);
  const [at, setAt] = useState(wanted ?? 0);
  const isFull = itemWidth === 1;
  const margin = isFull ? 0 : 20;
  const gap = isFull ? 0 : 12;
  const step = width * itemWidth + gap;
  const fading = useFadingSides();

  const show = (index: number) => scroll.current?.scrollTo({ x: index * step, animated: true });
  const settle = useRef<(x: number, towards: number) => void>(undefined);
  useEffect(() => {
    // A drag over a fifth of an item is enough to turn to the next.
    settle.current = (x, towards) => show(Math.round(x / step + towards * 0.3));
  });
  useEffect(() => dragByMouse(scroll.current, (...end) => settle.current?.(...end)), []);
  // When a phone is unfolded or a tablet turned, Android keeps the distance, and would rest between two items.
  const realign = useEffectEvent(() => at > 0 && show(at));
  useEffect(() => void realign(), [step]);
  // Not when `wanted` is given up: the user is swiping then.
  useEffect(() => {
    if (wanted !== undefined) scroll.current?.scrollTo({ x: wanted * step, animated: true });
  }, [wanted, step]);

  const follow = (x: number) => {
    const next = Math.min(items.length - 1, Math.max(0, Math.round(x / step)));
    if (next === at) return;
    setAt(next);
    onChange?.(next);
  };
  return (
    <View
      role="region"
      aria-label={label}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
    >
      <ScrollView
        {...sideways}
        ref={scroll}
        // Slides that cannot be pressed take no focus: then the arrow keys scroll their row.
        tabIndex={0}
        decelerationRate="fast"
        // Android cuts lengths down to whole pixels. With an interval, it would stop further off at each item; without
        // `ceil`, a line of the item before would stay in sight.
        snapToOffsets={items.map((_, index) => Math.ceil(100 * index * step) / 100)}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        // When there are fewer items than before, Android would stay behind the last one, where nothing is drawn.
        onContentSizeChange={(length) => {
          const end = Math.max(0, length - width);
          if (at * step > end) scroll.current?.scrollTo({ x: end, animated: false });
        }}
        style={[styles.scroll, browserStyle({ scrollPaddingInline: margin }), !isFull && fading]}
        contentContainerStyle={{ gap, paddingHorizontal: margin }}
      >
        {items.map((item, index) => (
          <View key={index} style={[styles.item, { width: width * itemWidth }]}>
            {renderItem(item, index)}
          </View>
        ))}
      </ScrollView>
      {dots && items.length > 1 && (
        <View style={styles.dots}>
          {items.map((_, index) => (
            <Pressable
              key={index}
              role="button"
              aria-label={`${index + 1} / ${items.length}`}
              {...currentState(index === at)}
              onPress={() => show(index)}
              style={styles.target}
            >
              <View style={[styles.dot, index === at && styles.active]} />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Browsers ignore `snapToOffsets`.
  scroll: browserStyle({ scrollSnapType: 'x mandatory' }),
  item: browserStyle({ scrollSnapAlign: 'start' }),
  dots: { flexDirection: 'row', justifyContent: 'center' },
  // A dot is as wide as a finger, but many of them share the width of a phone.
  target: { flexShrink: 1, width: 44, minWidth: 24, height: 44, justifyContent: 'center' },
  dot: {
    marginHorizontal: 4,
    height: 6,
    borderRadius: 3,
    backgroundColor: Colors.LINE_DISABLED_COLOR,
  },
  active: { backgroundColor: Colors.ACCENT_COLOR },
});
