export interface Answer {
  ID: string;
  answerEN: string;
  /** The answer in Indonesian. */
  answerID: string;
  /** The place among the others. */
  seqNo?: number;
  /** It brings further questions with it. */
  hasBranch?: boolean;
}

/** As the server sends it. */
export interface Question {
  ID: string;
  questionEN: string;
  /** The question in Indonesian. */
  questionID: string;
  /** "checkbox" or "textbox" in any letter case; everything else takes one answer. */
  answerType?: string;
  /** Takes an answer in the user's own words as well. */
  hasOther?: boolean;
  otherAnswer?: string | null;
  answers?: Answer[];
}

export interface QuestionnaireAnswer extends Answer {
  isSelected: boolean;
}

/** With what the user has answered. */
export interface QuestionnaireQuestion extends Question {
  answers?: QuestionnaireAnswer[];
  otherAnswer: string;
  /** What the user has written is an answer. */
  isOtherSelected: boolean;
  hasAnswered: boolean;
}

/** All that has been answered so far. Its owner only keeps it: begin with `noAnswers`. */
export interface Answers {
  /** By the question's `ID`. */
  readonly given: Readonly<Record<string, { chosen?: string[]; text?: string } | undefined>>;
  /** The further questions of an answer, by its `ID`. */
  readonly followUps: Readonly<Record<string, Question[] | undefined>>;
}

export const noAnswers: Answers = { given: {}, followUps: {} };
