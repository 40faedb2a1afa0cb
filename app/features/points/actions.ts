import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loaded';

import type { PointEntry, PointLeaderboard, PointTerms, UserPoint } from './types';

/** Home asks in the background; who waits for it says so, and is told of a failure. */
export const requestUserPoint = createAction<{ isAwaited: true } | undefined>(
  'MY_POINTS/REQUEST_USER_POINT',
);
export const setUserPoint = createAction<UserPoint | null>('MY_POINTS/SET_USER_POINT');

export const requestLeaderBoard = createLoadAction<PointLeaderboard>(
  'MY_POINTS/REQUEST_LEADERBOARD',
);
export const requestTerms = createLoadAction<PointTerms>('MY_POINTS/REQUEST_TERMS');
export const requestHistory = createLoadAction<PointEntry[]>('MY_POINTS/REQUEST_HISTORY');
