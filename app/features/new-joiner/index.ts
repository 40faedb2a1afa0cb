import type { Feature } from '@/core/feature';

import * as actions from './actions';
import type { NewJoinerRoutes } from './routes';

export const newJoiner: Feature<NewJoinerRoutes> = {
  actions,
  screens: { NewJoinerContainer: {} },
  contents: () => import('./contents'),
};
