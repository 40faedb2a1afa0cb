import { navigateTo } from '@/core/navigation/navigation';

import type { Challenge, ChallengeType } from './types';

export interface ChallengesRoutes {
  ChallengeListContainer: { challengeId: string } | undefined;
  /** `isFull` is its `quotaStatus`, which the details may lack. */
  ChallengeDetailsContainer: { id: string; isFull?: Challenge['quotaStatus'] };
  ChallengeLeaderboardContainer: { item: Challenge };
  MyPostsContainer: {
    /** The challenge's id. */
    id: string;
    type?: ChallengeType;
    /** The posts of a participant, to be looked at only. */
    isFriend: boolean;
    userID?: string;
    friendName?: string;
    /** The challenge was over when they were opened. */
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
