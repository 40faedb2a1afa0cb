import type { Feature } from '@/core/feature';

import * as actions from './actions';
import { roviaReducer } from './reducer';

export const outletVisits: Feature = {
  actions,
  reducers: { roviaReducer },
  contents: () => import('./contents'),
};
