import { navigateToQuizList } from '@/core/navigation/destinations';
import { getQuizStatus } from './quiz-status';
import { navigateToQuizDetails, navigateToQuizLeaderboard } from './routes';
import type { QuizSummary } from './types';

/** Leads to the ranking of a quiz that can no longer be played, else to its page. */
export function openQuiz(quiz: QuizSummary) {
  const { canViewLeaderboard, canViewDetails } = getQuizStatus(quiz);
  const { id, name } = quiz;
  if (canViewLeaderboard) navigateToQuizLeaderboard({ quizData: { id, name } });
  else if (canViewDetails) navigateToQuizDetails({ id });
}

/** After an attempt: its question and the quiz's page go, since both lead to what is over. */
export function leaveForLeaderboard({ id, name }: Pick<QuizSummary, 'id' | 'name'>) {
  navigateToQuizList();
  navigateToQuizLeaderboard({ quizData: { id, name } });
}
