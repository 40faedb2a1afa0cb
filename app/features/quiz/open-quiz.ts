import { navigateToQuizList } from '@/core/navigation/destinations';
import { getQuizStatus } from './quiz-status';
import { navigateToQuizDetails, navigateToQuizLeaderboard } from './routes';
import type { QuizSummary } from './types';

/** Opens the page of a quiz, or its ranking if it can no longer be played. */
export function openQuiz(quiz: QuizSummary) {
  const { canViewLeaderboard, canViewDetails } = getQuizStatus(quiz);
  const { id, name } = quiz;
  if (canViewLeaderboard) navigateToQuizLeaderboard({ quizData: { id, name } });
  else if (canViewDetails) navigateToQuizDetails({ id });
}

/** Closes the question and the quiz's page, which are no longer of use after an attempt. */
export function leaveForLeaderboard({ id, name }: Pick<QuizSummary, 'id' | 'name'>) {
  navigateToQuizList();
  navigateToQuizLeaderboard({ quizData: { id, name } });
}
