import { Card } from '@/components/layout/Card';
import { Failed } from '@/components/loading/Failed';
import { useSelector } from '@/core/state';

import { useDailyAnswer } from '../use-daily-answer';
import { useLocationCheck } from '../use-location';
import { isComing, useToday } from '../use-today';
import { HealthSubmittedCard } from './HealthSubmittedCard';
import { questionPlaceholder } from './question-placeholder';
import { QuickHealthQuestionCard } from './QuickHealthQuestionCard';
import { WorkingStatusCheckInCard } from './WorkingStatusCheckInCard';
import { WorkingStatusResultCard } from './WorkingStatusResultCard';

/** What the user has told today, or the way to tell it. Shows neither before it is known which. */
export function TodayCard({ onRetry }: { onRetry: () => void }) {
  const answer = useDailyAnswer();
  const checkIn = useLocationCheck(() => answer(true));
  const { today, progress } = useToday();
  const familyLastUpdate = useSelector((state) => state.familyMembersReducer.familyLastUpdate);
  if (!today)
    return <Card>{isComing(progress) ? questionPlaceholder : <Failed onRetry={onRetry} />}</Card>;
  const { health, status } = today;
  if (health) return <HealthSubmittedCard familyLastUpdate={familyLastUpdate} />;
  if (health === false) return <QuickHealthQuestionCard onAnswer={answer} />;
  if (status?.status) return <WorkingStatusResultCard statusData={status} />;
  return <WorkingStatusCheckInCard onCheckIn={checkIn} />;
}
