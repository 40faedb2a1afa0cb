/*
 * Follows a user to the head of a department, then to a support team member, whom she writes to by
 * WhatsApp. The chat address and the request recorded by the sandbox are both checked.
 */
import { expect, press, test } from './fixtures';

test('finds who leads the own unit, and reaches a member of a support team', async ({
  page,
  open,
  sandbox,
  context,
}) => {
  // Set on the context because the chat opens in a page of its own, and answered here so that no
  // real site is called.
  await context.route('https://wa.me/**', (route) => route.fulfill({ body: 'Chat' }));
  await open('MeetTheTeamContainer', { as: 'ayu' });
  await page.getByRole('button', { name: /^Department Radio Planning/ }).click();
  await expect(page.getByText('Head Of Department')).toBeVisible();
  await expect(page.getByRole('button', { name: 'WhatsApp Rizky Maulana' })).toBeVisible();
  await press(page, 'Back');

  await page.getByRole('button', { name: /^People Services/ }).click();
  await press(page, 'WhatsApp Dewi Kartika');
  await page.getByRole('radio', { name: '021-5550140' }).click();
  const chat = page.waitForEvent('popup');
  await press(page, 'WhatsApp');
  // The leading 0 gives way to 62 and the hyphen goes: 021-5550140 becomes 62215550140.
  expect((await chat).url()).toContain('62215550140');
  const sent = sandbox.requests().find(({ method }) => method === 'POST');
  expect(sent?.body).toEqual({ teamId: 'support-1', teamMemberId: 'dewi', channel: 'WA' });
});
