import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Divider } from '@/components/Divider';
import { Caption, Title } from '@/components/Typography';
import { useSelector } from '@/core/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { nameSelector } from '../selectors';
import type { WorkingStatus } from '../types';
import { useOfficeScan } from '../use-location';
import { isAtOffice, statusTexts } from '../working-status';
import { Illustration } from './Illustration';
import { StatusFacts } from './StatusFacts';

export function WorkingStatusResultCard({ statusData }: { statusData: WorkingStatus }) {
  const { status, isScanned } = statusData;
  const t = useTexts();
  const name = useSelector(nameSelector);
  const scan = useOfficeScan();
  const texts = statusTexts(status);
  const hasToScan = isAtOffice(status) && !isScanned;
  const { working_status_qr_scan, working_status_results } = Images.illustration.health_dashboard;
  return (
    <Card style={styles.card}>
      <Illustration source={hasToScan ? working_status_qr_scan : working_status_results} />
      {hasToScan && (
        <View style={styles.greeting}>
          <Title weight="bold" align="center">
            {t('health_dashboard.hybrid_assessment.qr_scan_status.hello')} {name}
          </Title>
          <Caption align="center">
            {t('health_dashboard.hybrid_assessment.qr_scan_status.status_text_1')}
          </Caption>
        </View>
      )}
      <Divider />
      <StatusFacts {...statusData} />
      {(texts === 'mobile' || texts === 'holiday' || (status === 'WFRO' && isScanned)) && (
        <Caption weight="bold">
          {t('health_dashboard.hybrid_assessment.mobile.leader_inform')}
        </Caption>
      )}
      {texts === 'holiday' && (
        <Caption weight="bold">
          {t('health_dashboard.hybrid_assessment.holiday.dont_forget')}
        </Caption>
      )}
      {hasToScan && (
        <Button filled onPress={scan}>
          {t('health_dashboard.hybrid_assessment.qr_scan_status.qr_button')}
        </Button>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  greeting: { gap: 4 },
});
