/*
 * Builds the addresses of the quiz requests and sends them with the session token. Reading uses
 * GET; starting, answering and giving up use POST. The functions return the backend's envelope as
 * it is, except the one that starts a quiz, which also moves the reply's date into the data.
 */
import { Api, path, type Envelope, type Token } from '@/core/backend/api';
import { EnvConfig } from '@/core/settings';

import type {
  QuizCategory,
  QuizDetails,
  QuizLeaderboard,
  QuizResult,
  QuizSummary,
  QuizTimeInfo,
} from './types';

const ApiEndpoint = {
  GET_QUIZ_CATEGORY: '/cms/quiz/count-status',
  GET_QUIZ_LIST: '/cms/quiz/myquiz',
  // Addresses with an id are functions, so that the id goes through the `path` tag and not through
  // plain concatenation.
  GET_QUIZ_DETAILS: (id: string) => path`/cms/quiz/${id}`,
  START_QUIZ: (id: string) => path`/cms/quiz/${id}/start`,
  SUBMIT_QUIZ: (id: string) => path`/cms/quiz/${id}/answer`,
  GIVE_UP_QUIZ: (id: string) => path`/cms/quiz/${id}/giveup`,
  GET_QUIZ_LEADERBOARD: (id: string) => path`/cms/quiz/${id}/leaderboard`,
};

/** The address of the picture of a quiz, a question or an answer. */
export const quizPicture = (imageID?: string) =>
  imageID ? `${EnvConfig.BASE_URL}/cms/quiz/image/${encodeURIComponent(imageID)}` : undefined;

export const requestQuizCategoriesAPI = (token: Token) =>
  Api<Envelope<QuizCategory[]>>(ApiEndpoint.GET_QUIZ_CATEGORY, 'GET', token);

export const requestQuizListAPI = (
  token: Token,
  query: { pageNo: number; pageSize: number; status: string },
) => Api<Envelope<QuizSummary[]>>(ApiEndpoint.GET_QUIZ_LIST, 'GET', token, query);

export const requestQuizDetailsAPI = (token: Token, id: string) =>
  Api<Envelope<QuizDetails>>(ApiEndpoint.GET_QUIZ_DETAILS(id), 'GET', token, { myquiz: true });

/** The reply also has the backend's current time. */
export async function requestStartQuizAPI(token: Token, id: string) {
  const result = await Api<Envelope<QuizTimeInfo>>(ApiEndpoint.START_QUIZ(id), 'POST', token);
  // The date stands beside `data` in the envelope, so code that gets only the data would lose it.
  // It is spread last and wins over a `date` already in there. A reply without data still gives an
  // object with the date, and a failed one is returned unchanged.
  return result.success ? { ...result, data: { ...result.data, date: result.date } } : result;
}

/**
 * `givenAnswers` in attempt.ts makes entries of this shape, without the open questions. The `null`
 * fills the place of the query, as the body comes after it.
 */
export const submitQuizAPI = (
  token: Token,
  id: string,
  body: { answers: { questionId: string; answerId: string }[] },
) => Api<Envelope<QuizResult>>(ApiEndpoint.SUBMIT_QUIZ(id), 'POST', token, null, body);

/**
 * The envelope has no data type, as nothing but the outcome is expected.
 */
export const giveUpQuizAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.GIVE_UP_QUIZ(id), 'POST', token);

export const requestQuizLeaderboard = (token: Token, id: string) =>
  Api<Envelope<QuizLeaderboard>>(ApiEndpoint.GET_QUIZ_LEADERBOARD(id), 'GET', token);
