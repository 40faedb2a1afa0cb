import { now } from '../../app/core/clock';
import { refuse } from '../backend';
import type { Employee } from '../seeds/employees';
import { seedFamily, type Family } from '../seeds/families';
import { shared } from '../shared';

const families = shared(() => new Map<string, Family>());

/** What an employee has entered about the family. */
export function familyOf(employee: Employee) {
  const family = families().get(employee.id) ?? seedFamily(employee);
  families().set(employee.id, family);
  return family;
}

/** Returns whether a dose, or its date, is known for every member. */
export const hasToldVaccines = ({ members }: Family) =>
  members.every(({ vaccinationInfos }) => vaccinationInfos.length > 0);

export const noteUpdate = (employee: Employee) => {
  familyOf(employee).lastUpdate = now().format('YYYY-MM-DD');
};

export const refuseGone = () => refuse(400, 'This entry does not exist any more.');
