import type { Question } from '../app/components/questionnaire/types';

type Text = [english: string, indonesian: string];

interface Given {
  type?: 'RadioButton' | 'CheckBox' | 'TextBox';
  hasOther?: boolean;
  answers?: Record<string, Text>;
}

/** Questions by the answer that brings them in. */
export type Branches = Record<string, Question[]>;

/** `question('travel', ['Have you…?', 'Apakah…?'], { answers: { 'travel-yes': ['Yes', 'Ya'] } })` */
export function question(
  ID: string,
  [questionEN, questionID]: Text,
  { type = 'RadioButton', hasOther = false, answers = {} }: Given,
): Question {
  return {
    ID,
    questionEN,
    questionID,
    answerType: type,
    hasOther,
    answers: Object.entries(answers).map(([answer, [answerEN, answerID]], seqNo) => ({
      ID: answer,
      answerEN,
      answerID,
      seqNo,
    })),
  };
}

/** As they go over the line: each answer says whether it brings in others, and which. */
export const withBranches = (questions: Question[] = [], branches: Branches) =>
  questions.map((each) => ({
    ...each,
    answers: each.answers?.map((answer) => ({
      ...answer,
      hasBranch: answer.ID in branches,
      branchQuestions: branches[answer.ID]?.map(({ ID }) => ID) ?? [],
    })),
  }));
