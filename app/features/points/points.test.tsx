/*
 * Runs the points feature through the app: each test opens a screen, answers its requests by
 * method and address, and checks what is visible. The replies go through the real sagas and
 * components, so the tests cover the path from an envelope to the text.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { press, startApp } from '@/main/testing';

import { points } from '.';

const USER = 'GET /point/user';
const BOARD = 'GET /point/benefit/leaderboard';
const good = (data?: unknown) => ({ status: 200, data });

const silver = {
  employeeName: 'Ayu Lestari',
  sessionStatus: 'live',
  currentPoint: 1415,
  currentLevel: 'Silver',
  currentLevelMaxPoint: 2000,
  nextLevel: 'Gold',
  pointToNextLevel: 586,
};
const ranked = { userId: 'dimas', employeeName: 'Dimas', currentPoint: 1225 };

/**
 * Opens the page and answers only the user's result. A test that needs the leaderboard has to
 * reply to it afterwards.
 */
async function openPoints(reply: unknown) {
  const app = startApp([points]);
  await app.open({ name: 'MyPointsContainer' });
  await app.reply(USER, reply);
  return app;
}

// All three end as an object without fields, which the screen takes for a missing session. The
// leaderboard must not be requested then, as nothing would show it.
test.each([null, undefined, {}])(
  'says that no session runs when the backend sends %j',
  async (data) => {
    const app = await openPoints(good(data));
    expect(screen.getByText('The point session currently not running')).toBeVisible();
    expect(app.sent.join()).not.toMatch('leaderboard');
  },
);

// A failed request must not end as an empty result, or the user would read that no session runs.
// The second reply shows that Retry sends the request again.
test('a failure is not shown as a missing session, and can be retried', async () => {
  const app = await openPoints({ status: 500 });
  await press('OK');
  expect(screen.queryByText(/not running/)).toBeNull();
  await press('Retry');
  await app.reply(USER, good(silver));
  expect(screen.getByText('Ayu Lestari')).toBeVisible();
});

// The number left is the one sent: 586 is shown although 2000 - 1415 is 585. With `maxLevel` the
// name of the next level gives way to the maximum level.
test.each([
  [silver, /586 Points left to reach Gold/],
  [{ ...silver, maxLevel: true }, /586 Points left to reach maximum level/],
  [{ ...silver, pointToNextLevel: undefined }, /^0 Points left/],
])('tells how far the next level is', async (user, text) => {
  await openPoints(good(user));
  expect(screen.getByText('1415 Points')).toBeVisible();
  expect(screen.getByText(text)).toBeVisible();
});

// The last case uses the spelling of the user's result, `sessionStatus`, which the podium does not
// read, so it counts as final.
test.each([
  [{ sesionStatus: 'live', endDate: '2026-03-31' }, /can change until: 31\/03\/2026/],
  [{ sesionStatus: 'over', endDate: '2026-03-31' }, /final and cannot be contested/],
  [{ sessionStatus: 'live' }, /final and cannot be contested/],
])('says whether the podium is final', async (session, text) => {
  const app = await openPoints(good(silver));
  const pointLevels = [
    { level: 'Bronze', rankDetails: [] },
    { level: 'Silver', rankDetails: [ranked] },
  ];
  await app.reply(BOARD, good({ ...session, pointLevels }));
  // Bronze is the first tab and has nobody ranked, so its notice comes before Silver is pressed.
  expect(screen.getByText(/none of the employees have points/)).toBeVisible();
  fireEvent.press(screen.getByRole('tab', { name: 'Silver' }));
  expect(screen.getByText('Top 1 Silver')).toBeVisible();
  expect(screen.getByText(text)).toBeVisible();
});

// Entries a and b share a day but not a page, and c has the same day a year earlier. Two headings
// are right: three would mean that the page break split a day, one that the year was ignored.
test('the history groups by day, also across pages', async () => {
  const app = startApp([points]);
  await app.open({ name: 'PointHistoryContainer' });
  const entry = (id: string, createdAt: string) => ({
    id,
    type: `Quiz ${id}`,
    point: 15,
    createdAt,
  });
  await app.reply('GET /point/history?pageNo=1&pageSize=10', good([entry('a', '2026-05-03')]));
  const next = [entry('b', '2026-05-03'), entry('c', '2025-05-03')];
  await app.reply('GET /point/history?pageNo=2&pageSize=10', good(next));
  expect(screen.getByText('Quiz b')).toBeVisible();
  // The same day of another year has its own heading.
  expect(screen.getAllByText('03 May')).toHaveLength(2);
});

// A reply without data becomes empty terms, so the page still has its heading and offers no retry.
test('missing terms are not a failure', async () => {
  const app = startApp([points]);
  await app.open({ name: 'PointTermsContainer' });
  await app.reply('GET /point/benefit/term', good());
  expect(screen.getByText('Level')).toBeVisible();
  expect(screen.queryByText('Retry')).toBeNull();
});

test('the terms name only the rules in force', async () => {
  const app = startApp([points]);
  await app.open({ name: 'PointTermsContainer' });
  const rule = (rules: string, status?: unknown) => ({
    rules,
    dailyActivity: 3,
    rewards: 10,
    status,
  });
  // Only the first status is truthy. False and 0 both hide a rule.
  const rulesAndRewards = [rule('Posts', true), rule('Lunches', false), rule('Walks', 0)];
  await app.reply('GET /point/benefit/term', good({ rulesAndRewards }));
  expect(screen.getByText('Posts')).toBeVisible();
  expect(screen.getByText('3 times/day')).toBeVisible();
  expect(screen.queryByText(/Lunches|Walks/)).toBeNull();
});
