import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Failed } from '@/components/loading/Failed';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { useProgress, type Progress } from '@/core/progress';
import { useSelector } from '@/core/state';

import * as actions from '../actions';
import {
  dailyHealthSelector,
  isCallTreeSelector,
  moodSelector,
  vaccinesSelector,
  workingStatusSelector,
} from '../selectors';
import { useDailyAnswer } from '../use-daily-answer';
import { useLocationCheck } from '../use-location';
import { HealthSubmittedCard } from './HealthSubmittedCard';
import { QuickHealthQuestionCard } from './QuickHealthQuestionCard';
import { WorkingStatusCheckInCard } from './WorkingStatusCheckInCard';
import { WorkingStatusResultCard } from './WorkingStatusResultCard';

/** What the user has told today, or the way to tell it. Shows neither before it is known which. */
export function TodayCard({ onRetry }: { onRetry: () => void }) {
  const answer = useDailyAnswer();
  const checkIn = useLocationCheck(() => answer(true));
  const { today, progress } = useToday();
  const familyLastUpdate = useSelector((state) => state.familyMembersReducer.familyLastUpdate);
  if (!today) return <Card>{isComing(progress) ? placeholder : <Failed onRetry={onRetry} />}</Card>;
  const { health, status } = today;
  if (health) return <HealthSubmittedCard familyLastUpdate={familyLastUpdate} />;
  if (health === false) return <QuickHealthQuestionCard onAnswer={answer} />;
  if (status?.status) return <WorkingStatusResultCard statusData={status} />;
  return <WorkingStatusCheckInCard onCheckIn={checkIn} />;
}

const isComing = (progress: Progress) => progress === undefined || progress === 'running';

function useToday() {
  const isCallTree = useSelector(isCallTreeSelector);
  const health = useSelector(dailyHealthSelector);
  const status = useSelector(workingStatusSelector);
  const vaccines = useSelector(vaccinesSelector);
  const mood = useSelector(moodSelector);
  const typeProgress = useProgress(actions.getErtType);
  const healthProgress = useProgress(actions.getSubmittedHealthData);
  const statusProgress = useProgress(actions.getWorkingStatus);
  const vaccineProgress = useProgress(actions.requestGetVaccineValidation);
  const moodProgress = useProgress(actions.requestToGetUserMood);

  const needed: [value: unknown, progress: Progress][] = [
    [isCallTree, typeProgress],
    isCallTree ? [health, healthProgress] : [status, statusProgress],
  ];
  // Whoever has not told it yet has to pass these two. A mood that nobody knows holds nobody up.
  if (isCallTree ? !health : !status?.status) {
    if (isCallTree) needed.push([vaccines, vaccineProgress]);
    needed.push([mood ?? (isComing(moodProgress) ? undefined : {}), moodProgress]);
  }
  const missing = needed.find(([value]) => value === undefined);
  if (missing) return { progress: missing[1] };
  return { progress: 'done' as const, today: isCallTree ? { health } : { status } };
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 16 },
  picture: { width: '78%', aspectRatio: 5 / 3, borderRadius: 24 },
  greeting: { width: '30%', height: 14 },
  question: { width: '60%', height: 18 },
  button: { width: '100%', height: 48, borderRadius: 25 },
});

const placeholder = (
  <SkeletonLoader>
    <View style={styles.place}>
      <View style={styles.picture} />
      <View style={styles.greeting} />
      <View style={styles.question} />
      <View style={styles.button} />
    </View>
  </SkeletonLoader>
);
