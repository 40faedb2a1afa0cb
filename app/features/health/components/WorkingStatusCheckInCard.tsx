/*
 * Asks the user to check in when there is no working status for today. It holds no logic of its
 * own: the press goes to onCheckIn, which TodayCard builds from the location check.
 */
import { Button } from '@/components/buttons/Button';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { QuestionCard } from './QuestionCard';

export function WorkingStatusCheckInCard({ onCheckIn }: { onCheckIn: () => void }) {
  const t = useTexts();
  // Two texts become one question, with a line break between them.
  const lines = [
    t('health_dashboard.hybrid_assessment.checking_card.status_text_1'),
    t('health_dashboard.hybrid_assessment.checking_card.status_text_2'),
  ];
  return (
    <QuestionCard
      picture={Images.illustration.health_dashboard.working_status}
      greeting={t('health_dashboard.hybrid_assessment.checking_card.hello')}
      question={lines.join('\n')}
    >
      <Button filled onPress={onCheckIn}>
        {t('health_dashboard.hybrid_assessment.checking_card.check_in')}
      </Button>
    </QuestionCard>
  );
}
