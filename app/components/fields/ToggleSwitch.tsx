import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { Colors, moderateScale } from '@/core/theme';

import { Pressable } from '../buttons/Pressable';
import { Gliding } from '../motion/Gliding';
import { onSpace } from './space-key';

interface Props<Id> {
  /** Read aloud: what is switched. */
  label: string;
  /** The switch always comes to rest on this side. */
  toggle?: boolean;
  toggleStatus?: (value: boolean, id?: Id) => void;
  /** Handed back with every change. */
  id?: Id;
  testID?: string;
}

const SLIDE = 300;
/** A finger that taps moves a little. */
const SLIP = 10;

/** Switched by a tap, a sideways drag or the keyboard. */
export function ToggleSwitch<Id = string>({ label, toggle = false, ...props }: Props<Id>) {
  // The side that the user has chosen, until the owner has had time to set `toggle`.
  const [wish, setWish] = useState<boolean>();
  const isOn = wish ?? toggle;
  useEffect(() => {
    if (wish === undefined) return;
    const timer = setTimeout(() => setWish(undefined), SLIDE);
    return () => clearTimeout(timer);
  }, [wish]);

  const ask = (value: boolean) => {
    if (wish !== undefined || value === toggle) return;
    setWish(value);
    props.toggleStatus?.(value, props.id);
  };
  const start = useRef({ pageX: 0, pageY: 0 });
  const isDragged = useRef(false);
  const distance = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    pageX - start.current.pageX;

  // Browsers also report the end of a drag as a click, right after it.
  const endDrag = () => setTimeout(() => (isDragged.current = false));

  return (
    <View
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        start.current = nativeEvent;
        return false;
      }}
      onMoveShouldSetResponder={(event) =>
        Math.abs(distance(event)) >
        Math.max(SLIP, Math.abs(event.nativeEvent.pageY - start.current.pageY))
      }
      onResponderGrant={(event) => {
        isDragged.current = true;
        ask(distance(event) > 0);
      }}
      onResponderRelease={endDrag}
      onResponderTerminate={endDrag}
      onResponderTerminationRequest={() => false}
    >
      <Pressable
        role="switch"
        aria-label={label}
        aria-checked={isOn}
        testID={props.testID}
        onPress={() => isDragged.current || ask(!toggle)}
        {...onSpace(() => ask(!toggle))}
        style={styles.target}
      >
        {({ pressed }) => (
          <View style={styles.pill}>
            <Gliding opacity={isOn ? 1 : 0} style={styles.on} />
            <Gliding shift={isOn ? TRAVEL : 0} style={styles.place}>
              <View style={[styles.knob, pressed && styles.held, pressed && isOn && styles.back]} />
            </Gliding>
          </View>
        )}
      </Pressable>
    </View>
  );
}

const [WIDTH, HEIGHT, KNOB, HELD] = [50, 25, 20, 25].map(moderateScale);
const GAP = (HEIGHT - KNOB) / 2;
const TRAVEL = WIDTH - KNOB - 2 * GAP;

const styles = StyleSheet.create({
  target: { minHeight: 44, justifyContent: 'center', borderRadius: 12 },
  pill: {
    width: WIDTH,
    height: HEIGHT,
    borderRadius: HEIGHT,
    justifyContent: 'center',
    backgroundColor: Colors.SILVER_COLOR,
  },
  on: {
    ...StyleSheet.absoluteFill,
    borderRadius: HEIGHT,
    backgroundColor: Colors.PRIMARY_BLUE_COLOR,
  },
  place: { position: 'absolute', left: GAP },
  knob: {
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  held: { width: HELD },
  back: { marginLeft: KNOB - HELD },
});
