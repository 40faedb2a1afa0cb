/*
 * Sends the GET requests behind the points screens, each with the session token as its first
 * argument. sagas.ts hands these functions to `request`, which supplies that token, so a caller
 * there adds only what follows it.
 */
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type { PointEntry, PointLeaderboard, PointTerms, UserPoint } from './types';

const ApiEndpoint = {
  POINTS_USER_POINT: '/point/user',
  POINTS_LEADERBOARD: '/point/benefit/leaderboard',
  POINTS_TERMS: '/point/benefit/term',
  POINTS_HISTORY: '/point/history',
};

/** Answers without data while no session runs. */
export const requestUserPointAPI = (token: Token) =>
  Api<Envelope<UserPoint>>(ApiEndpoint.POINTS_USER_POINT, 'GET', token);

export const requestLeaderBoardAPI = (token: Token) =>
  Api<Envelope<PointLeaderboard>>(ApiEndpoint.POINTS_LEADERBOARD, 'GET', token);

export const requestTermsAPI = (token: Token) =>
  Api<Envelope<PointTerms>>(ApiEndpoint.POINTS_TERMS, 'GET', token);

/**
 * The page goes into the query, as in `/point/history?pageNo=1&pageSize=10`.
 */
export const requestHistoryAPI = (token: Token, query: { pageNo: number; pageSize: number }) =>
  Api<Envelope<PointEntry[]>>(ApiEndpoint.POINTS_HISTORY, 'GET', token, query);
