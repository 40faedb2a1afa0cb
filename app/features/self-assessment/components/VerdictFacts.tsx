/*
 * Lists the facts that belong to a verdict as labelled rows under a heading. The day comes from
 * the verdict itself, while the test and the name of the transport are loaded as separate records.
 * A missing day or test shows as a dash, but a missing transport name removes its row.
 */
import { longDay } from '@/components/text/dates';
import { FactRow } from '@/components/text/Facts';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Subtitle } from '@/components/text/Typography';
import { useRecord } from '@/core/loading/loaded';
import { Colors } from '@/core/theme';
import { useServerText, useTexts } from '@/i18n';
import { getCovidTestInfo } from '@/today/actions';

import { getSelectedTransportationMode } from '../actions';
import type { SelfAssessmentData } from '../types';

/** The day, the antigen test and the transport. */
export function VerdictFacts({ verdict }: { verdict: SelfAssessmentData }) {
  // The renamed `ID` fits the `{ ID }` that the transport loader takes below.
  const { requestedDate, transportationID: ID } = verdict;
  const t = useTexts();
  const serverText = useServerText();
  const { value: test } = useRecord(getCovidTestInfo);
  // Without a transport ID, or with an empty one, this argument is `false` and not an object with
  // an empty ID.
  const mode = useRecord(getSelectedTransportationMode, !!ID && { ID });
  const modeName = serverText(mode.value, 'name');
  return (
    <>
      <Subtitle weight="bold" role="heading" color={Colors.PRIMARY_COLOR}>
        {t('general.result')}
      </Subtitle>
      <FactRow label={t('self_assessment.qr_code.valid_date')}>
        {requestedDate ? longDay(requestedDate) : '-'}
      </FactRow>
      <FactRow label={t('self_assessment.qr_code.rapid_antigen')}>
        {test ? (
          <StatusBadge meaning={test.validDate ? 'good' : 'bad'}>
            {t(test.validDate ? 'general.done' : 'general.not_yet')}
          </StatusBadge>
        ) : (
          '-'
        )}
      </FactRow>
      {modeName !== '' && (
        <FactRow label={t('self_assessment.qr_code.vehicle_used')}>{modeName}</FactRow>
      )}
    </>
  );
}
