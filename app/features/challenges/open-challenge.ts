import { navigateToChallengeDetails, navigateToChallengeLeaderBoard } from './routes';
import type { Challenge } from './types';

/** Undefined for one that is over and that the user has had no part in. */
export function openerOf(challenge: Challenge) {
  const { id, status, joined, quotaStatus } = challenge;
  if (joined && status) return () => navigateToChallengeLeaderBoard({ item: challenge });
  if (status === 'live') return () => navigateToChallengeDetails({ id, isFull: quotaStatus });
  return undefined;
}
