import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Caption, Title } from '@/components/Typography';
import { useSelector } from '@/core/state';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { nameSelector } from '../selectors';
import { Illustration } from './Illustration';

export function WorkingStatusCheckInCard({ onCheckIn }: { onCheckIn: () => void }) {
  const t = useTexts();
  const name = useSelector(nameSelector);
  return (
    <Card style={styles.card}>
      <Illustration source={Images.illustration.health_dashboard.working_status} />
      <View style={styles.question}>
        <Caption align="center">
          {t('health_dashboard.hybrid_assessment.checking_card.hello')}{' '}
          <Caption weight="bold">{name.split(' ')[0]}</Caption>
        </Caption>
        <Title weight="bold" align="center">
          {t('health_dashboard.hybrid_assessment.checking_card.status_text_1')}
          {'\n'}
          {t('health_dashboard.hybrid_assessment.checking_card.status_text_2')}
        </Title>
      </View>
      <Button filled onPress={onCheckIn}>
        {t('health_dashboard.hybrid_assessment.checking_card.check_in')}
      </Button>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  question: { gap: 4 },
});
