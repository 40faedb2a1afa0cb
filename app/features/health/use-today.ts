import { useEffect, useState } from 'react';

import type { Progress } from '@/core/loading/progress';
import type { DailyHealth, WorkingStatus } from '@/today/types';

import type { Dashboard } from './use-dashboard';

interface Loading {
  value?: unknown;
  progress: Progress;
}

const isComing = ({ value, progress }: Loading) =>
  value === undefined && (progress === undefined || progress === 'running');

/** What the user has told today, in the way of the present mode. */
interface Today {
  health?: DailyHealth | false;
  status?: WorkingStatus;
}

/** Today's answer, known as soon as it is clear what to ask. */
export function todayOf({ mode, health, status, vaccines }: Dashboard) {
  const isCallTree = mode.value;
  const needed: Loading[] = [mode, isCallTree ? health : status];
  // Whoever has not told their health yet has to have told their vaccines.
  if (isCallTree && !health.value) needed.push(vaccines);
  const missing = needed.find(({ value }) => value === undefined);
  const known: Today = isCallTree ? { health: health.value } : { status: status.value };
  return { value: missing ? undefined : known, isComing: !!missing && isComing(missing) };
}

/** A number to call in need must not wait for a mood. */
const LONGEST_WAIT = 2000;

/**
 * Whether it is known how high today's card is, and which ones follow it. Those that came one by
 * one would push each other down, under the finger.
 */
export function useAreCardsKnown(dashboard: Dashboard) {
  const { mood, emergency, reservations, familyUpdate } = dashboard;
  const today = todayOf(dashboard);
  const awaited: Loading[] = [mood, emergency, reservations];
  if (today.value?.health) awaited.push(familyUpdate);
  const [isWaiting, setIsWaiting] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);
  return !isWaiting || !(today.isComing || awaited.some(isComing));
}
