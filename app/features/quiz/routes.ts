/*
 * Lists the parameters of the quiz screens, merges them into the shared `Routes` table of the
 * navigation module, and exports one helper for each screen that is opened with a quiz's id or
 * summary.
 */
import { navigateTo } from '@/core/navigation/navigation';

import type { QuizSummary } from './types';

export interface QuizRoutes {
  /** With a `quizId` it opens that quiz by itself. */
  QuizListContainer: { quizId: string } | undefined;
  QuizDetailsContainer: { id: string };
  QuizQuestionContainer: { id: string };
  QuizLeaderboardContainer: { quizData: Pick<QuizSummary, 'id' | 'name'> };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends QuizRoutes {}
}

export const navigateToQuizDetails = navigateTo('QuizDetailsContainer');
export const navigateToQuizQuestions = navigateTo('QuizQuestionContainer');
export const navigateToQuizLeaderboard = navigateTo('QuizLeaderboardContainer');
