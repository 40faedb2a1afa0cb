/*
 * Shows the insurance plan of the user: its number, the total amount and the period it covers,
 * followed by a note. It takes the fields of an InsurancePlan directly as props and copes with
 * missing ones, since the screen also draws it when the backend has sent no plan yet. The two
 * dates share a row of FundColumns.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { CardTitle } from '@/components/text/CardTitle';
import { dateText } from '@/components/text/dates';
import { SubHeading, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { rp } from '../money';
import type { InsurancePlan } from '../types';
import { FundColumns } from './FundColumns';
import { InfoTitleCard } from './InfoTitleCard';

/**
 * An unknown date becomes "-". The fallback uses || because it has to replace an empty text as
 * well as undefined.
 */
const shown = (date?: string) => dateText(date, 'D MMMM YYYY') || '-';

/**
 * Without a plan number the heading simply ends after "Insurance Plan", because React draws
 * nothing for undefined.
 */
export function InsurancePlanCard({ plan, totalAmount, startDate, endDate }: InsurancePlan) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Image source={Images.icons.general.ic_benova_medicalbenefits} style={styles.icon} />
        <CardTitle>Insurance Plan {plan}</CardTitle>
      </View>
      <Divider />
      <View style={styles.total}>
        <Text color={Colors.TEXT_ASH}>{t('medical_benefits.total')}</Text>
        <SubHeading weight="bold">{rp(totalAmount)}</SubHeading>
      </View>
      <Divider />
      <FundColumns
        funds={[
          { label: t('medical_benefits.start'), value: shown(startDate) },
          { label: t('medical_benefits.end'), value: shown(endDate) },
        ]}
      />
      <InfoTitleCard
        icon={Images.icons.general.ic_benova_notfication}
        title={t('medical_benefits.info')}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  total: { gap: 2 },
});
