/*
 * Offers the actions and the route at once, but imports sagas and screen only when `contents` is
 * called.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { NetworkQualityRoutes } from './routes';

export const networkQuality: Feature<NetworkQualityRoutes> = {
  actions,
  screens: { NetworkQuality: {} },
  contents: () => import('./contents'),
};
