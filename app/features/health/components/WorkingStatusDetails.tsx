/*
 * Shows today's working status in full: a picture, the facts, notes, and a text on what the status
 * permits. Whether the user still has to scan decides the picture and the scan button, while
 * permissionText decides whether the last section appears at all. Both are worked out from the
 * same record on each render, so nothing is kept here between renders.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { InlineLink } from '@/components/text/InlineLink';
import { Caption } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts, type TextKey } from '@/i18n';
import { openProtocols } from '@/today/protocols';
import type { WorkingStatus } from '@/today/types';

import { useOfficeScan } from '../use-location';
import { isAtOffice, statusTexts } from '../working-status';
import { Illustration } from './Illustration';
import { StatusFacts } from './StatusFacts';
import { StatusNotes } from './StatusNotes';

/** Without a known status, the text neither allows anything nor congratulates. */
function permissionText({ status, isScanned }: WorkingStatus): TextKey | undefined {
  // Office statuses are settled first because their text depends on the scan. WFO with isScanned
  // false gives the key ending in wfo.not_scanned_text.
  if (isAtOffice(status))
    return `health_dashboard.hybrid_assessment.wfo.${isScanned ? 'scanned_text' : 'not_scanned_text'}`;
  const texts = statusTexts(status);
  // An unknown status has no texts, and the two office groups have no text to offer at this point,
  // so the caller leaves the section out.
  if (!texts || texts === 'wfo' || texts === 'wfro') return undefined;
  return `health_dashboard.hybrid_assessment.${texts}.status`;
}

/** Today's working status, and what the user still has to do. */
export function WorkingStatusDetails({ record }: { record: WorkingStatus }) {
  const { status, isScanned } = record;
  const t = useTexts();
  const scan = useOfficeScan();
  // A missing isScanned counts as not scanned, but that matters only for an office status.
  const hasToScan = isAtOffice(status) && !isScanned;
  const permission = permissionText(record);
  const { working_status, working_status_qr_not_scanned, working_status_results } =
    Images.illustration.health_dashboard;
  // Without a permission text the neutral picture is used, so an unknown status does not look like
  // a result. A scan that is still due overrides both pictures below.
  const result = permission ? working_status_results : working_status;
  return (
    <Card style={styles.card}>
      <Illustration source={hasToScan ? working_status_qr_not_scanned : result} />
      <Divider />
      {/* These words are the same in both languages. */}
      <StatusFacts {...record} title="Result" scanText={isScanned ? 'Scanned' : 'Not Scanned'} />
      {hasToScan && (
        <Button filled onPress={scan}>
          {t('health_dashboard.hybrid_assessment.wfo.scan_button')}
        </Button>
      )}
      <StatusNotes status={status} />
      {permission && (
        <>
          <Divider />
          <Caption color={Colors.TEXT_ASH}>
            {t(permission).trim()}{' '}
            <InlineLink onPress={openProtocols}>{t('general.click_here')}</InlineLink>
          </Caption>
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
});
