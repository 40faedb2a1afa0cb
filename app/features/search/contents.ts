/*
 * Bundles the sagas and the screen of the search into the module that the feature imports on
 * demand.
 */
import type { Contents } from '@/core/store/feature';

import type { SearchRoutes } from './routes';
import { searchSagas } from './sagas';
import SearchContainer from './screens/SearchContainer';

const contents: Contents<SearchRoutes> = {
  workers: searchSagas,
  screens: { SearchResults: () => SearchContainer },
};

export default contents;
