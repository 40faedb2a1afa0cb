/*
 * Loads the two limits and draws them as two lines with a divider between. The same function draws
 * the loaded numbers and the placeholder, so both have the same layout.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Loaded } from '@/components/loading/Loaded';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Caption } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestToCheckLimit } from '../actions';

/** How many office days the company asks for and allows. */
export function ReservationLimitsCard() {
  const t = useTexts();
  const limits = useRecord(requestToCheckLimit);
  // Only a finished request without a value hides the card. While the request runs, the value is
  // missing too, but the card stays and shows its placeholder.
  if (limits.progress === 'done' && !limits.value) return null;
  const line = (label: string, count: number) => (
    <View style={styles.line}>
      <Caption style={styles.label}>{label}</Caption>
      <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
        {t('reservation.weekly_limitation.days_count', { count })}
      </Caption>
    </View>
  );
  // Both arguments are numbers, so the compiler would not notice a swap: the month comes first,
  // then the week. The placeholder passes 0 for both.
  const lines = (month: number, week: number) => (
    <View style={styles.lines}>
      {line(t('reservation.reservation_limit.min_month'), month)}
      <Divider />
      {line(t('reservation.reservation_limit.max_week'), week)}
    </View>
  );
  return (
    <Card>
      <Loaded small {...limits} placeholder={<SkeletonLoader>{lines(0, 0)}</SkeletonLoader>}>
        {({ monthlyReservationLimit, weeklyReservationLimit }) =>
          lines(monthlyReservationLimit, weeklyReservationLimit)
        }
      </Loaded>
    </Card>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 20 },
  label: { flex: 1 },
});
