import { Api, type Envelope, type Token } from '@/core/api';

import type { UserPoint } from './types';

const ApiEndpoint = { POINTS_USER_POINT: '/point/user' };

export const requestUserPointAPI = (token: Token) =>
  Api<Envelope<UserPoint>>(ApiEndpoint.POINTS_USER_POINT, 'GET', token);
