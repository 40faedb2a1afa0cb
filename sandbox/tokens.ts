import { randomUUID } from 'node:crypto';

import { now } from '../app/core/clock';
import type { Tokens } from '../app/core/session/session-actions';
import { employeeWith, type Employee } from './seeds/employees';

/** What the backend tells at sign-in, beside the tokens themselves. */
export const accountOf = (employee: Employee): Tokens => {
  const { id, userType, name, email, layer, role, isSupervisor } = employee;
  return { id, userType, name, email, layer, role, isSupervisor };
};

/** What the backend tells of somebody who has signed in. */
export function profileOf(employee: Employee) {
  const { role: roles, leader, photo, daysHere, ...person } = employee;
  const joinDate = now().subtract(daysHere, 'day').format('YYYY-MM-DD');
  return { ...person, roles, joinDate };
}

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
  return { employee: employeeWith(id), hasEnded: Number(end) <= now().valueOf() };
}
