import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { unwellQuestionnaireReducer } from './reducer';
import type { UnwellQuestionnaireRoutes } from './routes';

export const unwellQuestionnaire: Feature<UnwellQuestionnaireRoutes> = {
  actions,
  reducers: { unwellQuestionnaireReducer },
  screens: { UnwellQuestionnaire: {} },
  contents: () => import('./contents'),
};
