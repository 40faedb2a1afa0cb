/*
 * Shows one alert as a card in the middle of the screen: an optional cross, the details, and the
 * buttons below them. It keeps no state of its own: the selection comes in through props, and
 * every press goes back out through callbacks. Only the details scroll, so the cross and the
 * buttons stay in reach however long the text is.
 */
import { Image, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Alert } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Tappable } from '../buttons/Tappable';
import { Button } from '../buttons/Button';
import { Divider } from '../layout/Divider';
import { Loader } from '../loading/Loader';
import { Appearing } from '../motion/Appearing';
import { Caption } from '../text/Typography';
import { AlertDetails } from './AlertDetails';
import { FittingScroll } from './FittingScroll';

interface Props {
  alert: Alert;
  /** The chosen entry of the alert's `radioList`. */
  selectedIndex: number;
  onSelect: (index: number) => void;
  onClose: () => void;
  onPressPrimary: () => void;
  onPressSecondary: () => void;
}

export function AlertCard({ alert, selectedIndex, onSelect, onClose, ...answers }: Props) {
  const t = useTexts();
  // The larger of inset and `EDGE` wins: an inset of 47 stays 47, and one of 0 becomes 20.
  const { top, bottom } = useSafeAreaInsets();
  // Margins, since phones replace the padding below by the height of the keyboard.
  const edges = { marginTop: Math.max(top, EDGE), marginBottom: Math.max(bottom, EDGE) };
  // `box-none` lets touches beside the card reach what lies behind it. An alert without a title is
  // announced by its body, and one without either by a general name. For `NO_NETWORK` the button
  // titles of the alert are ignored, since `Checking` takes the place of `Answers`.
  return (
    <Appearing>
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents="box-none"
        style={[styles.middle, edges]}
      >
        <View
          role="alertdialog"
          aria-modal
          aria-label={alert.title || alert.body || t('general.alert')}
          testID="CUSTOM_ALERT_MODAL"
          style={styles.card}
        >
          {alert.closeButton && (
            <Tappable
              aria-label={t('general.close')}
              onPress={() => onClose()}
              style={styles.close}
            >
              <Image source={Images.icons.general.ic_remove} style={styles.cross} />
            </Tappable>
          )}
          <FittingScroll contentContainerStyle={styles.details}>
            <AlertDetails alert={alert} selectedIndex={selectedIndex} onSelect={onSelect} />
          </FittingScroll>
          {alert.divider && <Divider color={Colors.CARD_BORDER_COLOR} style={styles.divider} />}
          {alert.type === 'NO_NETWORK' ? <Checking /> : <Answers {...answers} alert={alert} />}
        </View>
      </KeyboardAvoidingView>
    </Appearing>
  );
}

type AnswersProps = Pick<Props, 'alert' | 'onPressPrimary' | 'onPressSecondary'>;

function Answers({ alert, onPressPrimary, onPressSecondary }: AnswersProps) {
  const t = useTexts();
  const { secondaryActs, secondaryRefuses, deleteButton } = alert;
  // The look of the button that carries out the action. That is the primary one unless
  // `secondaryActs` is set, so `deleteButton` colours whichever of the two acts.
  const acting = { filled: true, danger: deleteButton };
  // Applies only without `secondaryActs`, which is tested first. The primary button stays filled
  // too, so both stand out.
  const refusing = { filled: true, danger: true };
  const idle = { style: styles.quiet };
  // False when the title is missing or empty, and React draws nothing for it: the primary button
  // then stands alone. The keys are needed because both end up in an array, and they let React
  // keep each button when the order changes.
  const secondary = !!alert.secondaryButtonTitle && (
    <Button
      key="secondary"
      {...(secondaryActs ? acting : secondaryRefuses ? refusing : idle)}
      testID="CUSTOM_ALERT_SECONDARY_BTN"
      onPress={onPressSecondary}
    >
      {alert.secondaryButtonTitle}
    </Button>
  );
  // There is always a primary button, named by a general text if the alert gives none. It alone
  // can be disabled.
  const primary = (
    <Button
      key="primary"
      {...(secondaryActs ? idle : acting)}
      disabled={alert.primaryButtonDisabled}
      testID="CUSTOM_ALERT_PRIMARY_BTN"
      onPress={onPressPrimary}
    >
      {alert.primaryButtonTitle || t('general.ok')}
    </Button>
  );
  // Not reversed by a style: the Tab key would keep the old order.
  const answers = alert.invertButtonOrder ? [primary, secondary] : [secondary, primary];
  return <View style={styles.answers}>{answers}</View>;
}

/** Replaces the buttons: the alert closes as soon as the connection is back. */
function Checking() {
  const t = useTexts();
  return (
    <View style={styles.checking}>
      <Loader />
      <Caption color={Colors.TEXT_ASH}>{t('general.checking')}</Caption>
    </View>
  );
}

/** The least room that a long alert leaves above and below it. */
const EDGE = 20;

/**
 * The cross is 16 wide in a touch area of 44, which leaves 14 on each side. The margin of -14
 * takes that back, so the cross itself lines up with the padding of the card while the area stays
 * large.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', paddingHorizontal: '5%' },
  card: {
    flexShrink: 1,
    gap: 20,
    padding: 25,
    borderRadius: 25,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
    boxShadow: `0 8px 20px ${Colors.PRIMARY_COLOR}38`,
  },
  close: {
    alignSelf: 'flex-end',
    width: 44,
    height: 44,
    margin: -14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 16, height: 16, resizeMode: 'contain', tintColor: Colors.ACCENT_COLOR },
  details: { gap: 12 },
  divider: { height: 2 },
  answers: { gap: 15 },
  quiet: { borderColor: Colors.CARD_BORDER_COLOR },
  checking: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
