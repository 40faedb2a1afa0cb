import dayjs, { type Dayjs } from 'dayjs';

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

/**
 * How many milliseconds the phone's clock is ahead of the backend's, for which an attempt begins at its end less
 * its `duration`. The phone has `asked` for it just before: an answer that comes late gives no more time.
 */
export function clockLead(asked: Dayjs, expiredTime = '', duration = '') {
  const [hours, minutes, seconds] = duration.split(':').map(Number);
  const limit = (hours * 60 + minutes) * 60 + seconds;
  // Without a limit there is nothing to learn from.
  return limit > 0 ? asked.diff(dayjs(expiredTime).subtract(limit, 'second')) : NaN;
}
