/*
 * Shows a leader how many reservations the team has, as a row that can be pressed for more. The
 * count comes from the store, where the reservation saga puts -1 if the reply holds no number, and
 * the parent decides what a press opens.
 */
import { Image, StyleSheet } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Card } from '@/components/layout/Card';
import { Chevron } from '@/components/pictures/Chevron';
import { Divider } from '@/components/layout/Divider';
import { Caption, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  /** How many of the user's team have reserved a day; -1 when unknown. */
  count: number;
  onPress: () => void;
}

export function WFOReservationSummaryCard({ count, onPress }: Props) {
  const t = useTexts();
  // Compares with -1 and not with falsy values, because 0 is a real answer and must show as "0
  // Reserved". The check comes after useTexts, since hooks have to run in the same order on each
  // render.
  if (count === -1) return null;
  return (
    <Card testID="RESERVATION_SUMMARY" style={styles.card}>
      <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
        {t('reservation.title')}
      </Caption>
      <Divider />
      <Caption>{t('reservation.summary_report.desc1')}</Caption>
      <Tappable onPress={onPress} style={styles.row}>
        <Image source={Images.icons.general.ic_calendar} style={styles.icon} />
        <Caption weight="bold" style={styles.count}>
          {count} Reserved
        </Caption>
        <Chevron to="right" />
      </Tappable>
      <Text color={Colors.TEXT_ASH}>{t('reservation.summary_report.desc2')}</Text>
    </Card>
  );
}

/**
 * The count has flex 1, so it takes the free width and pushes the chevron to the right end of the
 * row.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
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
});
