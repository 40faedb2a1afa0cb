/*
 * Declares the feature by its actions, reducer and screen name, and imports the rest on demand.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { newArticlesReducer } from './reducer';
import type { NewsRoutes } from './routes';

export const news: Feature<NewsRoutes> = {
  actions,
  reducers: { newArticlesReducer },
  screens: { NewsArticlesContainer: {} },
  contents: () => import('./contents'),
};
