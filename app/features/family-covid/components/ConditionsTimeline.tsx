/*
 * Draws conditions as a vertical timeline, with the day and the names of the symptoms on a card
 * beside each ring. The rows keep the order in which they are passed; nothing is sorted here.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import type { AppValue } from '@/features/family-members/public';
import { useServerText } from '@/i18n';

import type { DetailedCondition } from '../types';

interface Props {
  conditions: DetailedCondition[];
  symptoms: AppValue[];
}

export function ConditionsTimeline({ conditions, symptoms }: Props) {
  const serverText = useServerText();
  // Gives N/A for a code that is not in the list, or whose description is empty.
  const nameOf = (code: string) => {
    const known = symptoms.find((symptom) => symptom.code === code);
    return (known && serverText(known, 'description')) || 'N/A';
  };
  // The line above the first ring and the one below the last are transparent, not left out, so
  // that they still take their space and the ring stays centred; a single condition shows just its
  // ring. Rows are keyed by position, as two conditions can have the same day.
  return (
    <View>
      {conditions.map(({ dateSymptoms, symptoms: felt = [] }, at) => (
        <View key={at} style={styles.row}>
          <View style={styles.time}>
            <View style={[styles.line, at === 0 && styles.none]} />
            <View style={styles.ring} />
            <View style={[styles.line, at === conditions.length - 1 && styles.none]} />
          </View>
          <Card style={styles.card}>
            <Caption weight="bold">{dayjs(dateSymptoms).format('DD/MM/YYYY')}</Caption>
            <Caption color={Colors.TEXT_ASH}>
              {felt.map(({ code }) => nameOf(code)).join(', ') || 'N/A'}
            </Caption>
          </Card>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  time: { width: 16, alignItems: 'center' },
  line: { flex: 1, width: 2, backgroundColor: Colors.CARD_BORDER_COLOR },
  none: { backgroundColor: 'transparent' },
  ring: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 3,
    borderColor: Colors.PRIMARY_COLOR,
  },
  card: { flex: 1, gap: 4, marginVertical: 6 },
});
