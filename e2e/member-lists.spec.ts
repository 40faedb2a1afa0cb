/*
 * Tests the lists of members who have not submitted, from two sides. A leader reminds one member
 * found by search and then everybody, with the request bodies read back from the sandbox. On a
 * longer list, a WhatsApp chat is opened directly and after a blocked window, and scrolling must
 * bring in further rows.
 */
import { expect, press, test } from './fixtures';

test('a leader searches for a member and reminds her, then reminds everybody', async ({
  page,
  open,
  sandbox,
}) => {
  // Collects the bodies of the reminder requests in the order they were sent, and drops all other
  // requests.
  const reminders = () =>
    sandbox.requests().flatMap(({ path, body }) => (path.includes('/ert/reminder') ? [body] : []));
  const alert = page.getByRole('alertdialog');
  await open('HealthDashboard', { as: 'nadia' });
  await press(page, /^Total Team Members/);
  await press(page, /^Not Submit Member/);

  await page.getByRole('searchbox').fill('dew');
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  await page.getByRole('checkbox', { name: 'Dewi Kartika' }).click();
  await press(page, 'Send Reminder');
  await press(page, 'Yes');
  await expect(alert).toContainText('Successfully sent the reminders');
  await alert.getByTestId('CUSTOM_ALERT_PRIMARY_BTN').click();
  // The search is cleared after a success, so the "Select all" below applies to the unfiltered
  // list.
  await expect(page.getByRole('searchbox')).toHaveValue('');
  expect(reminders()).toEqual([{ type: 'selected', users: ['dewi'], adminRequest: false }]);

  await page.getByRole('checkbox', { name: 'Select all' }).click();
  await expect(page.getByRole('checkbox', { name: 'Dewi Kartika' })).toBeChecked();
  // Makes the next reminder fail. The selection has to survive that, since the second attempt is
  // sent without ticking anything again.
  sandbox.order({ method: 'POST', path: '/ert/reminder/subordinat', body: { status: 500 } });
  await press(page, 'Send Reminder');
  await press(page, 'Yes');
  await expect(alert).toContainText('Something went wrong');
  await alert.getByTestId('CUSTOM_ALERT_PRIMARY_BTN').click();
  await press(page, 'Send Reminder');
  await press(page, 'Yes');
  await expect(alert).toContainText('Successfully sent the reminders');
  // A reminder to everybody is sent as type "all" with no users listed, unlike the single one
  // above, which names its user.
  expect(reminders().at(-1)).toEqual({ type: 'all', users: [], adminRequest: false });
});

test('a long list grows to its end, and writes to a member by WhatsApp', async ({
  page,
  open,
  context,
}) => {
  await context.route('https://wa.me/**', (route) => route.fulfill({ body: 'WhatsApp' }));
  const paramsData = { soe: 'PERMANENT' };
  const params = { navigationTitle: 'Not Submit Member', page: 'SUMMARY_DIRECTORATE', paramsData };
  await open('RemindMembersList', { as: 'siti', params });
  const chat = context.waitForEvent('page');
  await press(page, 'WhatsApp Nadia Safitri');
  const address = /^https:\/\/wa\.me\/62812\d+\?text=Hello%20Nadia%20Safitri/;
  expect((await chat).url()).toMatch(address);

  // Like browsers when the text loads slowly: then the chat needs another tap.
  await page.evaluate(() => {
    // Replaces `window.open` for a single call: it puts the original back and returns null, as a
    // browser does when it blocks a window. The tap on "Open" then gets the real function.
    const { open: openWindow } = window;
    window.open = () => {
      window.open = openWindow;
      return null;
    };
  });
  await press(page, 'WhatsApp Nadia Safitri');
  const later = context.waitForEvent('page');
  await press(page, 'Open');
  expect((await later).url()).toMatch(address);

  const row = (at: number) =>
    page.getByTestId(`MEMBER_LISTS.REMIND_MEMBERS_VIEW.LIST_ITEM_DETAILS_CARD_${at}`);
  // Puts the pointer over the list, where the wheel events that follow must land.
  await row(3).hover();
  // One turn of the wheel may not be enough, as the list grows while it is scrolled. Each round
  // scrolls 2000 pixels and gives row 41 another 200 ms, until it is there.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(row(41)).toBeVisible({ timeout: 200 });
  }).toPass();
});
