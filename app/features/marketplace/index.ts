/*
 * Announces the feature to the app: its actions and screen names are there at once, its sagas and
 * components come later.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { MarketplaceRoutes } from './routes';

export const marketplace: Feature<MarketplaceRoutes> = {
  actions,
  screens: {
    MarketHomeContainer: {},
    MarketSearchContainer: {},
    MarketCategoryContainer: {},
    MarketProductContainer: {},
    MarketSellerProductContainer: {},
    MarketWishlistContainer: {},
    SellerProfileContainer: {},
    ManageSellerProductContainer: {},
    AddEditProductContainer: {},
  },
  // Wrapped in a function, so loading starts only when it is called.
  contents: () => import('./contents'),
};
