import { navigateToChallengeDetails, navigateToChallengeLeaderBoard } from './routes';
import type { Challenge } from './types';

/** Opens a challenge, unless it has ended and the user did not take part. */
export function openerOf(challenge: Challenge) {
  const { id, status, joined, quotaStatus } = challenge;
  if (joined && status) return () => navigateToChallengeLeaderBoard({ item: challenge });
  if (status === 'live') return () => navigateToChallengeDetails({ id, isFull: quotaStatus });
  return undefined;
}
