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

/** Today's answer: `health` with the call tree, otherwise `status`. */
interface Today {
  health?: DailyHealth | false;
  status?: WorkingStatus;
}

/** Today's answer; undefined until everything has loaded that decides which card to show. */
export function todayOf({ mode, health, status, vaccines }: Dashboard) {
  const isCallTree = mode.value;
  const needed: Loading[] = [mode, isCallTree ? health : status];
  // Before users can report their health, the app checks their vaccine records.
  if (isCallTree && !health.value) needed.push(vaccines);
  const missing = needed.find(({ value }) => value === undefined);
  const known: Today = isCallTree ? { health: health.value } : { status: status.value };
  return { value: missing ? undefined : known, isComing: !!missing && isComing(missing) };
}

/** In milliseconds. The emergency numbers must not wait longer for the other cards. */
const LONGEST_WAIT = 2000;

/**
 * Whether it is known how high today's card is, and which cards follow it. If they appeared one by
 * one, they would push each other down while the user taps.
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
