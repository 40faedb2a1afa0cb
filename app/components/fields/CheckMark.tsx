/*
 * Draws a box that is filled and shows a tick while `isTicked` is true. It holds no state, so its
 * owner must pass the new value after a press.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Colors, Images } from '@/core/theme';

/** The box of a checkbox. Whatever holds it takes the press. */
export const CheckMark = ({ isTicked }: { isTicked: boolean }) => (
  <View style={[styles.box, isTicked && styles.ticked]}>
    {isTicked && <Image source={Images.icons.health_icons.check} style={styles.tick} />}
  </View>
);

/**
 * The size of the box is fixed, so ticking it moves nothing around it.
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
  tick: { width: 12, height: 12, resizeMode: 'contain', tintColor: Colors.TEXT_WHITE_COLOR },
});
