import { randomUUID } from 'node:crypto';

import { now } from '../app/core/clock';
import type { Tokens } from '../app/core/session/session-actions';
import { employeeWith, type Employee } from './seeds/employees';

/** What the backend returns at sign-in, beside the tokens themselves. */
export const accountOf = (employee: Employee): Tokens => {
  const { id, userType, name, email, layer, role, isSupervisor } = employee;
  return { id, userType, name, email, layer, role, isSupervisor };
};

/** The profile of a signed-in employee. */
export function profileOf(employee: Employee) {
  const { role: roles, leader, photo, daysHere, ...person } = employee;
  const joinDate = now().subtract(daysHere, 'day').format('YYYY-MM-DD');
  return { ...person, roles, joinDate };
}

/** The token of a company account is its id, and never expires. A guest's token expires after an hour. */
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
