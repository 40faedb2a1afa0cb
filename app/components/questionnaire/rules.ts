import type { Answers, Question, QuestionnaireQuestion } from './types';

/** Stands for the answer in the user's own words where the others have their `ID`. */
export const OTHER_ANSWER = 'OTHER_ANSWER_UNIQUE_ID';

export function kindOf({ answerType }: Question) {
  const kind = String(answerType).toLowerCase();
  return kind === 'checkbox' || kind === 'textbox' ? kind : 'radio';
}

function withAnswers(question: Question, { given }: Answers): QuestionnaireQuestion {
  const { chosen = [], text } = given[question.ID] ?? {};
  const isText = kindOf(question) === 'textbox';
  const otherAnswer = text ?? ((isText && question.otherAnswer) || '');
  const isOtherSelected = isText || chosen.includes(OTHER_ANSWER);
  const answers = question.answers
    ?.map((answer) => ({ ...answer, isSelected: chosen.includes(answer.ID) }))
    .sort((one, other) => (one.seqNo ?? 0) - (other.seqNo ?? 0));
  const hasChosen = !!answers?.some(({ isSelected }) => isSelected);
  // Free text is optional.
  const hasAnswered = isText || hasChosen || (isOtherSelected && otherAnswer.trim() !== '');
  return { ...question, answers, otherAnswer, isOtherSelected, hasAnswered };
}

/** The questions in the order in which they are asked, each followed by the follow-up questions of its answers. */
export function listQuestions(questions: Question[], answers: Answers) {
  const listed = new Map<string, QuestionnaireQuestion>();
  const add = (question: Question) => {
    if (listed.has(question.ID)) return;
    const answered = withAnswers(question, answers);
    listed.set(question.ID, answered);
    for (const { ID, isSelected } of answered.answers ?? [])
      if (isSelected) answers.followUps[ID]?.forEach(add);
  };
  questions.forEach(add);
  return [...listed.values()];
}

/** A tap on an answer: it replaces the previous one. Where several are allowed, it is added or removed. */
export function choose(
  questions: Question[],
  { given, followUps }: Answers,
  question: Question,
  answerID: string,
  broughtIn?: Question[],
): Answers {
  const before = given[question.ID];
  const others = before?.chosen?.filter((ID) => ID !== answerID) ?? [];
  const isTakenBack = before?.chosen?.includes(answerID);
  const added = isTakenBack ? others : [...others, answerID];
  const chosen = kindOf(question) === 'checkbox' ? added : [answerID];
  const next: Answers = {
    given: { ...given, [question.ID]: { ...before, chosen } },
    followUps: { ...followUps, [answerID]: broughtIn },
  };
  // A question that is no longer asked loses its answer: if it comes back, it starts empty.
  const asked = listQuestions(questions, next).map(({ ID }) => [ID, next.given[ID]]);
  return { ...next, given: Object.fromEntries(asked) };
}

export const write = ({ given, followUps }: Answers, { ID }: Question, text: string): Answers => ({
  given: { ...given, [ID]: { ...given[ID], text } },
  followUps,
});
