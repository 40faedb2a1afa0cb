/*
 * Tests mentoring from the side of those who attend, and what a cancellation does to a room. The
 * first test enrols in a session and leaves it again, the second searches for sessions and
 * mentors. The third looks at a room's day, cancels the session held there, and looks once more.
 */
import { expect, press, test } from './fixtures';

test('finds a session by its category, looks at the mentor, enrols and leaves again', async ({
  page,
  open,
  context,
}) => {
  // Reading the clipboard from the page needs this permission, and the copied link is checked that
  // way further down.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // Needs both the title and the mentor's name in one button. The locator serves twice, on the
  // dashboard and later in the "Mentee" list.
  const session = page.getByRole('button', { name: /Your First Hundred Days.*Bambang/ });
  await open('MentoringDashboardContainer');
  await page.getByRole('button', { name: 'Class Category' }).click();
  // One press of the arrow moves the wheel on by one entry, so the category chosen depends on the
  // order of the entries.
  await page.getByRole('spinbutton', { name: 'Class Category' }).press('ArrowDown');
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: /5G in Plain Words/ })).toBeHidden();
  await session.click();

  await press(page, 'See profile');
  await expect(page.getByText('bambang@example.com')).toBeVisible();
  await page.getByRole('button', { name: /Delegating Without Losing Sight/ }).click();
  await expect(page.getByRole('heading', { name: /Delegating/ })).toBeVisible();
  // Two steps back: from the other session to the mentor's profile, and from there to the session
  // first opened.
  await press(page, 'Back');
  await press(page, 'Back');

  await expect(page.getByRole('heading', { name: /First Hundred Days/ })).toBeVisible();
  await press(page, 'Enroll');
  await press(page, 'Yes');
  await expect(page.getByText('Successfully enrolled to this session')).toBeVisible();
  await expect(page.getByText('7/9')).toBeVisible();
  await press(page, 'Copy Link');
  await expect(page.getByText('Copied to clipboard successfully')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^https:\/\/meetings/);
  await press(page, 'Back');

  await press(page, 'Mentee');
  await session.click();
  await press(page, 'Unenroll');
  await press(page, 'Yes');
  await expect(page.getByText('Successfully unenrolled from this session')).toBeVisible();
  await press(page, 'Back');
  // Another session is awaited first, so that the missing one is looked for in a list that has
  // loaded.
  await expect(page.getByRole('button', { name: /Internal Interview/ })).toBeVisible();
  await expect(session).toBeHidden();
});

test('searches for sessions and mentors', async ({ page, open }) => {
  await open('SessionSearchContainer');
  const keyword = page.getByRole('searchbox');
  await expect(keyword).toBeFocused();
  await expect(page.getByRole('button', { name: 'Session' })).toBeDisabled();
  // Typed without naming a field, so the text goes to whatever has the focus. That is why the
  // search field had to have it from the start.
  await page.keyboard.type('radio');
  await press(page, 'Session');
  await expect(page.getByRole('heading', { name: /^Found \d+ result$/ })).toBeVisible();
  // Where several search fields are in the page, an action on the bare locator would fail, so the
  // last one is taken.
  await keyword.last().fill('no such thing');
  await expect(page.getByText('we cannot find any session')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Mentor');
  await page.getByRole('button', { name: /Rizky Maulana/ }).click();
  await expect(page.getByText('rizky@example.com')).toBeVisible();
});

test('a cancelled session gives its room back', async ({ page, open }) => {
  const room = {
    roomID: 'toba',
    name: 'Toba',
    search: {
      selectedType: 'INTERNAL' as const,
      date: '2026-03-05',
      building: { id: 'tower', name: 'Kivo Belora Tower' },
    },
  };
  const params = { id: 'coaching-siti', isMentor: true };
  await open('MeetingRoomDetailContainer', { as: 'siti', params: room });
  await expect(page.getByText('Career Coaching').first()).toBeVisible();
  await open('SessionDetailsContainer', { as: 'siti', params });
  await press(page, 'Cancel Session');
  // The answer to the DELETE has to be in before the room is opened again, or the room could still
  // show the session. The wait is set up before "Yes" sends the request.
  const cancelled = page.waitForResponse((reply) => reply.request().method() === 'DELETE');
  await press(page, 'Yes');
  await cancelled;
  await open('MeetingRoomDetailContainer', { as: 'siti', params: room });
  // The freed slot appears first, which proves that the day has loaded before the session is
  // checked to be gone.
  await expect(page.getByText('11:00 - 12:00')).toBeVisible();
  await expect(page.getByText('Career Coaching')).toBeHidden();
});
