/*
 * Draws one form as a card with its title, its last day and, once completed, a badge. The status
 * is judged once, and the result drives the colours, the chevron and whether the card reacts to a
 * press.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Chevron } from '@/components/pictures/Chevron';
import { shownDay } from '@/components/text/dates';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { FormRecord } from '../types';

interface Props {
  form: FormRecord;
  /**
   * Reaches the card only while the form is not completed, so callers need not check the status
   * themselves.
   */
  onPress: () => void;
}

/** A completed form can no longer be opened. */
export function FormListItem({ form, onPress }: Props) {
  const t = useTexts();
  // The line with the date is left out if `dueDate` is missing or empty. The `!!` there keeps an
  // empty string from being rendered outside a text element.
  const { title, dueDate, status } = form;
  const isCompleted = status === 'COMPLETED';
  return (
    <Card style={styles.card} onPress={isCompleted ? undefined : onPress}>
      <View style={styles.texts}>
        <Caption weight="bold" color={isCompleted ? Colors.TEXT_ASH : undefined}>
          {title}
        </Caption>
        {!!dueDate && (
          <Text color={isCompleted ? Colors.TEXT_ASH : Colors.PRIMARY_COLOR}>
            {t('form.available_until', { date: shownDay(dueDate) })}
          </Text>
        )}
        {isCompleted && <StatusBadge>{t('form.form_completed')}</StatusBadge>}
      </View>
      {!isCompleted && <Chevron to="right" />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 6 },
});
