import { useMemo, type ReactNode } from 'react';
import { PanResponder, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { browserStyle } from '@/core/theme';

import { isInField } from './in-field';

interface Props {
  /** Receives 1 for a swipe to the next page, -1 for the previous one. */
  onTurn: (pages: 1 | -1) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Shows one page of several. */
export function SwipeAside({ onTurn, style, children }: Props) {
  const { panHandlers } = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (event, { dx, dy }) =>
          Math.abs(dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy) && !isInField(event),
        onPanResponderRelease: (_, { dx }) => {
          if (Math.abs(dx) > 40) onTurn(dx < 0 ? 1 : -1);
        },
      }),
    [onTurn],
  );
  return (
    <View {...panHandlers} style={[styles.page, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Without this, browsers handle sideways swipes themselves.
  page: browserStyle({ touchAction: 'pan-y pinch-zoom' }),
});
