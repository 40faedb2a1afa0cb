import type { Feature } from '@/core/feature';

import * as actions from './actions';
import { myPointsReducer } from './reducer';

export const points: Feature = {
  actions,
  reducers: { myPointsReducer },
  contents: () => import('./contents'),
};
