import type { AskedQuestion, QuizQuestion } from './types';

const inOrder = <Entry extends { orderNo: number }>(entries: Entry[] = []) =>
  [...entries].sort((a, b) => a.orderNo - b.orderNo);

/** Ready to be asked, with nothing answered yet. */
export const getFormattedQuizQuestions = (questions?: QuizQuestion[]): AskedQuestion[] =>
  inOrder(questions).map((question) => ({
    ...question,
    hasAnswered: false,
    answers: inOrder(question.answers).map((answer) => ({ ...answer, isSelected: false })),
  }));

/** The answers, without the questions that were left open. */
export const givenAnswers = (questions: AskedQuestion[]) =>
  questions.flatMap(({ id: questionId, answers }) =>
    answers
      .filter(({ isSelected }) => isSelected)
      .map(({ id: answerId }) => ({ questionId, answerId })),
  );

/** Where an attempt goes on: with the first open question, else with the last one. */
export function firstOpenQuestion(questions: AskedQuestion[]) {
  const open = questions.findIndex(({ hasAnswered }) => !hasAnswered);
  return open < 0 ? Math.max(0, questions.length - 1) : open;
}
