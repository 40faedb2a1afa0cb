import { randomUUID } from 'node:crypto';

import { now } from '../app/core/clock';
import { employees, type Employee } from './employees';

/** Company accounts get their id, a token that never ends. That of a guest ends after an hour. */
export const tokensFor = ({ id, userType }: Employee) =>
  userType === 'ExternalUser'
    ? {
        accessToken: `${id}.${now().add(1, 'hour').valueOf()}`,
        refreshToken: `refresh-${id}.${randomUUID()}`,
      }
    : { accessToken: id, refreshToken: `refresh-${id}` };

export function readToken(token = '') {
  const [id, end] = token.split('.');
  return {
    employee: employees.find((each) => each.id === id),
    hasEnded: Number(end) <= now().valueOf(),
  };
}
