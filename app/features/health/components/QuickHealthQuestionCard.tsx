/*
 * Asks how the user's health is and reports the answer as a boolean: true from the filled button,
 * false from the other. It keeps no state of its own and leaves the layout to QuestionCard.
 */
import { Button } from '@/components/buttons/Button';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { QuestionCard } from './QuestionCard';

export function QuickHealthQuestionCard({ onAnswer }: { onAnswer: (isGood: boolean) => void }) {
  const t = useTexts();
  return (
    <QuestionCard
      picture={Images.illustration.health_dashboard.health_submission}
      greeting={t('general.greeting')}
      question={t('health_dashboard.quick.basic_health_question')}
    >
      <Button onPress={() => onAnswer(false)}>{t('health_dashboard.quick.answer.negative')}</Button>
      <Button filled onPress={() => onAnswer(true)}>
        {t('health_dashboard.quick.answer.positive')}
      </Button>
    </QuestionCard>
  );
}
