import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Chevron } from '@/components/pictures/Chevron';
import { CardTitle } from '@/components/text/CardTitle';
import { SubHeading, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { rp } from '../money';
import { navigateToBenovaPinView } from '../routes';
import type { BenovaDashboard } from '../types';
import { FundColumns } from './FundColumns';

type Props = Pick<BenovaDashboard, 'entitlement' | 'spending'>;

export function EntitlementCard({ entitlement = {}, spending }: Props) {
  const t = useTexts();
  const { totalFund, llpFund, flexFund, year } = entitlement;
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Image source={Images.icons.general.ic_benova_calculator} style={styles.icon} />
        <CardTitle>{t('dashboard.entitlement_card.title')}</CardTitle>
      </View>
      <Divider />
      <View style={styles.head}>
        <View style={styles.total}>
          <Text style={styles.label}>{t('dashboard.entitlement_card.total_fund')}</Text>
          <SubHeading weight="bold">{rp(totalFund)}</SubHeading>
        </View>
        <Pressable
          role="button"
          onPress={() => navigateToBenovaPinView()}
          style={({ pressed }) => [styles.pin, pressed && styles.pressed]}
        >
          <Text weight="bold" style={styles.link}>
            {t('dashboard.entitlement_card.pin')}
          </Text>
          <Chevron to="right" size={12} />
        </Pressable>
      </View>
      <Divider />
      <FundColumns
        funds={[
          { label: t('dashboard.entitlement_card.llp_fund'), value: rp(llpFund) },
          { label: t('dashboard.entitlement_card.flex_fund'), value: rp(flexFund) },
        ]}
      />
      <Divider />
      <FundColumns
        funds={[
          { label: t('dashboard.entitlement_card.usage'), value: rp(spending?.usage) },
          { label: t('dashboard.entitlement_card.year'), value: String(year ?? '-') },
        ]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  total: { flex: 1, gap: 2 },
  label: { color: Colors.TEXT_ASH },
  pin: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  pressed: { opacity: 0.7 },
  link: { color: Colors.PRIMARY_COLOR },
});
