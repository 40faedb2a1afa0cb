import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption, Subtitle } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import type { WorkingStatus } from '@/today/types';

import { isAtOffice, statusTexts } from '../working-status';

/** A working status, line by line. */
export function StatusFacts({ status, validDate, isScanned }: WorkingStatus) {
  const t = useTexts();
  const texts = statusTexts(status);
  return (
    <>
      <Subtitle weight="bold" color={Colors.PRIMARY_COLOR}>
        {t('health_dashboard.hybrid_assessment.qr_scan_status.result')}
      </Subtitle>
      <Row label={t('health_dashboard.hybrid_assessment.qr_scan_status.date')}>
        <Caption weight="bold">{validDate ? dayjs(validDate).format('DD MMMM YYYY') : '-'}</Caption>
      </Row>
      <Row label={t('health_dashboard.hybrid_assessment.qr_scan_status.status')}>
        <Caption weight="bold" align="right" style={styles.value}>
          {texts ? t(`health_dashboard.hybrid_assessment.${texts}.status_text`) : ' - '}
        </Caption>
      </Row>
      {isAtOffice(status) && (
        <Row label={t('health_dashboard.hybrid_assessment.qr_scan_status.qr_status')}>
          <StatusBadge meaning={isScanned ? 'good' : 'bad'}>
            {t(isScanned ? 'general.scanned' : 'general.not_scanned')}
          </StatusBadge>
        </Row>
      )}
    </>
  );
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Caption color={Colors.TEXT_ASH}>{label.trim()}</Caption>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  value: { flexShrink: 1 },
});
