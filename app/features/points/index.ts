import type { Feature } from '@/core/feature';

import * as actions from './actions';
import { myPointsReducer } from './reducer';
import type { PointsRoutes } from './routes';

export const points: Feature<PointsRoutes> = {
  actions,
  reducers: { myPointsReducer },
  screens: { MyPointsContainer: {}, PointHistoryContainer: {}, PointTermsContainer: {} },
  contents: () => import('./contents'),
};
