import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

import { GROW_DELAY, GROW_TIME } from './growing-time';

interface Props extends ViewProps {
  /** Its share of the width around it, from 0 to 1. */
  share: number;
}

/** Grows to its width a moment after it shows, so that the user sees it grow. */
export function Growing({ share, style, ...props }: Props) {
  const [width] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growing = Animated.timing(width, {
      toValue: share,
      delay: GROW_DELAY,
      duration: GROW_TIME,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    growing.start();
    return () => growing.stop();
  }, [width, share]);
  const percent = width.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return <Animated.View {...props} style={[style, { width: percent }]} />;
}
