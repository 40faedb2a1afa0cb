/*
 * Shows a working status as a title with rows for its date, its name and, for a status at the
 * office, the scan of the code. A missing date or name becomes a dash, so those two rows keep
 * their place. The caller words the badge, while isScanned decides whether it looks good or bad.
 */
import dayjs from 'dayjs';

import { FactRow } from '@/components/text/Facts';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Subtitle } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';
import type { WorkingStatus } from '@/today/types';

import { isAtOffice, statusTexts } from '../working-status';

interface Props extends WorkingStatus {
  title: string;
  /** Whether the office's code has been scanned. */
  scanText: string;
}

/** A working status, line by line. */
export function StatusFacts({ status, validDate, isScanned, title, scanText }: Props) {
  const t = useTexts();
  // May be empty for a status without texts. The row checks this first, so that no translation key
  // is built from a missing name.
  const texts = statusTexts(status);
  return (
    <>
      <Subtitle weight="bold" color={Colors.PRIMARY_COLOR}>
        {title}
      </Subtitle>
      <FactRow label={t('health_dashboard.hybrid_assessment.qr_scan_status.date')}>
        {validDate ? dayjs(validDate).format('DD MMMM YYYY') : '-'}
      </FactRow>
      <FactRow label={t('health_dashboard.hybrid_assessment.qr_scan_status.status')}>
        {texts ? t(`health_dashboard.hybrid_assessment.${texts}.status_text`) : ' - '}
      </FactRow>
      {isAtOffice(status) && (
        <FactRow label={t('health_dashboard.hybrid_assessment.qr_scan_status.qr_status')}>
          <StatusBadge meaning={isScanned ? 'good' : 'bad'}>{scanText}</StatusBadge>
        </FactRow>
      )}
    </>
  );
}
