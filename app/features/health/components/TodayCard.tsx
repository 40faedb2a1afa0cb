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

/** Today's answer, or the question if the user has not answered yet. Until that is known it shows neither. */
export function TodayCard({ dashboard }: { dashboard: Dashboard }) {
  const answer = useDailyAnswer();
  const checkIn = useLocationCheck(() => answer(true));
  const { value: today, isComing } = todayOf(dashboard);
  // This button also reloads other failed parts that have no button of their own.
  if (!today)
    return <Card>{isComing ? questionPlaceholder : <Failed onReload={reloadShown} />}</Card>;
  const { health, status } = today;
  if (health) return <HealthSubmittedCard familyLastUpdate={dashboard.familyUpdate.value} />;
  if (health === false) return <QuickHealthQuestionCard onAnswer={answer} />;
  if (status?.status) return <WorkingStatusResultCard statusData={status} />;
  return <WorkingStatusCheckInCard onCheckIn={checkIn} />;
}
