import { now } from '../app/core/clock';
import { employees } from './employees';
import { between, day, oneOf } from './seeds';
import { shared } from './shared';

export interface EarnedPoints {
  id: string;
  /** What they were given for. */
  type: string;
  point: number;
  /** "YYYY-MM-DD" */
  createdAt: string;
}

/** The usual ways to earn some; the rules of the points name them too. */
export const rules = [
  { rules: 'Working status submitted', dailyActivity: 1, rewards: 5, status: true },
  { rules: 'Article read to the end', dailyActivity: 3, rewards: 10, status: true },
  { rules: 'Coaching session attended', dailyActivity: 1, rewards: 40, status: true },
  { rules: 'Right answer in a quiz', dailyActivity: 20, rewards: 20, status: true },
  { rules: 'Post in a challenge', dailyActivity: 1, rewards: 15, status: true },
  { rules: 'Office lunch shared', dailyActivity: 1, rewards: 10, status: false },
];

/** The newest first. The eager ones find something nearly every day. */
function seedHistory(employee: string): EarnedPoints[] {
  const eagerness = between(8, 95, `eagerness of ${employee}`);
  const days = Array.from({ length: 60 }, (_, at) => at + 1);
  return days.flatMap((ago) => {
    const key = `points of ${employee}, ${ago} days ago`;
    if (between(0, 99, key) >= eagerness) return [];
    const chosen = [oneOf(rules.slice(0, 3), key), oneOf(rules.slice(0, 2), `${key} again`)];
    return [...new Set(chosen)].map(({ rules: type, rewards: point }, at) => ({
      id: `${employee}-${ago}-${at}`,
      type,
      point,
      createdAt: day(-ago).format('YYYY-MM-DD'),
    }));
  });
}

/** What everybody has earned in this session, wherever that was. */
export const earnedPoints = shared(() => {
  const histories = new Map(employees.map(({ id }) => [id, seedHistory(id)]));
  let earned = 0;
  const of = (employee: string) => histories.get(employee) ?? [];
  return {
    of,
    total: (employee: string) => of(employee).reduce((sum, { point }) => sum + point, 0),
    /** `earnedPoints().add(employee.id, 'Quiz: Know Your Office', 80)` */
    add(employee: string, type: string, point: number) {
      if (point === 0) return;
      earned += 1;
      const createdAt = now().format('YYYY-MM-DD');
      of(employee).unshift({ id: `earned-${earned}`, type, point, createdAt });
    },
  };
});
