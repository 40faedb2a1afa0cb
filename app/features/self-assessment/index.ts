/*
 * Registers the actions, reducer and screen names at once, while sagas and screen components wait
 * behind a dynamic import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { selfAssessmentReducer } from './reducer';
import type { SelfAssessmentRoutes } from './routes';

export const selfAssessment: Feature<SelfAssessmentRoutes> = {
  actions,
  reducers: { selfAssessmentReducer },
  screens: { SelfAssessmentIntro: {}, SelfAssessment: {} },
  // A static import here would load them at start.
  contents: () => import('./contents'),
};
