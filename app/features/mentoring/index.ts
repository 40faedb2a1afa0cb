import type { Feature } from '@/core/feature';

import * as actions from './actions';
import { coachingAndMentoringReducer } from './reducer';

export const mentoring: Feature = {
  actions,
  reducers: { coachingAndMentoringReducer },
  contents: () => import('./contents'),
};
