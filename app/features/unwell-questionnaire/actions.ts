import { createAction } from '@reduxjs/toolkit';

import type { Question } from '@/components/questionnaire/types';
import { createLoadAction } from '@/core/loading/loaded';

import type { UnwellAnswer, Withdrawn } from './types';

export const getUnwellQuestionnaire = createLoadAction<Question[]>('GET_UNWELL_QUESTIONNAIRE');
/** The follow-up questions of an answer. */
export const getBranchingQuestions = createAction<{
  answerID: string;
  callback: (questions: Question[]) => void;
}>('GET_UNWELL_BRANCHING_QUESTIONS');
/** Reports that the user is unwell today, with their answers. */
export const sendAnswers = createAction<{
  answers: UnwellAnswer[];
  callback: (withdrawn: Withdrawn) => void;
}>('SEND_UNWELL_QUESTIONNAIRE_ANSWERS');

/** Asks for the last sent answers, which no screen shows. */
export const getSubmittedUnwellData = createAction('GET_UNWELL_RESPONSE');
