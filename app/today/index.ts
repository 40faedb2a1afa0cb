import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { healthReducer } from './reducer';

/** What several features ask about the user's day. */
export const today: Feature = {
  actions,
  reducers: { healthReducer },
  contents: () => import('./contents'),
};
