import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { SubHeading, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { textThousandSeparator } from '../claim-amounts';
import type { ReimbursementRecord } from '../claim-types';
import type { FundEntitlement } from '../types';
import { FundColumns } from './FundColumns';

const shown = (amount?: number) => `Rp ${textThousandSeparator(amount)}`;

export function TotalFundCard({ totalFund, llpFund, flexFund }: FundEntitlement) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <View style={styles.total}>
        <Text color={Colors.TEXT_ASH}>{t('claims.total_fund.total_fund')}</Text>
        <SubHeading weight="bold" color={Colors.PRIMARY_COLOR}>
          {shown(totalFund)}
        </SubHeading>
      </View>
      <Divider />
      <FundColumns
        funds={[
          { label: t('claims.total_fund.llp_fund'), value: shown(llpFund) },
          { label: t('claims.total_fund.flex_fund'), value: shown(flexFund) },
        ]}
      />
    </Card>
  );
}

type UsageProps = NonNullable<ReimbursementRecord['spending']>;

export function UsageFundCard({ usageFund, remainingFund }: UsageProps) {
  const t = useTexts();
  return (
    <Card>
      <FundColumns
        funds={[
          { label: t('claims.usage_fund.usage'), value: shown(usageFund) },
          { label: t('claims.usage_fund.remaining_fund'), value: shown(remainingFund) },
        ]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  total: { gap: 2 },
});
