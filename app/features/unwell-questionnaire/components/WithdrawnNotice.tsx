/*
 * Shows a warning picture above a bold red sentence, which depends on whether the user also lost a
 * code.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { Caption } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

/** The text of an alert: the user's office day has been cancelled. */
export function WithdrawnNotice({ hasLostCode }: { hasLostCode?: boolean }) {
  const t = useTexts();
  // A missing flag counts as false and picks the text without the code. With true, the full key is
  // `reservation.auto_cancel.auto_cancel_message_reservation_qr`.
  const key = hasLostCode
    ? 'auto_cancel_message_reservation_qr'
    : 'auto_cancel_message_reservation';
  return (
    <>
      <View style={styles.picture}>
        <Picture source={Images.illustration.self_assessment.warning} />
      </View>
      <Caption weight="bold" align="center" color={Colors.TEXT_RED_COLOR}>
        {t(`reservation.auto_cancel.${key}`)}
      </Caption>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 5 / 3 },
});
