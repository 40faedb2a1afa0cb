/*
 * Gathers the heavy parts of the feature, its sagas and its screens. `index.ts` reaches them
 * through a dynamic import, so importing this module directly from code that runs at the start
 * would load all of them early.
 */
import type { Contents } from '@/core/store/feature';

import type { MarketplaceRoutes } from './routes';
import { marketplaceSagas } from './sagas';
import AddEditProductContainer from './screens/AddEditProductContainer';
import ManageSellerProductContainer from './screens/ManageSellerProductContainer';
import MarketCategoryContainer from './screens/MarketCategoryContainer';
import MarketHomeContainer from './screens/MarketHomeContainer';
import MarketProductContainer from './screens/MarketProductContainer';
import MarketSearchContainer from './screens/MarketSearchContainer';
import MarketSellerProductContainer from './screens/MarketSellerProductContainer';
import MarketWishlistContainer from './screens/MarketWishlistContainer';
import SellerProfileContainer from './screens/SellerProfileContainer';

/**
 * The names are the same as in `MarketplaceRoutes` and in the `screens` of `index.ts`. A new
 * screen needs an entry in all three.
 */
const contents: Contents<MarketplaceRoutes> = {
  workers: marketplaceSagas,
  screens: {
    // Each entry is a function that returns the component, not the component itself.
    MarketHomeContainer: () => MarketHomeContainer,
    MarketSearchContainer: () => MarketSearchContainer,
    MarketCategoryContainer: () => MarketCategoryContainer,
    MarketProductContainer: () => MarketProductContainer,
    MarketSellerProductContainer: () => MarketSellerProductContainer,
    MarketWishlistContainer: () => MarketWishlistContainer,
    SellerProfileContainer: () => SellerProfileContainer,
    ManageSellerProductContainer: () => ManageSellerProductContainer,
    AddEditProductContainer: () => AddEditProductContainer,
  },
};

export default contents;
