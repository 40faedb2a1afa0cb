/*
 * Makes the questionnaire's actions and screen name known at once, but loads its contents through
 * a dynamic import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { UnwellQuestionnaireRoutes } from './routes';

export const unwellQuestionnaire: Feature<UnwellQuestionnaireRoutes> = {
  actions,
  screens: { UnwellQuestionnaire: {} },
  contents: () => import('./contents'),
};
