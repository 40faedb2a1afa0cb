import { useEffect, useState } from 'react';

import { useProgress, type Progress } from '@/core/progress';
import { useSelector } from '@/core/state';
import { requestLastFamilyUpdate } from '@/features/family-members/public';
import { WFOReservationSummaryCard } from '@/features/office-reservation/public';

import * as actions from './actions';
import {
  dailyHealthSelector,
  isCallTreeSelector,
  moodSelector,
  vaccinesSelector,
  workingStatusSelector,
} from './selectors';

export const isComing = (progress: Progress) => progress === undefined || progress === 'running';

/** What the user has told today, as soon as it is known what to ask. */
export function useToday() {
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

/** A number to call in need must not wait for a mood. */
const LONGEST_WAIT = 2000;

/**
 * Whether it is known how high today's card is, and which ones follow it. Those that came one by
 * one would push each other down, under the finger.
 */
export function useAreCardsKnown({ isSupervisor }: { isSupervisor: boolean }) {
  const { progress, today } = useToday();
  const { emergency_status, reservationCount } = useSelector((state) => state.healthReducer);
  const mood = useSelector(moodSelector);
  const familyLastUpdate = useSelector((state) => state.familyMembersReducer.familyLastUpdate);
  const isOpen = (isKnown: boolean, answer: Progress) => !isKnown && isComing(answer);
  const [isSummaryReady, setIsSummaryReady] = useState(!isSupervisor);
  useEffect(() => {
    const goOn = () => setIsSummaryReady(true);
    if (isSupervisor) WFOReservationSummaryCard.preload().then(goOn, goOn);
  }, [isSupervisor]);
  const open = [
    !isSummaryReady,
    !today && isComing(progress),
    isOpen(mood !== undefined, useProgress(actions.requestToGetUserMood)),
    isOpen(emergency_status !== '', useProgress(actions.getEmergencyStatus)),
    isOpen(
      !isSupervisor || today?.health === undefined || reservationCount !== -1,
      useProgress(actions.getReservationCount),
    ),
    isOpen(!today?.health || !!familyLastUpdate, useProgress(requestLastFamilyUpdate)),
  ];
  const [isWaiting, setIsWaiting] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);
  return !isWaiting || !open.includes(true);
}
