/*
 * Tests the Benova dashboard through the whole app: open starts the app on the dashboard,
 * app.reply answers the requests it makes, and the checks look at what the user sees. Beyond the
 * figures, the tests cover users who have not joined, failed requests, and messages or links that
 * lead on to the insurance or the claims. The order of replies matters, as a later page asks for
 * its data only once it has opened.
 */
import { act, screen } from '@testing-library/react-native';

import { navigateToBenovaDashboard } from '@/core/navigation/destinations';
import { press, startApp } from '@/main/testing';

import { benefits } from '.';
import { type BenefitsRoutes } from './routes';

const DASHBOARD = 'GET /benova/my-dashboard';
const NOT_IN = 'employeId not register in benova';
/**
 * The half in flexFund checks that decimals survive the formatting, and the empty spending that a
 * missing usage reads "Rp 0".
 */
const dashboard = {
  isClaim: true,
  entitlement: { totalFund: 30_000_000, llpFund: 12_000_000, flexFund: 18_000_000.5, year: 2026 },
  spending: {},
};

/**
 * The params stand for the way the dashboard was reached, such as a notification or an email.
 */
async function open(params?: BenefitsRoutes['BenovaDashboardContainer']) {
  const app = startApp([benefits]);
  await app.open({ name: 'BenovaDashboardContainer', params });
  return app;
}

test('the funds are shown as the backend sends them', async () => {
  const app = await open();
  // No amount may appear before the reply, not even a zero.
  expect(screen.queryByText(/Rp/)).toBeNull();
  await app.reply(DASHBOARD, { status: 200, data: dashboard });
  for (const text of ['Rp 30,000,000', 'Rp 12,000,000', 'Rp 18,000,000.5', 'Rp 0', '2026'])
    expect(screen.getByText(text)).toBeVisible();
});

test.each([
  ['BenovaDashboardContainer', 'my-dashboard', 'Entitlement Information'],
  ['MedicalBenefitContainer', 'my-insurance', /^Insurance Plan/],
  ['BenovaPinContainer', 'user-pin', 'Show PIN'],
] as const)('%s stands there empty when there is nothing yet', async (name, path, text) => {
  // The reply has a status but no data, so the screens have to draw themselves from nothing.
  const app = startApp([benefits]);
  await app.open({ name });
  await app.reply(`GET /benova/${path}`, { status: 200 });
  expect(screen.getByText(text)).toBeVisible();
});

// The cases differ in code and message, and the last has its code as text and no message; the page
// must be the same for them.
test.each([
  { status: 400, errorCode: 17000, message: NOT_IN },
  { status: 400, errorCode: 0, message: 'Unknown' },
  { status: 400, errorCode: '0' },
])('%j says that the user has not joined, without an alert', async (reply) => {
  const app = await open();
  await app.reply(DASHBOARD, reply);
  expect(screen.getByText(/you have not registered with Benova/)).toBeVisible();
  expect(screen.queryByRole('alertdialog')).toBeNull();
  // The rest of the dashboard has to be gone as well.
  expect(screen.queryByText('Medical Benefits')).toBeNull();
});

test.each([
  [{ fromNotification: true, type: 'INSURANCE' } as const, 'Medical Benefit'],
  [{ fromNotification: true, type: 'CLAIM' } as const, 'Claims'],
  [{ fromEmail: true } as const, 'Claims'],
  [{ fromNotification: true } as const, 'MyBenova'],
])(
  'opened with %j it leads to %s, once for each message, also without the figures',
  async (params, heading) => {
    const app = await open(params);
    // The failed request raises an alert, which has to be closed before the test goes on.
    await app.reply(DASHBOARD, { status: 500 });
    await press('OK');
    // The request that follows shows which page was opened. It plays no part for MyBenova, where
    // the user stays on the dashboard.
    const first = heading === 'Claims' ? 'my-reimbursement' : 'my-insurance';
    if (heading !== 'MyBenova') await app.reply(`GET /benova/${first}`, { status: 200, data: {} });
    expect(await screen.findByRole('heading', { name: heading })).toBeVisible();
    if (heading === 'MyBenova') return;
    // The claims ask for the missing figures, too.
    if (heading === 'Claims') await app.reply(DASHBOARD, { status: 500 });
    // Going back must not lead on a second time, although the dashboard loads again, this time
    // with figures.
    await press('Back');
    await app.reply(DASHBOARD, { status: 200, data: dashboard });
    expect(await screen.findByRole('heading', { name: 'MyBenova' })).toBeVisible();
    // The same params, sent by a new navigation, count as a new message and lead on again.
    act(() => navigateToBenovaDashboard(params));
    await app.reply(`GET /benova/${first}`, { status: 200, data: {} });
    expect(await screen.findByRole('heading', { name: heading })).toBeVisible();
  },
);

test('without the figures, everything else is within reach', async () => {
  await (await open()).reply(DASHBOARD, { status: 500 });
  await press('OK');
  for (const name of ['Medical Benefits', 'Claims', 'Benova Pin', 'Retry'])
    expect(await screen.findByRole('button', { name })).toBeVisible();
  // Amounts that failed to load must not be shown as zeros.
  expect(screen.queryByText(/Rp/)).toBeNull();
});

test('after a message about the insurance, a user who has not joined stays on the page that says so', async () => {
  const app = await open({ fromNotification: true, type: 'INSURANCE' });
  await app.reply(DASHBOARD, { status: 400, errorCode: 17000, message: NOT_IN });
  expect(screen.getByText(/you have not registered with Benova/)).toBeVisible();
  // The single request is the one for the dashboard, which proves that the insurance page never
  // asked for its data.
  expect(app.sent).toHaveLength(1);
});

test('the claims page, opened by a link, also says that the user has not joined', async () => {
  // Unlike the message about the insurance, the link does open its page here, and that page gets
  // the same refusal. The code is 0 this time.
  const refusal = { status: 400, errorCode: 0, message: NOT_IN };
  const app = await open({ fromEmail: true });
  await app.reply(DASHBOARD, refusal);
  await app.reply('GET /benova/my-reimbursement', refusal);
  expect(await screen.findByRole('heading', { name: 'Claims' })).toBeVisible();
  // getByText fails on more than one match, so the notice must be there exactly once.
  expect(screen.getByText(/you have not registered with Benova/)).toBeVisible();
  expect(screen.queryByRole('alertdialog')).toBeNull();
});
