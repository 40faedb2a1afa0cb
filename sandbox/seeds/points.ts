import { employees } from './employees';
import { between, day, oneOf } from './values';

/** The usual ways to earn some. The rules of the points name them, and histories consist of them. */
export const rules = [
  { rules: 'Working status submitted', dailyActivity: 1, rewards: 5, status: true },
  { rules: 'Article read to the end', dailyActivity: 3, rewards: 10, status: true },
  { rules: 'Coaching session attended', dailyActivity: 1, rewards: 40, status: true },
  { rules: 'Right answer in a quiz', dailyActivity: 20, rewards: 20, status: true },
  { rules: 'Post in a challenge', dailyActivity: 1, rewards: 15, status: true },
  { rules: 'Office lunch shared', dailyActivity: 1, rewards: 10, status: false },
];

/** Some employees are eager, and find something nearly every day. */
function seedHistory(employee: string) {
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

export const seedHistories = () => new Map(employees.map(({ id }) => [id, seedHistory(id)]));
