/*
 * Shows the working status on the dashboard once the user has checked in. One condition, an office
 * status without a scan, switches the whole card: it then greets the user by name and offers the
 * scan button, and otherwise it shows the notes for the status. The facts appear in both cases.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Caption, Title } from '@/components/text/Typography';
import { useSelector } from '@/core/store/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import type { WorkingStatus } from '@/today/types';

import { nameSelector } from '../selectors';
import { useOfficeScan } from '../use-location';
import { isAtOffice } from '../working-status';
import { Illustration } from './Illustration';
import { StatusFacts } from './StatusFacts';
import { StatusNotes } from './StatusNotes';

export function WorkingStatusResultCard({ statusData }: { statusData: WorkingStatus }) {
  const { status, isScanned } = statusData;
  const t = useTexts();
  const name = useSelector(nameSelector);
  const scan = useOfficeScan();
  // WFO with isScanned false has to scan. SICK does not, even though its record may have no
  // isScanned, because it is not an office status.
  const hasToScan = isAtOffice(status) && !isScanned;
  const { working_status_qr_scan, working_status_results } = Images.illustration.health_dashboard;
  // The scan button and the notes exclude each other here, unlike in WorkingStatusDetails, where
  // the notes stay below the button. A change to the order of the steps in one card therefore does
  // not carry over to the other.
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
      <StatusFacts
        {...statusData}
        title={t('health_dashboard.hybrid_assessment.qr_scan_status.result')}
        scanText={t(isScanned ? 'general.scanned' : 'general.not_scanned')}
      />
      {hasToScan ? (
        <Button filled onPress={scan}>
          {t('health_dashboard.hybrid_assessment.qr_scan_status.qr_button')}
        </Button>
      ) : (
        <StatusNotes status={status} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  greeting: { gap: 4 },
});
