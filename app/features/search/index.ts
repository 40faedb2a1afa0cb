/*
 * Registers the search feature, with its contents behind a dynamic import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { SearchRoutes } from './routes';

export const search: Feature<SearchRoutes> = {
  actions,
  screens: { SearchResults: {} },
  contents: () => import('./contents'),
};
