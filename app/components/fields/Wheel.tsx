import { useEffect, useRef } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type AccessibilityActionEvent,
} from 'react-native';

import { browserStyle, Colors } from '@/core/theme';

import { Pressable } from '../buttons/Pressable';
import { Subtitle } from '../text/Typography';

const ROW = 36;
const SHOWN = 5;
const PAD = (ROW * (SHOWN - 1)) / 2;

interface Props {
  items: string[];
  index: number;
  /** Called for every row that comes to stand in the middle. */
  onPick: (index: number) => void;
  /** Called by the Enter key: the row in the middle is the one. */
  onEnter: () => void;
  label: string;
}

/** Turned by finger, mouse wheel, a tap on a row, or the arrow keys. */
export function Wheel({ items, index, onPick, onEnter, label }: Props) {
  const scroll = useRef<ScrollView>(null);
  const middle = useRef(index);
  // True while an animation turns the wheel: the rows that pass are not the user's choice.
  const isTurning = useRef(false);
  const within = (at: number) => Math.max(0, Math.min(items.length - 1, at));
  const show = (animated: boolean) =>
    scroll.current?.scrollTo({ y: middle.current * ROW, animated });
  const turnTo = (wanted: number) => {
    const at = within(wanted);
    if (at === middle.current) return;
    isTurning.current = true;
    middle.current = at;
    onPick(at);
    show(true);
  };
  const takeOver = () => void (isTurning.current = false);

  useEffect(() => {
    if (index === middle.current) return;
    isTurning.current = true;
    middle.current = index;
    scroll.current?.scrollTo({ y: index * ROW, animated: true });
  }, [index]);

  const follow = (y: number) => {
    const at = within(Math.round(y / ROW));
    if (at === middle.current) isTurning.current = false;
    if (at === middle.current || isTurning.current) return;
    middle.current = at;
    onPick(at);
  };
  const press = (event: { key: string; preventDefault: () => void }) => {
    if (event.key === 'Enter') {
      event.preventDefault();
      onEnter();
    }
    const rows = { ArrowUp: -1, ArrowDown: 1, PageUp: -SHOWN, PageDown: SHOWN }[event.key];
    if (!rows) return;
    event.preventDefault();
    turnTo(middle.current + rows);
  };
  const adjust = ({ nativeEvent }: AccessibilityActionEvent) =>
    turnTo(middle.current + (nativeEvent.actionName === 'increment' ? 1 : -1));

  return (
    <View
      role="spinbutton"
      {...(Platform.OS !== 'web' && adjustable)}
      onAccessibilityAction={adjust}
      testID="picker"
      aria-label={label}
      aria-valuenow={index}
      aria-valuetext={items[index]}
      style={styles.wheel}
      {...({ tabIndex: 0, onKeyDown: press } as object)}
    >
      <View style={styles.band} />
      <ScrollView
        ref={scroll}
        // An iPhone leaves out by itself what is inside of an element.
        importantForAccessibility={Platform.OS === 'android' ? 'no-hide-descendants' : undefined}
        style={snap.list}
        contentContainerStyle={styles.rows}
        showsVerticalScrollIndicator={false}
        // Android rounds an interval to whole pixels: long wheels would stop between two rows.
        snapToOffsets={items.map((_, at) => at * ROW)}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onTouchStart={takeOver}
        {...({ onWheel: takeOver } as object)}
        onLayout={() => show(false)}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      >
        {items.map((item, at) => (
          <Pressable
            key={at}
            tabIndex={-1}
            style={[styles.row, snap.row]}
            onPress={() => turnTo(at)}
          >
            <Subtitle
              weight="bold"
              numberOfLines={1}
              color={at === index ? undefined : Colors.SILVER_COLOR}
            >
              {item}
            </Subtitle>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Phones' screen readers turn the wheel as a whole. Were its rows elements of their own, it would scroll along with the
 * reader, and choose another row on the way back to the buttons.
 */
const adjustable = {
  role: undefined,
  accessible: true,
  accessibilityRole: 'adjustable',
  // An iPhone needs no list for these two, and would offer them a second time.
  accessibilityActions:
    Platform.OS === 'android' ? [{ name: 'increment' }, { name: 'decrement' }] : undefined,
} as const;

const snap = {
  list: browserStyle({ scrollSnapType: 'y mandatory' }),
  row: browserStyle({ scrollSnapAlign: 'center' }),
};

const styles = StyleSheet.create({
  wheel: { height: ROW * SHOWN, borderRadius: 10 },
  band: {
    position: 'absolute',
    top: PAD,
    left: 0,
    right: 0,
    height: ROW,
    borderRadius: 10,
    backgroundColor: Colors.BACKGROUND_CONCRETE_COLOR,
  },
  rows: { paddingVertical: PAD },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
});
