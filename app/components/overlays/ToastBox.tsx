/*
 * Draws one toast as a coloured frame with an optional sign beside a bold title. The toast's
 * `type` picks the frame and picture from a table, and a toast without a type gets a plain look.
 * Nothing is remembered here: `Toaster` decides when a toast appears and goes.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { Toast } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';

import { Caption } from '../text/Typography';

const looks = {
  SUCCESS: {
    // White words cannot be read on lime or orange: these stay as the edge.
    frame: { borderColor: Colors.KIVO_TOAST_GREEN, backgroundColor: Colors.TEXT_GREEN_COLOR },
    picture: Images.icons.general.ic_complete,
  },
  WARNING: {
    frame: { borderColor: Colors.KIVO_ORANGE_COLOR, backgroundColor: Colors.TEXT_AMBER_COLOR },
    picture: Images.icons.status.ic_warning_white,
  },
  FAIL: {
    frame: { borderColor: Colors.ERROR_RED_COLOR, backgroundColor: Colors.ERROR_RED_COLOR },
    picture: Images.icons.general.ic_close_circle,
  },
};
/**
 * `picture` is spelled out as undefined so that `ToastBox` can destructure either look in the same
 * way.
 */
const plain = {
  frame: { borderColor: Colors.TEXT_ASH, backgroundColor: Colors.TEXT_ASH },
  picture: undefined,
};

export function ToastBox({ type, title, icon }: Toast) {
  const { frame, picture } = type ? looks[type] : plain;
  // An `icon` that comes with the toast wins over the picture of its type. With neither, `sign` is
  // undefined and the title is centred.
  const sign = icon ?? (picture && <Image source={picture} style={styles.picture} />);
  return (
    <View style={[styles.toast, frame]}>
      {sign}
      {/* Two lines begin beside their sign. */}
      <Caption weight="bold" align={sign ? 'left' : 'center'} style={styles.text}>
        {title}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  toast: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderRadius: 10,
    borderWidth: 3,
  },
  picture: {
    width: 18,
    height: 18,
    resizeMode: 'contain',
    tintColor: Colors.TEXT_WHITE_COLOR,
  },
  text: { flexShrink: 1, color: Colors.TEXT_WHITE_COLOR },
});
