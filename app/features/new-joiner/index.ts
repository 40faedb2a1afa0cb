/*
 * Declares the feature by its actions and screen name, and imports the rest on demand.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { NewJoinerRoutes } from './routes';

export const newJoiner: Feature<NewJoinerRoutes> = {
  actions,
  screens: { NewJoinerContainer: {} },
  contents: () => import('./contents'),
};
