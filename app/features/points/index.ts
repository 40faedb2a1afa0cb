/*
 * Describes the points feature to the app: its actions and screen names at once, the sagas and
 * screens only when `contents` is called.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { PointsRoutes } from './routes';

export const points: Feature<PointsRoutes> = {
  actions,
  screens: { MyPointsContainer: {}, PointHistoryContainer: {}, PointTermsContainer: {} },
  contents: () => import('./contents'),
};
