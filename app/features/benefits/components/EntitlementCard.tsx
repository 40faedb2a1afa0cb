/*
 * Shows the yearly benefit funds of the user as a card, with a link to the PIN screen. The
 * presence of onReload decides between two bodies: with it, a small failure notice that can
 * reload; without it, the total, the two partial funds, the usage and the year. The amounts pass
 * through rp and mostly end up in FundColumns, two at a time.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Failed } from '@/components/loading/Failed';
import { Chevron } from '@/components/pictures/Chevron';
import { CardTitle } from '@/components/text/CardTitle';
import { SubHeading, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { rp } from '../money';
import { navigateToBenovaPinView } from '../routes';
import type { BenovaDashboard } from '../types';
import { FundColumns } from './FundColumns';

interface Props extends Pick<BenovaDashboard, 'entitlement' | 'spending'> {
  /** Given when the figures could not be loaded. */
  onReload?: () => void;
}

/**
 * The default lets the card be drawn before there is an entitlement: the fields are then undefined
 * instead of causing an error.
 */
export function EntitlementCard({ entitlement = {}, spending, onReload }: Props) {
  const t = useTexts();
  // A missing amount is shown as "Rp 0" by rp, while a missing year becomes an empty text below,
  // so that the word "undefined" never reaches the screen.
  const { totalFund, llpFund, flexFund, year } = entitlement;
  // Built once and placed in either body, so that the PIN stays within reach when the figures have
  // failed.
  const pin = (
    <Tappable onPress={() => navigateToBenovaPinView()} style={styles.pin}>
      <Text weight="bold" color={Colors.PRIMARY_COLOR}>
        {t('dashboard.entitlement_card.pin')}
      </Text>
      <Chevron to="right" size={12} />
    </Tappable>
  );
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Image source={Images.icons.general.ic_benova_calculator} style={styles.icon} />
        <CardTitle>{t('dashboard.entitlement_card.title')}</CardTitle>
      </View>
      <Divider />
      {onReload ? (
        <>
          <Failed small onReload={onReload} />
          <Divider />
          <View style={styles.end}>{pin}</View>
        </>
      ) : (
        <>
          <View style={styles.head}>
            <View style={styles.total}>
              <Text color={Colors.TEXT_ASH}>{t('dashboard.entitlement_card.total_fund')}</Text>
              <SubHeading weight="bold">{rp(totalFund)}</SubHeading>
            </View>
            {pin}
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
              { label: t('dashboard.entitlement_card.year'), value: String(year ?? '') },
            ]}
          />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  total: { flex: 1, gap: 2 },
  end: { alignItems: 'flex-end' },
  pin: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
});
