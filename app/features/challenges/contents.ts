/*
 * Bundles the sagas and screens of the feature as the default export, which the feature's
 * definition loads through a dynamic import. The static imports here are thus evaluated only at
 * that point.
 */
import type { Contents } from '@/core/store/feature';

import type { ChallengesRoutes } from './routes';
import { challengeSagas } from './sagas';
import ChallengeDetailsContainer from './screens/ChallengeDetailsContainer';
import ChallengeLeaderboardContainer from './screens/ChallengeLeaderboardContainer';
import ChallengeListContainer from './screens/ChallengeListContainer';
import MyPostsContainer from './screens/MyPostsContainer';
import NewPostContainer from './screens/NewPostContainer';

const contents: Contents<ChallengesRoutes> = {
  workers: challengeSagas,
  screens: {
    // The keys are route names from `ChallengesRoutes`. Each value is a function that returns the
    // component, not the component itself.
    ChallengeListContainer: () => ChallengeListContainer,
    ChallengeDetailsContainer: () => ChallengeDetailsContainer,
    ChallengeLeaderboardContainer: () => ChallengeLeaderboardContainer,
    MyPostsContainer: () => MyPostsContainer,
    NewPostContainer: () => NewPostContainer,
  },
};

export default contents;
