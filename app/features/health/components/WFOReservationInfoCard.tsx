/*
 * Shows two day counts of the user's office reservation, the days worked there and the days
 * required, as rows of one card.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { FactRow } from '@/components/text/Facts';
import { useTexts } from '@/i18n';
import type { WfoReservationSummary } from '../types';

/** How many days the user has worked at the office this month. */
export function WFOReservationInfoCard({ info }: { info: WfoReservationSummary }) {
  const t = useTexts();
  const rows = [
    [t('health_dashboard.wfo_reservation_info.wfo'), info.wfo],
    [t('health_dashboard.wfo_reservation_info.wfo_obligation'), info.wfoObligation],
  ] as const;
  // An empty record hides the card. If just one count is missing, the card stays and the default
  // in the loop below shows it as 0.
  if (Object.keys(info).length === 0) return null;
  return (
    <Card style={styles.card}>
      {rows.map(([label, count = 0]) => (
        <FactRow key={label} label={label}>
          {t('reservation.weekly_limitation.days_count', { count })}
        </FactRow>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 8 } });
