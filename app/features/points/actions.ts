/*
 * Defines the load actions for the user's points, the leaderboard, the terms and the history, each
 * tied to the type of the data that it brings.
 */
import { createLoadAction } from '@/core/loading/loaded';

import type { PointEntry, PointLeaderboard, PointTerms, UserPoint } from './types';

/** The record is empty while no session runs. */
export const requestUserPoint = createLoadAction<UserPoint>('MY_POINTS/REQUEST_USER_POINT');
export const requestLeaderBoard = createLoadAction<PointLeaderboard>(
  'MY_POINTS/REQUEST_LEADERBOARD',
);
export const requestTerms = createLoadAction<PointTerms>('MY_POINTS/REQUEST_TERMS');
export const requestHistory = createLoadAction<PointEntry[]>('MY_POINTS/REQUEST_HISTORY');
