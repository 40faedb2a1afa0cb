/*
 * Holds the backend calls of the unwell questionnaire: loading the questions, sending the answers
 * and reporting the day itself. Each call needs the session's token, and the type argument of
 * `Api` states what the envelope carries.
 */
import type { Question } from '@/components/questionnaire/types';
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type { UnwellAnswer, Withdrawn } from './types';

const ApiEndpoint = {
  GET_UNWELL_QUESTIONNAIRE: '/ert/unwell/root',
  GET_UNWELL_BRANCHING_QUESTION: '/ert/unwell/branch',
  SEND_UNWELL_ANSWERS: '/ert/unwell/response',
  GET_UNWELL_RESPONSE: '/ert/unwell/myresponse',
  SUBMIT_DAILY_HEALTH: '/ert/health',
};

export const requestUnwellQuestionnaire = (token: Token) =>
  Api<Envelope<Question[]>>(ApiEndpoint.GET_UNWELL_QUESTIONNAIRE, 'GET', token);

/**
 * The answer's ID travels as the query, the fourth argument. The POST calls below pass null there
 * and their body after it.
 */
export const requestUnwellBranchingQuestions = (token: Token, query: { answerID: string }) =>
  Api<Envelope<Question[]>>(ApiEndpoint.GET_UNWELL_BRANCHING_QUESTION, 'GET', token, query);

/**
 * The body is fixed; the answers go separately through `postUnwellQuestionnaireAnswers`.
 */
export const postUnwellDay = (token: Token) =>
  Api<Envelope<Withdrawn>>(ApiEndpoint.SUBMIT_DAILY_HEALTH, 'POST', token, null, {
    healthStatus: 'UNWELL',
    workplace: 'SICK',
  });

export const postUnwellQuestionnaireAnswers = (token: Token, body: { answers: UnwellAnswer[] }) =>
  Api<Envelope>(ApiEndpoint.SEND_UNWELL_ANSWERS, 'POST', token, null, body);

export const requestUnwellResponse = (token: Token) =>
  Api<Envelope>(ApiEndpoint.GET_UNWELL_RESPONSE, 'GET', token);
