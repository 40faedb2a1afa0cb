/*
 * Shows how an attempt went: a heading, the points, and the right answers out of all questions. It
 * calculates nothing and shows the figures as they are handed in.
 */
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/layout/Divider';
import { Caption, KivoDisplay, Subtitle, Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { QuizResult } from '../types';

interface Props extends QuizResult {
  /** How many questions the quiz has, answered or not. */
  total: number;
  /**
   * Changes only the text and the colour of the heading. The points and answers stay, because an
   * attempt that ran out of time has a result too.
   */
  isTimeOver: boolean;
}

/**
 * With correctAnswer 1 and total 2, the last line reads "1 of 2 Questions".
 */
export function QuizOutcome({ correctAnswer, totalPoint, total, isTimeOver }: Props) {
  const t = useTexts();
  return (
    <View style={styles.outcome}>
      <Title
        weight="bold"
        align="center"
        color={isTimeOver ? Colors.TEXT_RED_COLOR : Colors.PRIMARY_COLOR}
      >
        {isTimeOver ? t('quiz.time_exceeded') : t('quiz.your_result')}
      </Title>
      <Divider />
      <View>
        <Caption align="center" color={Colors.TEXT_ASH}>
          {t('quiz.points')} :
        </Caption>
        <KivoDisplay weight="bold" align="center" color={Colors.ACCENT_COLOR}>
          {totalPoint}
        </KivoDisplay>
      </View>
      <View style={styles.answers}>
        <Caption align="center" color={Colors.TEXT_ASH}>
          {t('quiz.total_answers')}
        </Caption>
        <Subtitle weight="bold" align="center">
          {correctAnswer} {t('general.of')} {total} {t('general.questions')}
        </Subtitle>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outcome: { gap: 16 },
  answers: { gap: 4 },
});
