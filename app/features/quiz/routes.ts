import { navigateTo } from '@/core/navigation';

export interface QuizRoutes {
  QuizListContainer: { quizId: string } | undefined;
}

declare module '@/core/navigation' {
  interface Routes extends QuizRoutes {}
}

export const navigateToQuizList = navigateTo('QuizListContainer');
