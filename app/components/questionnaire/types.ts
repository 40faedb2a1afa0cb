export interface Answer {
  ID: string;
  answerEN: string;
  /** The answer in Indonesian. */
  answerID: string;
  /** Its place among the answers. */
  seqNo?: number;
  /** The answer brings further questions with it. */
  hasBranch?: boolean;
}

/** A question as the server sends it. */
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

/** A question with what the user has answered. */
export interface QuestionnaireQuestion extends Question {
  answers?: QuestionnaireAnswer[];
  otherAnswer: string;
  /** What the user has written is an answer. */
  isOtherSelected: boolean;
  hasAnswered: boolean;
}

/** All that has been answered so far. Its owner only keeps it: begin with `noAnswers`. */
export interface Answers {
  /** The answers by the `ID` of their question. */
  readonly given: Readonly<Record<string, { chosen?: string[]; text?: string } | undefined>>;
  /** The further questions of an answer, by its `ID`. */
  readonly followUps: Readonly<Record<string, Question[] | undefined>>;
}

export const noAnswers: Answers = { given: {}, followUps: {} };
