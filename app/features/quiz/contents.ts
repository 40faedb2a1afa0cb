/*
 * Gathers the sagas and screens of the quiz feature in one module, which index.ts loads through a
 * dynamic import.
 */
import type { Contents } from '@/core/store/feature';

import type { QuizRoutes } from './routes';
import { quizSagas } from './sagas';
import QuizDetailsContainer from './screens/QuizDetailsContainer';
import QuizLeaderboardContainer from './screens/QuizLeaderboardContainer';
import QuizListContainer from './screens/QuizListContainer';
import QuizQuestionContainer from './screens/QuizQuestionContainer';

const contents: Contents<QuizRoutes> = {
  workers: quizSagas,
  screens: {
    // The keys are the same route names that index.ts lists, so both must change together.
    QuizListContainer: () => QuizListContainer,
    QuizDetailsContainer: () => QuizDetailsContainer,
    QuizQuestionContainer: () => QuizQuestionContainer,
    QuizLeaderboardContainer: () => QuizLeaderboardContainer,
  },
};

export default contents;
