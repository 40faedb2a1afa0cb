/*
 * Drives the reminder and search lists through the started app, with the test in the role of the
 * backend. `reply` answers a request that is named by the beginning of its method and path, and
 * `bodies` collects what was posted. The order of calls matters: a test opens a list, answers its
 * first page, acts on the members and then answers the request that follows from it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';

import { setClock } from '@/core/clock';
import type { Tokens } from '@/core/session/session-actions';
import { press, startApp } from '@/main/testing';
import { links } from '@/platform/links';
import { wakeAt } from '@/today/testing';

import { memberLists } from '.';
import { detailOf } from './member-details';
import type { MemberFilter, MemberListEntry } from './types';

/**
 * The `userID` is the name in lower case, so "Ayu" is posted as `ayu`. `more` comes last and can
 * replace any default.
 */
const member = (name: string, more: Partial<MemberListEntry> = {}) => ({
  userID: name.toLowerCase(),
  name,
  email: `${name}@example.com`,
  ...more,
});
/**
 * Without names this is an empty page, which tells the reader of the pages that there is nobody
 * left.
 */
const page = (...names: string[]) => ({ status: 200, data: names.map((name) => member(name)) });
const good = { status: 200 };

const TEAM = 'GET /ert/health/subordinat?';
/**
 * Follows the order in which `requestMembers` builds the query, with an empty `filter` at the end.
 * Changing that order breaks these texts.
 */
const WAITING = `${TEAM}pageNo=1&pageSize=20&submit=false&filter=`;
/**
 * Also fits `/ert/reminder/subordinat`, which begins the same way.
 */
const REMINDER = 'POST /ert/reminder';

/**
 * Leaves the first request unanswered, so the test has to reply before it can find a member.
 */
async function openReminders(paramsData: MemberFilter = {}, tokens?: Tokens) {
  const app = startApp([memberLists], tokens);
  const params = { navigationTitle: 'Waiting', page: 'HEALTH_DASHBOARD', paramsData };
  await app.open({ name: 'RemindMembersList', params });
  return app;
}

/** The alert's cross has the same name. */
const close = async () => {
  fireEvent.press(await screen.findByTestId('CUSTOM_ALERT_PRIMARY_BTN'));
  // Waits until the search box can be found by its role again, so that the next step acts on the
  // list and not on the alert.
  await screen.findByRole('searchbox');
};
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
/**
 * The first press only asks for confirmation. The reminder goes out after "Yes".
 */
const send = async () => {
  await press('Send Reminder');
  await press('Yes');
};

test('reminds exactly the selected members, and then clears the selection', async () => {
  const app = await openReminders();
  await app.reply(WAITING, page('Ayu', 'Bayu', 'Citra'));
  expect(screen.getByRole('button', { name: 'Send Reminder' })).toBeDisabled();
  // Ayu is ticked and unticked again. What remains is Citra and Bayu, in the order of ticking and
  // not in that of the list.
  ['Citra', 'Ayu', 'Bayu', 'Ayu'].forEach(tick);
  await send();
  await app.reply(`${REMINDER}/subordinat`, good);
  expect(app.bodies).toEqual([{ type: 'selected', users: ['citra', 'bayu'], adminRequest: false }]);
  expect(await screen.findByText(/Successfully sent/)).toBeVisible();
  await close();
  // No search was typed, so the same list is requested again. Ayu is still in it, which shows that
  // the tick was cleared and did not just vanish with its row.
  await app.reply(WAITING, page('Ayu'));
  expect(screen.getByRole('checkbox', { name: 'Ayu' })).not.toBeChecked();
});

test('"Select all" in the whole list lets the backend choose the members', async () => {
  // This role leads to the other two paths and to `adminRequest: true`.
  const app = await openReminders({}, { accessToken: 'first', role: ['ERT_TEAM'] });
  await app.reply('GET /ert/health/emp?', page('Ayu'));
  tick('Select all');
  await send();
  await app.reply(REMINDER, good);
  // With neither a filter nor a search, no members are read first, and `users` stays empty.
  expect(app.bodies).toEqual([{ type: 'all', users: [], adminRequest: true }]);
});

test('"Select all" in a filtered list reminds only its members, on all pages', async () => {
  const app = await openReminders({ division: 'Sales' });
  const pageOf = (pageNo: number) => `${TEAM}division=Sales&pageNo=${pageNo}`;
  await app.reply(pageOf(1), page('Ayu', 'Bayu'));
  // The failed page leaves only Ayu and Bayu in the list, so Citra is not known to it when
  // everybody is selected.
  await app.reply(pageOf(2), { status: 500 });
  await press('OK');
  tick('Select all');
  expect(screen.getByRole('checkbox', { name: 'Bayu' })).toBeChecked();
  await send();
  // Sending reads the members anew from page 1. It stops after page 3, the first one that adds
  // nobody, and so finds Citra as well.
  await app.reply(pageOf(1), page('Ayu', 'Bayu'));
  await app.reply(pageOf(2), page('Citra'));
  await app.reply(pageOf(3), page());
  expect(app.bodies).toMatchObject([{ type: 'selected', users: ['ayu', 'bayu', 'citra'] }]);
});

test('a search clears the selection, and a reminder clears the search', async () => {
  const app = await openReminders();
  await app.reply(WAITING, page('Ayu', 'Bayu'));
  tick('Bayu');
  // Fake timers skip the pause that the search field makes after typing.
  jest.useFakeTimers();
  fireEvent.changeText(screen.getByRole('searchbox'), ' ay ');
  act(() => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
  await app.reply(`${WAITING}ay`, page('Ayu'));
  tick('Ayu');
  await send();
  await app.reply(REMINDER, good);
  expect(app.bodies).toMatchObject([{ type: 'selected', users: ['ayu'] }]);
  await close();
  expect(screen.getByRole('searchbox')).toHaveDisplayValue('');
  // The request without a filter shows that the search is gone. Bayu was ticked before the search,
  // and that tick must not come back.
  await app.reply(WAITING, page('Ayu', 'Bayu'));
  expect(screen.getByRole('checkbox', { name: 'Bayu' })).not.toBeChecked();
});

test('whoever ticks each member reminds only them, and only those who are still in the list', async () => {
  const app = await openReminders();
  await app.reply(WAITING, page('Ayu', 'Bayu'));
  // The empty page completes the list. While more pages could follow, ticking each visible member
  // would not count as everybody.
  await app.reply(`${TEAM}pageNo=2`, page());
  tick('Bayu');
  const all = screen.getByRole('checkbox', { name: 'Select all' });
  expect(all).not.toBeChecked();
  tick('Ayu');
  expect(all).toBeChecked();
  await send();
  await app.reply(REMINDER, { status: 400 });
  // Ayu has submitted meanwhile, so the backend has refused both.
  await app.reply(WAITING, page('Bayu'));
  // The refusal has made the list load again, so both of its pages need an answer.
  await app.reply(`${TEAM}pageNo=2`, page());
  await close();
  await send();
  // The second body lacks Ayu although nobody removed that tick: a tick counts only while its
  // member is among the rows. The IDs in the first body are in the order of ticking.
  expect(app.bodies).toMatchObject([{ users: ['bayu', 'ayu'] }, { users: ['bayu'] }]);
});

test('a search that was just typed does not remind the whole company', async () => {
  const app = await openReminders();
  await app.reply(WAITING, page('Ayu', 'Bayu'));
  tick('Select all');
  // The timers are not advanced, so the list still shows both members and has no filter yet. A
  // selection of everybody that survived until the search starts would go to the whole company.
  fireEvent.changeText(screen.getByRole('searchbox'), 'bay');
  expect(screen.getByRole('button', { name: 'Send Reminder' })).toBeDisabled();
});

test('also clears a search that was typed while the alert was open', async () => {
  const app = await openReminders();
  await app.reply(WAITING, page('Ayu', 'Bayu'));
  jest.useFakeTimers();
  fireEvent.changeText(screen.getByRole('searchbox'), 'bay');
  // The alert opens during the pause after typing, so the search takes effect behind it, and Ayu
  // is no longer in the list when "Yes" is pressed.
  fireEvent.press(screen.getByRole('button', { name: 'E-mail Ayu' }));
  act(() => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
  await app.reply(`${WAITING}bay`, page('Bayu'));
  await press('Yes');
  await app.reply(REMINDER, good);
  await close();
  expect(screen.getByRole('searchbox')).toHaveDisplayValue('');
  // The old search may still be loading. Its answer is not needed.
  await app.reply(`${WAITING}bay`, page('Bayu'));
  await app.reply(WAITING, page('Ayu', 'Bayu'));
  expect(screen.getByText('Ayu')).toBeVisible();
});

test("yesterday's list is not shown on a new day", async () => {
  setClock('2026-03-05T17:00');
  const app = await openReminders();
  await app.reply(WAITING, page('Ayu'));
  tick('Ayu');
  wakeAt('2026-03-06T07:00');
  await app.reply(WAITING, page('Ayu', 'Bayu'));
  // Ayu is in the new list too, so the missing tick comes from clearing the selection, not from a
  // member who has left.
  expect(screen.getByRole('checkbox', { name: 'Ayu' })).not.toBeChecked();
  expect(screen.getByText('Bayu')).toBeVisible();
});

test('a refused reminder shows an alert and keeps the selection', async () => {
  const app = await openReminders();
  await app.reply(WAITING, page('Ayu'));
  tick('Ayu');
  await send();
  await app.reply(REMINDER, { status: 500 });
  expect(await screen.findByText(/Something went wrong while sending/)).toBeVisible();
  await close();
  // The ticks survive a failure, so the user can send again without selecting anew.
  expect(screen.getByRole('checkbox', { name: 'Ayu' })).toBeChecked();
});

test('sends the text of the backend by WhatsApp, and shows an alert if there is none', async () => {
  const open = jest.spyOn(links, 'open');
  const app = await openReminders();
  const ayu = member('Ayu', { mobilePhone: '08125550101' });
  await app.reply(WAITING, { status: 200, data: [ayu, member('Bayu')] });
  // Bayu has no `mobilePhone`, and so no button.
  expect(screen.queryByRole('button', { name: 'WhatsApp Bayu' })).toBeNull();

  const TEMPLATE = 'GET /ert/template/Hybrid-Assessment-Reminder-sms?targetID=ayu';
  await press('WhatsApp Ayu');
  await app.reply(TEMPLATE, { status: 200, data: 'Health & place?' });
  // The leading 0 of the number has become 62, and the text is encoded: without that, its "&"
  // would end the `text` parameter early.
  expect(open).toHaveBeenCalledWith('https://wa.me/628125550101?text=Health%20%26%20place%3F');
  await press('WhatsApp Ayu');
  // The request succeeds here, but an empty text counts as none and leads to the same alert as a
  // failure.
  await app.reply(TEMPLATE, { status: 200, data: '' });
  expect(await screen.findByText(/Something went wrong while sending/)).toBeVisible();
  // The one call is that of the first message, so the second press has opened nothing.
  expect(open).toHaveBeenCalledTimes(1);
});

// Each row holds a filter, the member's details and the expected line. The fifth row sets both
// `submit` and a condition, which fixes that `submit` wins. The third one has an empty disease
// name, which is left out.
test.each<[MemberFilter, Partial<MemberListEntry>, string]>([
  [{ submit: true }, { submitTime: '2026-03-05T13:05:00' }, 'time: 01:05 PM'],
  [{ condition: 'GOOD' }, {}, 'N/A'],
  [{ condition: 'UNWELL' }, { diseases: ['Fever', '', 'Cough'] }, 'diseases: Fever, Cough'],
  [{ condition: 'UNWELL' }, {}, 'N/A'],
  [{ condition: 'UNWELL', submit: true }, { submitTime: '2026-03-05T07:30' }, 'time: 07:30 AM'],
  [{ workplace: 'WFH' }, { employeeID: '100201' }, 'id: 100201'],
])('a list of %j shows %j', (params, details, line) => {
  // Short labels replace the translations, so the test does not depend on their wording.
  const labels: Record<string, string> = {
    'general.time_submission': 'time',
    'general.diseases': 'diseases',
    'general.employee_id': 'id',
  };
  expect(detailOf(member('Ayu', details), params, (key: string) => labels[key])).toBe(line);
});

test('each tab has its own search', async () => {
  const app = startApp([memberLists]);
  const paramsData = { division: 'Sales', submit: true, condition: 'UNWELL' };
  await app.open({ name: 'SearchMembersTabs', params: { navigationTitle: 'Unwell', paramsData } });
  // `soe` comes after the other filters because `ContractTabs` adds it to a copy of `paramsData`.
  const list = `${TEAM}division=Sales&submit=true&condition=UNWELL&soe=`;
  await app.reply(`${list}PERMANENT&pageNo=1&pageSize=20&filter=`, page('Ayu'));
  // The second tab sends a request of its own, with its own contract and from page 1.
  fireEvent.press(screen.getByRole('tab', { name: 'MR' }));
  await app.reply(`${list}MR&pageNo=1`, page('Bayu'));
  expect(screen.getByText('Bayu')).toBeVisible();
  expect(screen.queryByText('Ayu')).toBeNull();
});
