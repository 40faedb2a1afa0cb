/*
 * Shows how many people have reserved, in a row that can be pressed, between two lines of
 * explanation. The parent supplies the number and decides what a press does; the card loads
 * nothing itself.
 */
import { Image, Pressable, StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Chevron } from '@/components/pictures/Chevron';
import { Divider } from '@/components/layout/Divider';
import { Caption, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  /** How many of the user's team have reserved a day; -1 when it is not known. */
  count: number;
  /**
   * Called from the row with the number only. The rest of the card does not react to a press.
   */
  onPress: () => void;
}

export default function WFOReservationSummaryCard({ count, onPress }: Props) {
  const t = useTexts();
  // A count of 0 is a real answer and is shown as "0 Reserved"; only -1 hides the card. The check
  // comes after the hook, because React needs the same hooks in each render and the count may
  // change from -1 to a number later.
  if (count === -1) return null;
  return (
    <Card testID="RESERVATION_SUMMARY" style={styles.card}>
      <Caption weight="bold" style={styles.title}>
        {t('reservation.title')}
      </Caption>
      <Divider />
      <Caption>{t('reservation.summary_report.desc1')}</Caption>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Image source={Images.icons.general.ic_calendar} style={styles.icon} />
        <Caption weight="bold" style={styles.count}>
          {count} Reserved
        </Caption>
        <Chevron to="right" />
      </Pressable>
      <Text style={styles.hint}>{t('reservation.summary_report.desc2')}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  title: { color: Colors.PRIMARY_COLOR },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
  icon: { width: 24, height: 24, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  count: { flex: 1 },
  hint: { color: Colors.TEXT_ASH },
  pressed: { opacity: 0.7 },
});
