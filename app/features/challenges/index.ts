/*
 * Declares the challenges feature: its actions and screen names are available at once, while sagas
 * and screen components wait for `contents` to be called.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { ChallengesRoutes } from './routes';

export const challenges: Feature<ChallengesRoutes> = {
  actions,
  screens: {
    ChallengeListContainer: {},
    ChallengeDetailsContainer: {},
    ChallengeLeaderboardContainer: {},
    MyPostsContainer: {},
    NewPostContainer: {},
  },
  contents: () => import('./contents'),
};
