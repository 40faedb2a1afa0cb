/*
 * Draws a square that fills with colour and shows a tick while `isTicked` is true, keeping no
 * state and handling no press.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Colors, Images } from '@/core/theme';

interface Props {
  isTicked: boolean;
  disabled?: boolean;
  testID?: string;
}

/** Only draws: what is tapped lies around it, and has the role "checkbox". */
export const TickBox = ({ isTicked, disabled, testID }: Props) => (
  <View
    testID={testID}
    style={[styles.box, isTicked && styles.ticked, disabled && styles.disabled]}
  >
    {isTicked && <Image source={Images.icons.health_icons.check} style={styles.tick} />}
  </View>
);

/**
 * Later entries of the box's style array win: with both `isTicked` and `disabled`, silver replaces
 * the primary fill and the border turns transparent, while the white tick stays.
 */
const styles = StyleSheet.create({
  box: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    borderWidth: 1,
    borderColor: Colors.PRIMARY_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  ticked: { backgroundColor: Colors.PRIMARY_COLOR },
  disabled: { borderColor: 'transparent', backgroundColor: Colors.SILVER_COLOR },
  tick: { width: 12, height: 12, resizeMode: 'contain', tintColor: Colors.TEXT_WHITE_COLOR },
});
