/*
 * Runs the checklist through the started app with scripted backend replies, and checks the rules
 * for done and ready sections directly. The helper openChecklist brings the app to an opened first
 * section, from which the screen tests go on. Replies are given in the order in which the screen
 * needs them: the leader first, then the checklist.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { press, startApp } from '@/main/testing';

import { newJoiner } from '.';
import { isAllTicked, isDone } from './checklist';

const LOAD = 'GET /checklist/mychecklist';
/**
 * The id doubles as the title, so a test can find the checkbox by the same word that it expects in
 * the sent body.
 */
const item = (id: string, checked = false) => ({ id, title: id, checked, url: 'https://help' });
const ok = { status: 200 };
/**
 * The overrides are spread last inside data, so they replace the defaults: { status: 'COMPLETE' }
 * gives a checklist that has been sent.
 */
const checklist = (more = {}) => ({
  ...ok,
  data: {
    isNewJoiner: true,
    status: 'IN_PROGRESS',
    progress: 50,
    sections: [
      {
        id: 's1',
        title: 'First Day',
        percentage: 50,
        checklist: [item('Badge', true), item('Lunch')],
      },
      { id: 's2', title: 'Later', checklist: [] },
    ],
    ...more,
  },
});

/**
 * The fixed clock makes the date of a new tick predictable. The id "p/1" holds a slash on purpose:
 * it must reach the backend as "p%2F1" and not as two path segments. For "Layer 0" the helper
 * stops after the leader, because no checklist is requested then.
 */
async function openChecklist(more = {}, layer = 'Layer 4') {
  setClock('2026-03-05T09:00');
  const app = startApp([newJoiner], { accessToken: 'first', id: 'p/1', layer });
  await app.open({ name: 'NewJoinerContainer' });
  await app.reply('GET /checklist/user/p%2F1', { ...ok, data: { Supervisor: 'Rizky' } });
  if (layer === 'Layer 0') return app;
  await app.reply(LOAD, checklist(more));
  fireEvent.press(screen.getByText('First Day'));
  return app;
}
// An alert takes a moment to close.
const box = (name: string) => screen.findByRole('checkbox', { name });
const button = (name: string) => screen.findByRole('button', { name });

test('saves the ticks, sends the whole checklist to HR, and then locks it', async () => {
  const app = await openChecklist();
  // Disabled for two reasons at first: "Lunch" is not ticked, and nothing has been changed yet.
  expect(await button('Send to HR')).toBeDisabled();
  fireEvent.press(await box('Lunch'));
  expect(screen.getByText('Checked on 05/03/2026')).toBeVisible();
  // The percentage is the one the backend sent, so it stays at 50 although both items are now
  // ticked.
  expect(screen.getByText('50% Progress')).toBeVisible();

  await press('Save Your Progress');
  await app.reply('POST /checklist/answer', ok);
  expect(await screen.findByText(/Your update is saved/)).toBeVisible();
  await press('Close');
  await press('Send to HR');
  // A failed submission must leave the checklist open, so that the same ticks can be sent again.
  await app.reply('POST /checklist/submit', { status: 500 });
  await press('OK');
  expect(await box('Lunch')).toBeEnabled();
  await press('Send to HR');
  await app.reply('POST /checklist/submit', ok);
  expect(await screen.findByText('Your Checklist Submitted!')).toBeVisible();
  await press('Close');
  expect(await box('Lunch')).toBeDisabled();
  expect(await button('Send to HR')).toBeDisabled();
  const everything = { checklist: ['Badge', 'Lunch'].map((id) => ({ id, checked: true })) };
  // Three bodies: the save, the failed submission and the repeated one. Each holds "Badge" too,
  // which was ticked from the start.
  expect(app.bodies).toEqual([everything, everything, everything]);
  // Neither saving nor sending loads the checklist again; the lock comes from the local edit of
  // the status.
  expect(app.sent.filter((line) => line.startsWith(LOAD))).toHaveLength(1);
});

// Answering "No" keeps the screen and the tick, which is why the save after it still works. Once
// that save has succeeded, "Back" leaves without a question.
test('asks before unsaved ticks are lost, and only then', async () => {
  const app = await openChecklist();
  fireEvent.press(await box('Lunch'));
  await press('Back');
  expect(screen.getByText('That will discard all your updates.')).toBeVisible();
  await press('No');
  await press('Save Your Progress');
  await app.reply('POST /checklist/answer', ok);
  await press('Close');
  await press('Back');
  expect(screen.queryByText('That will discard all your updates.')).toBeNull();
});

// Either condition is enough for the lock: the first case is still a new joiner, and the second is
// still in progress.
test.each([
  ['has been sent', { status: 'COMPLETE' }],
  ['belongs to somebody who came long ago', { isNewJoiner: false }],
])('a checklist that %s cannot be changed', async (_, more) => {
  await openChecklist(more);
  expect(await box('Lunch')).toBeDisabled();
  expect(await button('Save Your Progress')).toBeDisabled();
});

test('the highest layer has no checklist', async () => {
  const app = await openChecklist({}, 'Layer 0');
  expect(screen.getByText('Direct Leader: Rizky')).toBeVisible();
  expect(screen.queryByText(/Progress/)).toBeNull();
  expect(app.sent.join()).not.toContain(LOAD);
});

// Done and ready differ in the second case: a percentage of 100 makes the section done, but the
// item "b" without a tick still holds back the submission. An empty checklist passes both checks,
// a missing one neither.
test.each([
  { items: [item('a', true)], done: true, ready: true },
  { items: [item('a', true), item('b')], percentage: 100, done: true, ready: false },
  { items: [], done: true, ready: true },
  { items: undefined, done: false, ready: false },
])('a section like $items is done: $done, and ready for HR: $ready', ({ items, ...expected }) => {
  const section = { id: 's', percentage: expected.percentage, checklist: items };
  expect(isDone(section)).toBe(expected.done);
  expect(isAllTicked({ sections: [section] })).toBe(expected.ready);
});
