/*
 * Lays a dark shade with a clear square window over the camera picture, with a title above and a
 * hint and two round buttons below. The shade is made of four separate views around the window, so
 * nothing has to be cut out. It keeps no state: the parent says whether the flash is on and
 * whether the camera may be used, and gets the presses back.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pressedState } from '@/components/buttons/chosen';
import { Tappable } from '@/components/buttons/Tappable';
import { Caption, Subtitle } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

const { frame, info, flash_on, flash_off } = Images.icons.scan_qr;

interface Props {
  /** The app may not use the camera. A text says so. */
  isBlind: boolean;
  /**
   * Chooses the icon and the pressed look of the flash button. Pressing does not change it here;
   * the parent has to pass the new value.
   */
  isFlashOn: boolean;
  onFlash: () => void;
  onInfo: () => void;
}

/** Covers the camera picture, except for a window for the code. */
export function ScanFrame({ isBlind, isFlashOn, onFlash, onInfo }: Props) {
  const t = useTexts();
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={[styles.shade, styles.above]}>
        <Subtitle weight="bold" align="center" color={Colors.TEXT_WHITE_COLOR}>
          {t('health_dashboard.hybrid_assessment.scan_qr.scan_qr_to_work')}
        </Subtitle>
      </View>
      <View style={styles.middle}>
        <View style={styles.shade} />
        <View style={styles.window}>
          <Image source={frame} style={styles.frame} />
        </View>
        <View style={styles.shade} />
      </View>
      <View style={[styles.shade, styles.below]}>
        <Caption align="center" color={Colors.TEXT_WHITE_COLOR}>
          {isBlind
            ? t('general.permission.camera_access')
            : t('health_dashboard.hybrid_assessment.scan_qr.place_qr')}
        </Caption>
        <View style={styles.buttons}>
          <RoundButton
            label={t('health_dashboard.hybrid_assessment.scan_qr.intro.how_to_scan')}
            icon={info}
            onPress={onInfo}
          />
          <RoundButton
            label={t('health_dashboard.hybrid_assessment.scan_qr.flash')}
            icon={isFlashOn ? flash_on : flash_off}
            isOn={isFlashOn}
            onPress={onFlash}
          />
        </View>
      </View>
    </View>
  );
}

interface RoundButtonProps {
  label: string;
  /**
   * A bundled image, which React Native represents by a number.
   */
  icon: number;
  /**
   * Left out for a button that has no on and off state, such as the one for the instructions.
   */
  isOn?: boolean;
  onPress: () => void;
}

/**
 * The button shows just an icon, so the label is what a screen reader has to announce. The press
 * event is not handed on to `onPress`.
 */
const RoundButton = ({ label, icon, isOn, onPress }: RoundButtonProps) => (
  <Tappable
    aria-label={label}
    {...pressedState(isOn)}
    onPress={() => onPress()}
    style={[styles.button, isOn && styles.on]}
  >
    <Image source={icon} style={styles.icon} />
  </Tappable>
);

const SHADE = Colors.BLACK_TRANSPARENT_COLOR;

/**
 * On a screen 400 wide the window is 260 wide and high, and the shades beside it get 70 each. The
 * frame is then 312, reaching 26 beyond each edge. Later siblings are drawn over earlier ones, so
 * without the two `zIndex` values the shades to the right and below would cover parts of the
 * frame.
 */
const styles = StyleSheet.create({
  shade: { flex: 1, backgroundColor: SHADE },
  above: { justifyContent: 'flex-end', paddingHorizontal: 28, paddingBottom: 40 },
  // The frame is larger than the window: it lies over the shade around it.
  middle: { zIndex: 1, flexDirection: 'row' },
  window: { zIndex: 1, width: '65%', aspectRatio: 1 },
  frame: { position: 'absolute', top: '-10%', left: '-10%', width: '120%', height: '120%' },
  below: { flex: 1.3, alignItems: 'center', gap: 28, paddingHorizontal: 28, paddingTop: 40 },
  buttons: { flexDirection: 'row', gap: 28 },
  button: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
  },
  on: { backgroundColor: Colors.BACKGROUND_WHITE_COLOR },
  icon: { width: 56, height: 56, resizeMode: 'contain' },
});
