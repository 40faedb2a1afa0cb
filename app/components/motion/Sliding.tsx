import { useContext, useEffect, useState } from 'react';
import { Animated, Easing, PanResponder, type ViewProps } from 'react-native';

import { Metrics } from '@/core/theme';

import { isInField } from './in-field';
import { Leaving, TIME_IN, TIME_OUT } from './leaving';
import { prefersReducedMotion } from './reduced-motion';

interface Props extends ViewProps {
  from?: 'below' | 'left';
  /** A pull of a third of its height calls this. Without it, it cannot be pulled. */
  onPulledAway?: () => void;
  /** Asked when a pull begins, which may also mean to scroll back. Browsers see that for themselves. */
  mayBePulled?: () => boolean;
}

const comeIn = Easing.bezier(0.2, 0.8, 0.2, 1);
const goOut = Easing.bezier(0.4, 0, 1, 1);

/** Slides in from an edge of the screen, and out again when its layer leaves. */
export function Sliding({ from = 'below', onPulledAway, style, ...props }: Props) {
  const { mayBePulled = () => true, ...view } = props;
  const isLeaving = useContext(Leaving);
  const [isStill] = useState(prefersReducedMotion);
  const [away] = useState(() => new Animated.Value(1));
  const [pulled] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(Infinity);
  useEffect(() => {
    Animated.timing(away, {
      toValue: isLeaving ? 1 : 0,
      duration: isLeaving ? TIME_OUT : TIME_IN,
      easing: isLeaving ? goOut : comeIn,
      useNativeDriver: true,
    }).start();
  }, [isLeaving, away]);

  const letGo = () =>
    Animated.timing(pulled, { toValue: 0, duration: TIME_OUT, useNativeDriver: true }).start();
  const pull = PanResponder.create({
    onMoveShouldSetPanResponder: (event, { dx, dy }) =>
      !!onPulledAway && dy > 8 && dy > Math.abs(dx) && !isInField(event) && mayBePulled(),
    onPanResponderMove: (_, { dy }) => pulled.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy }) => (dy < height / 3 ? letGo() : onPulledAway?.()),
    onPanResponderTerminate: letGo,
  });

  const range = (there: number, gone: number) =>
    away.interpolate({ inputRange: [0, 1], outputRange: [there, gone] });
  const slid =
    from === 'left'
      ? { translateX: range(0, -Metrics.screenHeight) }
      : { translateY: range(0, Metrics.screenHeight) };
  const moved = isStill
    ? { opacity: range(1, 0.01), transform: [{ translateY: pulled }] }
    : { transform: [{ translateY: pulled }, slid] };
  return (
    <Animated.View
      {...view}
      {...pull.panHandlers}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[style, moved]}
    />
  );
}
