/*
 * Turns the points kept in the earned-points records into levels, a ranking and a history. Totals
 * are read anew on each request, so points added elsewhere show up at once. The levels table
 * drives the replies: a total is mapped to an index in it, and that index picks the name, the
 * limits and the description.
 */
import type { PointLeaderboard, PointTerms, UserPoint } from '../../app/features/points/types';
import { baseOf, envelope, paged, type Backend, type Call } from '../backend';
import { pointsOf, totalOf } from '../records/earned-points';
import { employees } from '../seeds/employees';
import { rules } from '../seeds/points';
import { day } from '../seeds/values';

/**
 * Must stay in ascending order, as levelOf and finishPoint rely on it. A level finishes one point
 * before the next starts, so Bronze ends at 301 - 1 = 300; for the last one the subtraction gives
 * NaN, and 2000 is used.
 */
const levels = [
  { level: 'Bronze', startPoint: 0, reward: 'A coffee voucher' },
  { level: 'Silver', startPoint: 301, reward: 'A lunch for two' },
  { level: 'Gold', startPoint: 601, reward: 'A day off' },
  { level: 'Diamond', startPoint: 1201, reward: 'A weekend in Bandung' },
].map((entry, at, all) => ({ ...entry, finishPoint: all[at + 1]?.startPoint - 1 || 2000 }));

/**
 * Matched to levels by index, so both lists need the same length and order.
 */
const descriptions = [
  'Everybody begins here',
  'For those who take part every week',
  'For those who are always there',
  'The top of the company',
];

/** How many employees the ranking shows for each level. */
const NAMED = 5;

/** Guests do not take part: sign in as one to see the page without a session. */
const takesPart = (userType: string) => userType === 'AzureUser';

/**
 * Gives the index of the highest level reached: 300 points give 0, 301 give 1. A total below 0
 * would give -1, which is no level.
 */
const levelOf = (points: number) => levels.findLastIndex(({ startPoint }) => points >= startPoint);

const pictureOf = (level: string, call: Call) =>
  `${baseOf(call)}/pictures/sample/levels/${level.toLowerCase()}.png`;

export default (): Backend => ({
  'GET /point/user': (call) => {
    const { id, name, userType } = call.employee;
    // An employee who does not take part gets a successful reply with null as its data, not a
    // refusal.
    if (!takesPart(userType)) return envelope(null);
    const currentPoint = totalOf(id);
    const at = levelOf(currentPoint);
    const { level, finishPoint } = levels[at];
    // Undefined at the top level. With 350 points the next level is Gold and 601 - 350 = 251 are
    // left; with 1500 there is none, and the count runs to 2000, leaving 500, and never below 0.
    const next = levels.at(at + 1);
    return envelope<UserPoint>({
      employeeName: name,
      sessionStatus: 'live',
      currentPoint,
      currentLevel: level,
      levelImageUrl: pictureOf(level, call),
      currentLevelMaxPoint: finishPoint,
      nextLevel: next?.level,
      pointToNextLevel: next
        ? next.startPoint - currentPoint
        : Math.max(0, finishPoint - currentPoint),
      maxLevel: !next,
    });
  },
  'GET /point/benefit/leaderboard': (call) => {
    // Sorted once over everybody; the filter and slice for each level keep that order, so its
    // first entries are its best.
    const ranked = employees
      .filter(({ userType }) => takesPart(userType))
      .map(({ id: userId, name: employeeName }) => {
        return { userId, employeeName, currentPoint: totalOf(userId) };
      })
      .sort((a, b) => b.currentPoint - a.currentPoint);
    return envelope<PointLeaderboard>({
      endDate: day(24).format('YYYY-MM-DD'),
      sesionStatus: 'live',
      pointLevels: levels.map(({ level }, at) => ({
        level,
        imageUrl: pictureOf(level, call),
        rankDetails: ranked
          .filter(({ currentPoint }) => levelOf(currentPoint) === at)
          .slice(0, NAMED),
      })),
    });
  },
  'GET /point/benefit/term': (call) =>
    envelope<PointTerms>({
      pointLevels: levels.map((entry, at) => ({
        ...entry,
        imageUrl: pictureOf(entry.level, call),
        description: descriptions[at],
      })),
      rulesAndRewards: rules,
    }),
  'GET /point/history': ({ query, employee }) => paged(pointsOf(employee.id), query),
});
