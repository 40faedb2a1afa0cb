/*
 * Bundles the sagas and screens of the points feature. index.ts imports this module on demand, so
 * a static import of it elsewhere would load all of that early.
 */
import type { Contents } from '@/core/store/feature';

import type { PointsRoutes } from './routes';
import { myPointsSagas } from './sagas';
import MyPointsContainer from './screens/MyPointsContainer';
import PointHistoryContainer from './screens/PointHistoryContainer';
import PointTermsContainer from './screens/PointTermsContainer';

const contents: Contents<PointsRoutes> = {
  workers: myPointsSagas,
  screens: {
    MyPointsContainer: () => MyPointsContainer,
    PointHistoryContainer: () => PointHistoryContainer,
    PointTermsContainer: () => PointTermsContainer,
  },
};

export default contents;
