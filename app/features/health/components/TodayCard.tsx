import { Card } from '@/components/layout/Card';
import { Failed } from '@/components/loading/Failed';
import { reloadShown } from '@/core/loading/data-version';

import { useDailyAnswer } from '../use-daily-answer';
import type { Dashboard } from '../use-dashboard';
import { useLocationCheck } from '../use-location';
import { todayOf } from '../use-today';
import { HealthSubmittedCard } from './HealthSubmittedCard';
import { questionPlaceholder } from './question-placeholder';
import { QuickHealthQuestionCard } from './QuickHealthQuestionCard';
import { WorkingStatusCheckInCard } from './WorkingStatusCheckInCard';
import { WorkingStatusResultCard } from './WorkingStatusResultCard';

/** What the user has told today, or the way to tell it. Shows neither before it is known which. */
export function TodayCard({ dashboard }: { dashboard: Dashboard }) {
  const answer = useDailyAnswer();
  const checkIn = useLocationCheck(() => answer(true));
  const { value: today, isComing } = todayOf(dashboard);
  // The button is also for what has failed without one of its own.
  if (!today)
    return <Card>{isComing ? questionPlaceholder : <Failed onReload={reloadShown} />}</Card>;
  const { health, status } = today;
  if (health) return <HealthSubmittedCard familyLastUpdate={dashboard.familyUpdate.value} />;
  if (health === false) return <QuickHealthQuestionCard onAnswer={answer} />;
  if (status?.status) return <WorkingStatusResultCard statusData={status} />;
  return <WorkingStatusCheckInCard onCheckIn={checkIn} />;
}
