import { navigateTo } from '@/core/navigation/navigation';

import type { Challenge, ChallengeType } from './types';

export interface ChallengesRoutes {
  ChallengeListContainer: { challengeId: string } | undefined;
  /** `isFull` is the `quotaStatus` of the list, which may be missing in the details. */
  ChallengeDetailsContainer: { id: string; isFull?: Challenge['quotaStatus'] };
  ChallengeLeaderboardContainer: { item: Challenge };
  MyPostsContainer: {
    /** The challenge's id. */
    id: string;
    type?: ChallengeType;
    /** The posts of another participant, read-only. */
    isFriend: boolean;
    userID?: string;
    friendName?: string;
    /** The challenge had ended when the screen was opened. */
    ended?: boolean;
  };
  NewPostContainer: { id: string; type?: ChallengeType };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends ChallengesRoutes {}
}

export const navigateToChallengeDetails = navigateTo('ChallengeDetailsContainer');
export const navigateToChallengeLeaderBoard = navigateTo('ChallengeLeaderboardContainer');
export const navigateToChallengeMyPosts = navigateTo('MyPostsContainer');
export const navigateToChallengeNewPost = navigateTo('NewPostContainer');
