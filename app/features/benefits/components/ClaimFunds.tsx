/*
 * Shows the funds of the user in two cards, one for the entitlement and one for its usage. Both
 * only format the amounts they are given, and FundColumns lays out the pairs.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { SubHeading, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ReimbursementRecord } from '../claim-types';
import { rp } from '../money';
import type { FundEntitlement } from '../types';
import { FundColumns } from './FundColumns';

/**
 * The total is shown as received and not added up from the two funds below it, so the caller must
 * pass amounts that agree.
 */
export function TotalFundCard({ totalFund, llpFund, flexFund }: FundEntitlement) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <View style={styles.total}>
        <Text color={Colors.TEXT_ASH}>{t('claims.total_fund.total_fund')}</Text>
        <SubHeading weight="bold" color={Colors.PRIMARY_COLOR}>
          {rp(totalFund)}
        </SubHeading>
      </View>
      <Divider />
      <FundColumns
        funds={[
          { label: t('claims.total_fund.llp_fund'), value: rp(llpFund) },
          { label: t('claims.total_fund.flex_fund'), value: rp(flexFund) },
        ]}
      />
    </Card>
  );
}

/**
 * The record may lack its spending; this type makes the caller deal with that before showing the
 * card.
 */
type UsageProps = NonNullable<ReimbursementRecord['spending']>;

/**
 * The remaining fund is likewise taken as given, not worked out from the usage.
 */
export function UsageFundCard({ usageFund, remainingFund }: UsageProps) {
  const t = useTexts();
  return (
    <Card>
      <FundColumns
        funds={[
          { label: t('claims.usage_fund.usage'), value: rp(usageFund) },
          { label: t('claims.usage_fund.remaining_fund'), value: rp(remainingFund) },
        ]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  total: { gap: 2 },
});
