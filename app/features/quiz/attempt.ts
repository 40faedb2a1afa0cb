import type { AskedQuestion, QuizQuestion } from './types';

const inOrder = <Entry extends { orderNo: number }>(entries: Entry[] = []) =>
  [...entries].sort((a, b) => a.orderNo - b.orderNo);

/** The questions and answers in order, with nothing chosen yet. */
export const getFormattedQuizQuestions = (questions?: QuizQuestion[]): AskedQuestion[] =>
  inOrder(questions).map((question) => ({
    ...question,
    hasAnswered: false,
    answers: inOrder(question.answers).map((answer) => ({ ...answer, isSelected: false })),
  }));

/** The chosen answers. Open questions are left out. */
export const givenAnswers = (questions: AskedQuestion[]) =>
  questions.flatMap(({ id: questionId, answers }) =>
    answers
      .filter(({ isSelected }) => isSelected)
      .map(({ id: answerId }) => ({ questionId, answerId })),
  );

/** Where an attempt continues: at the first open question, or at the last one if all are answered. */
export function firstOpenQuestion(questions: AskedQuestion[]) {
  const open = questions.findIndex(({ hasAnswered }) => !hasAnswered);
  return open < 0 ? Math.max(0, questions.length - 1) : open;
}
