/*
 * Draws one insurance plan that the user can choose, with its number, a badge for the kind of
 * change and the yearly amount. The card keeps no state: the parent says through isSelected
 * whether it is chosen and learns of a tap through onPress.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption, Subtitle, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { isUpgrade } from '../insurance';
import { rp } from '../money';
import type { InsurancePlanOption } from '../types';

interface Props {
  option: InsurancePlanOption;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Pressing is handled by the whole card, not by a button within it.
 */
export function InsurancePlanOptionCard({ option, isSelected, onPress }: Props) {
  const t = useTexts();
  // The badge knows two kinds: whatever isUpgrade does not accept is labelled a downgrade, so an
  // option with the type "other" gets the "bad" badge. A plan without a number is shown as "-",
  // whereas a plan numbered 0 keeps its 0 because of the ?? operator.
  return (
    <Card style={[styles.card, isSelected && styles.selected]} onPress={onPress}>
      <View style={styles.head}>
        <Subtitle weight="bold" style={styles.title}>
          {`${t('medical_benefits.update_plan.plan')} ${option.plan ?? '-'}`}
        </Subtitle>
        {isUpgrade(option) ? (
          <StatusBadge meaning="good">{t('medical_benefits.update_plan.upgrade')}</StatusBadge>
        ) : (
          <StatusBadge meaning="bad">{t('medical_benefits.update_plan.downgrade')}</StatusBadge>
        )}
      </View>
      <View style={styles.amount}>
        <Text color={Colors.TEXT_ASH}>{t('medical_benefits.update_plan.annual_allocation')}</Text>
        <Caption weight="medium">{rp(option.amount)}</Caption>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  // As wide as the border of a chosen card, so that choosing one moves nothing.
  card: { gap: 12, borderWidth: 2 },
  selected: {
    borderColor: Colors.PRIMARY_COLOR,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, color: Colors.PRIMARY_COLOR },
  amount: { gap: 2 },
});
