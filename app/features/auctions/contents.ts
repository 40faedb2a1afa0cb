/*
 * Gathers the sagas and screens of the auctions, the heavy part that the feature's index imports
 * on demand.
 */
import type { Contents } from '@/core/store/feature';

import type { AuctionsRoutes } from './routes';
import { auctionSagas } from './sagas';
import AuctionClaimSubmissionContainer from './screens/AuctionClaimSubmissionContainer';
import AuctionContainer from './screens/AuctionContainer';
import AuctionListContainer from './screens/AuctionListContainer';

const contents: Contents<AuctionsRoutes> = {
  workers: auctionSagas,
  screens: {
    // The keys are route names from `AuctionsRoutes`, so renaming a route means renaming it here
    // and in the index too.
    AuctionListContainer: () => AuctionListContainer,
    AuctionContainer: () => AuctionContainer,
    AuctionClaimSubmissionContainer: () => AuctionClaimSubmissionContainer,
  },
};

export default contents;
