/*
 * Describes the auctions feature with its actions and route names, leaving sagas and screens to a
 * dynamic import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { AuctionsRoutes } from './routes';

export const auctions: Feature<AuctionsRoutes> = {
  actions,
  screens: {
    AuctionListContainer: {},
    AuctionContainer: {},
    AuctionClaimSubmissionContainer: {},
  },
  // A static import of `./contents` anywhere in the startup code would undo this split.
  contents: () => import('./contents'),
};
