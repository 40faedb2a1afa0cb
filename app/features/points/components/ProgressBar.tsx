import { StyleSheet, View } from 'react-native';

import { Growing } from '@/components/motion/Growing';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  /** Goes from 0 to 1. */
  share: number;
  /** Stands over the bar. */
  children: string;
}

export const ProgressBar = ({ share, children }: Props) => (
  <View style={styles.track}>
    <Growing share={share} style={styles.bar} />
    <Caption weight="bold" align="center" color={Colors.TEXT_EBONY_CLAY_COLOR}>
      {children}
    </Caption>
  </View>
);

const styles = StyleSheet.create({
  track: {
    overflow: 'hidden',
    justifyContent: 'center',
    height: 32,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
  // The colours are pale enough for the text, which lies over both.
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderRadius: 16,
    backgroundColor: Colors.KIVO_ORANGE_COLOR,
  },
});
