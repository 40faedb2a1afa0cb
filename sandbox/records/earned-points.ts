import { now } from '../../app/core/clock';
import { seedHistories } from '../seeds/points';
import { shared } from '../shared';

const kept = shared(() => ({ histories: seedHistories(), earned: 0 }));

/** What an employee has earned in this session, with the newest first. */
export const pointsOf = (employee: string) => kept().histories.get(employee) ?? [];

export const totalOf = (employee: string) =>
  pointsOf(employee).reduce((sum, { point }) => sum + point, 0);

/** `addPoints(employee.id, 'Quiz: Know Your Office', 80)` */
export function addPoints(employee: string, type: string, point: number) {
  if (point === 0) return;
  const id = `earned-${(kept().earned += 1)}`;
  pointsOf(employee).unshift({ id, type, point, createdAt: now().format('YYYY-MM-DD') });
}
