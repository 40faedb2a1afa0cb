/*
 * Draws the point rules as a table of three columns inside one card. The head and the rules go
 * through the same `Row`, so their columns line up. Which rules appear is decided before:
 * PointTermsContainer passes only those in force.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { PointRule } from '../types';

/** What earns points, how often, and how many. */
export function PointRulesList({ rules }: { rules: PointRule[] }) {
  const t = useTexts();
  // A rule with no `dailyActivity` shows "-", whereas 0 would show as "0 times/day" and 3 as "3
  // times/day". Missing rewards count as 0 points.
  return (
    <Card style={styles.card}>
      <Row
        isHead
        cells={[
          t('points.terms.rules'),
          t('points.terms.daily_activity'),
          t('points.terms.rewards'),
        ]}
      />
      {rules.map(({ rules: rule, dailyActivity, rewards = 0 }, at) => (
        <Fragment key={at}>
          <Divider />
          <Row
            cells={[
              rule,
              dailyActivity === undefined ? '-' : `${dailyActivity} ${t('points.terms.times_day')}`,
              `${rewards} ${t('points.points')}`,
            ]}
          />
        </Fragment>
      ))}
    </Card>
  );
}

/**
 * The cells share the width equally, so head and rules must have the same number of cells to stay
 * aligned. Every cell but the first draws the line on its left, which gives two lines for three
 * cells and none at the outer edge.
 */
const Row = ({ cells, isHead }: { cells: string[]; isHead?: boolean }) => (
  <View style={styles.row}>
    {cells.map((cell, at) => (
      <View key={at} style={[styles.cell, at > 0 && styles.next]}>
        <Text
          weight={isHead ? 'bold' : 'normal'}
          align="center"
          style={isHead ? styles.head : undefined}
        >
          {cell}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Without horizontal padding on the card, the rows use its full width; the cells bring their own.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 0, paddingVertical: 4 },
  row: { flexDirection: 'row', paddingVertical: 10 },
  cell: { flex: 1, justifyContent: 'center', minHeight: 32, paddingHorizontal: 8 },
  next: { borderLeftWidth: 1, borderLeftColor: Colors.LIGHT_LINE_DISABLED_COLOR },
  head: { color: Colors.PRIMARY_COLOR },
});
