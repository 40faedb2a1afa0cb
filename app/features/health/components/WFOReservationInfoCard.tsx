import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import type { WfoReservationSummary } from '../types';

/** How many days the user has worked at the office this month. */
export function WFOReservationInfoCard({ info }: { info: WfoReservationSummary }) {
  const t = useTexts();
  const rows = [
    [t('health_dashboard.wfo_reservation_info.wfo'), info.wfo],
    [t('health_dashboard.wfo_reservation_info.wfo_obligation'), info.wfoObligation],
  ] as const;
  if (Object.keys(info).length === 0) return null;
  return (
    <Card style={styles.card}>
      {rows.map(([label, count = 0]) => (
        <View key={label} style={styles.row}>
          <Caption style={styles.label}>{label.trim()}</Caption>
          <Caption weight="bold">
            {t('reservation.weekly_limitation.days_count', { count })}
          </Caption>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, color: Colors.TEXT_ASH },
});
