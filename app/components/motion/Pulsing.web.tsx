import { StyleSheet, View, type ViewProps } from 'react-native';

import { browserStyle } from '@/core/theme';

/** Moved by the browser itself, so that it goes on while the app is busy. */
export const Pulsing = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[style, styles.pulsing]} />
);

const styles = StyleSheet.create({
  pulsing: browserStyle({
    animationKeyframes: { '19%': { opacity: 1 }, '50%, 69%': { opacity: 0.4 } },
    animationDuration: '1600ms',
    animationIterationCount: 'infinite',
  }),
});
