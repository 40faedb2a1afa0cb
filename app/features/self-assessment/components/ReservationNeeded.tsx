/*
 * Shows a picture with a title and a body in red, for a day that has no reservation. It returns a
 * fragment without a container or buttons, so the alert around it provides both.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { Caption, Title } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

/** The text of an alert: only a reserved day can be assessed. */
export function ReservationNeeded() {
  const t = useTexts();
  return (
    <>
      <View style={styles.picture}>
        <Picture source={Images.illustration.self_assessment.wfo_capacity} />
      </View>
      <Title weight="bold" align="center" color={Colors.TEXT_RED_COLOR}>
        {t('reservation.reservation_alert.title')}
      </Title>
      <Caption align="center" color={Colors.TEXT_RED_COLOR}>
        {t('reservation.reservation_alert.body')}
      </Caption>
    </>
  );
}

/**
 * The height follows from the width: 300 wide gives 180 high.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 5 / 3 },
});
