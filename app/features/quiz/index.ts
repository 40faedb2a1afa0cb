/*
 * Describes the quiz feature to the app: actions, reducer, stored state and route names.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { quizReducer } from './reducer';
import type { QuizRoutes } from './routes';

export const quiz: Feature<QuizRoutes> = {
  actions,
  reducers: { quizReducer },
  persisted: { quizReducer: ['quizDetailArray'] },
  keptAfterSignOut: { quizReducer: ['quizDetailArray'] },
  screens: {
    QuizListContainer: {},
    QuizDetailsContainer: {},
    QuizQuestionContainer: {},
    QuizLeaderboardContainer: {},
  },
  // A static import would load the screens and sagas together with this description.
  contents: () => import('./contents'),
};
