import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  /** From 0 to 1. */
  share: number;
  /** Stands over it. */
  children: string;
}

/** Fills up a moment after it shows, so that one sees how far it goes. */
export function ProgressBar({ share, children }: Props) {
  const [width] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const filling = Animated.timing(width, {
      toValue: share,
      delay: 1000,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    filling.start();
    return () => filling.stop();
  }, [width, share]);
  const percent = width.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.bar, { width: percent }]} />
      <Caption weight="bold" align="center" style={styles.text}>
        {children}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    overflow: 'hidden',
    justifyContent: 'center',
    height: 32,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
  // Pale enough for the text, which lies over both.
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderRadius: 16,
    backgroundColor: Colors.KIVO_ORANGE_COLOR,
  },
  text: { color: Colors.TEXT_EBONY_CLAY_COLOR },
});
