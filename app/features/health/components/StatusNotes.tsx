import { Caption } from '@/components/text/Typography';
import { useTexts } from '@/i18n';
import type { WorkingStatusCode } from '@/today/types';

import { statusTexts } from '../working-status';

/** Notes on a status: who is informed, and what else the user has to do. */
export function StatusNotes({ status }: { status?: WorkingStatusCode }) {
  const t = useTexts();
  const isLeave = statusTexts(status) === 'holiday';
  if (!isLeave && status !== 'MOBILE' && status !== 'WFRO') return null;
  return (
    <>
      <Caption weight="bold">
        {t('health_dashboard.hybrid_assessment.mobile.leader_inform')}
      </Caption>
      {isLeave && (
        <Caption weight="bold">
          {t('health_dashboard.hybrid_assessment.holiday.dont_forget')}
        </Caption>
      )}
    </>
  );
}
