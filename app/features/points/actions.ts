import { createAction } from '@reduxjs/toolkit';

import type { UserPoint } from './types';

export const requestUserPoint = createAction('MY_POINTS/REQUEST_USER_POINT');
export const setUserPoint = createAction<UserPoint>('MY_POINTS/SET_USER_POINT');
