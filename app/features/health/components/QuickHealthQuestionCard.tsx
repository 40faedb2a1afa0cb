import { StyleSheet } from 'react-native';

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
      <Button style={styles.answer} onPress={() => onAnswer(false)}>
        {t('health_dashboard.quick.answer.negative')}
      </Button>
      <Button filled style={styles.answer} onPress={() => onAnswer(true)}>
        {t('health_dashboard.quick.answer.positive')}
      </Button>
    </QuestionCard>
  );
}

const styles = StyleSheet.create({
  answer: { flex: 1, paddingHorizontal: 8 },
});
