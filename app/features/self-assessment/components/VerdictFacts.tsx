import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { longDay } from '@/components/text/dates';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption, Subtitle } from '@/components/text/Typography';
import { useRecord } from '@/core/loaded';
import { Colors } from '@/core/theme';
import { useServerText, useTexts } from '@/i18n';
import { getCovidTestInfo } from '@/today/actions';

import { getSelectedTransportationMode } from '../actions';
import type { SelfAssessmentData } from '../types';

/** The day, the antigen test and the transport. */
export function VerdictFacts({ verdict }: { verdict: SelfAssessmentData }) {
  const { requestedDate, transportationID: ID } = verdict;
  const t = useTexts();
  const serverText = useServerText();
  const { value: test } = useRecord(getCovidTestInfo);
  const mode = useRecord(getSelectedTransportationMode, !!ID && { ID });
  const modeName = serverText(mode.value, 'name');
  return (
    <>
      <Subtitle weight="bold" role="heading" color={Colors.PRIMARY_COLOR}>
        {t('general.result')}
      </Subtitle>
      <Row label={t('self_assessment.qr_code.valid_date')}>
        <Value>{requestedDate ? longDay(requestedDate) : '-'}</Value>
      </Row>
      <Row label={t('self_assessment.qr_code.rapid_antigen')}>
        {test ? (
          <StatusBadge meaning={test.validDate ? 'good' : 'bad'}>
            {t(test.validDate ? 'general.done' : 'general.not_yet')}
          </StatusBadge>
        ) : (
          <Value>-</Value>
        )}
      </Row>
      {modeName !== '' && (
        <Row label={t('self_assessment.qr_code.vehicle_used')}>
          <Value>{modeName}</Value>
        </Row>
      )}
    </>
  );
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Caption style={styles.label}>{label.trim()}</Caption>
    {children}
  </View>
);

const Value = ({ children }: { children: string }) => (
  <Caption weight="bold" align="right" style={styles.value}>
    {children}
  </Caption>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, color: Colors.TEXT_ASH },
  value: { flexShrink: 1 },
});
