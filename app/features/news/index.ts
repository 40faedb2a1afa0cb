import type { Feature } from '@/core/feature';

import * as actions from './actions';
import { newArticlesReducer } from './reducer';

export const news: Feature = {
  actions,
  reducers: { newArticlesReducer },
  contents: () => import('./contents'),
};
