/*
 * Runs the call tree screens in the started app and plays the backend by answering requests one at
 * a time. Each test opens a screen through `open`, replies to the expected paths, and checks the
 * visible texts. The paths and queries in the replies are part of what is tested, since they show
 * which audience and filter a role or a tap leads to.
 */
import { screen } from '@testing-library/react-native';

import { memberLists } from '@/features/member-lists';
import { press, startApp } from '@/main/testing';

import { callTree } from '.';

const good = (data: unknown) => ({ status: 200, data });
const counts = { memberSize: 5, submit: 3, notSubmit: 2, healthy: 2, unwell: 1 };

/**
 * Signs in with the given role, ROLE_USER by default, and answers the config request with
 * healthAssessment on before a test replies to anything else.
 */
async function open(
  name: 'GraphicDashboard' | 'SummaryDirectorate' | 'BreakdownGroupHead',
  role = ['ROLE_USER'],
) {
  const app = startApp([memberLists, callTree], { accessToken: 'first', role });
  await app.open({ name });
  await app.reply('GET /ert/config', good({ healthAssessment: true }));
  return app;
}

test('a chart that fails leaves the others alone, and can be reloaded on its own', async () => {
  const app = await open('GraphicDashboard');
  // ROLE_USER is no member of the emergency team, so the chart paths start with MyTeam and not
  // with All.
  const chart = 'GET /dashboard/MyTeam';
  await app.reply(`${chart}UnwellMovement`, { status: 500 });
  await press('OK');
  await app.reply(`${chart}WeeklyHealthBarchart`, good({ Data: { Submitted: [3, 4] } }));
  await app.reply(`${chart}SubmitCountPie`, good({ Submitted: 3 }));
  // An answer without data is no failure: the saga falls back to {}, and the card shows its empty
  // text and still offers its button.
  await app.reply(`${chart}WorkplacePie`, good(undefined));
  // The weekly answer has neither startDate nor endDate, so both become N/A and are joined by a
  // dash.
  expect(screen.getByText('N/A - N/A')).toBeVisible();
  expect(screen.getByText('Call Tree Submission')).toBeVisible();
  await press("Working Location's Summary");
  expect(screen.getByText('No data available')).toBeVisible();
  expect(screen.getByRole('button', { name: 'View Detail' })).toBeVisible();
  await press('Retry');
  // Only the failed chart is answered a second time, and that is enough to remove the last Retry.
  await app.reply(`${chart}UnwellMovement`, good({ Data: { Unwell: [1, 2] } }));
  expect(screen.queryByText('Retry')).toBeNull();
});

// A row holds the role, the last segment of the summary path, and the segment of the member list
// path that goes with it.
test.each([
  ['ROLE_USER', 'spvsummary', 'subordinat'],
  ['ERT_TEAM', 'ertsummary', 'emp'],
])('%s sees the summary %s, and the members behind a count', async (role, kind, members) => {
  const app = await open('SummaryDirectorate', [role]);
  const mr = { ...counts, memberSize: 0 };
  await app.reply(`GET /dashboard/${kind}`, good({ permanent: counts, mr }));
  expect(screen.getByText('Total Permanent Employees: 5')).toBeVisible();
  await press('Total MR Employees');
  await press(/^Not Submit Member/);
  // ContractCard passes just soe=MR for this tile; submit=false and the paging are added on the
  // way to the request.
  const query = 'soe=MR&pageNo=1&pageSize=20&submit=false&filter=';
  await app.reply(`GET /ert/health/${members}?${query}`, good([]));
  expect(screen.getByText('There is nobody on this list.')).toBeVisible();
});

test('notifies the leader of a division, and hides counts that the backend does not send', async () => {
  const app = await open('BreakdownGroupHead');
  const group = { headID: 'lina', headName: 'Lina Hartono', name: 'Retail Sales' };
  // The undefined after the spread overrides the unwell count of 1.
  const mr = { ...counts, unwell: undefined };
  await app.reply('GET /dashboard/ertgroup', good([{ ...group, permanent: counts, mr }]));
  await press(/Lina Hartono/);
  // The tiles for submitted, not submitted and healthy carry the MR label; the fourth leaves it
  // out because its MR count is undefined.
  expect(screen.getAllByText('MR')).toHaveLength(3);
  await press('Notify Leader');
  expect(screen.getByText(/group leader of the Retail Sales/)).toBeVisible();
  await press('Yes');
  await app.reply('POST /ert/reminder/grouphead', { status: 200 });
  expect(app.bodies).toEqual([{ groupName: 'Retail Sales' }]);
  expect(await screen.findByText('Sent')).toBeVisible();
});
