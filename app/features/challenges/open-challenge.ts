import { navigateToChallengeDetails, navigateToChallengeLeaderBoard } from './routes';
import type { Challenge } from './types';

/** Leads to a challenge, unless it is over and the user has had no part in it. */
export function openerOf(challenge: Challenge) {
  const { id, status, joined, quotaStatus } = challenge;
  if (joined && status) return () => navigateToChallengeLeaderBoard({ item: challenge });
  if (status === 'live') return () => navigateToChallengeDetails({ id, isFull: quotaStatus });
  return undefined;
}
