import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Caption, Title } from '@/components/Typography';
import { useSelector } from '@/core/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { nameSelector } from '../selectors';
import { Illustration } from './Illustration';

export function QuickHealthQuestionCard({ onAnswer }: { onAnswer: (isGood: boolean) => void }) {
  const t = useTexts();
  const name = useSelector(nameSelector);
  return (
    <Card style={styles.card}>
      <Illustration source={Images.illustration.health_dashboard.health_submission} />
      <View style={styles.question}>
        <Caption align="center">
          {t('general.greeting')} <Caption weight="bold">{name.split(' ')[0]}</Caption>
        </Caption>
        <Title weight="bold" align="center">
          {t('health_dashboard.quick.basic_health_question')}
        </Title>
      </View>
      <View style={styles.answers}>
        <Button style={styles.answer} onPress={() => onAnswer(false)}>
          {t('health_dashboard.quick.answer.negative')}
        </Button>
        <Button filled style={styles.answer} onPress={() => onAnswer(true)}>
          {t('health_dashboard.quick.answer.positive')}
        </Button>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  question: { gap: 4 },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1, paddingHorizontal: 8 },
});
