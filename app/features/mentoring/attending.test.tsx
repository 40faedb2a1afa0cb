/*
 * Runs the attendee's and mentor's screens in a started app and answers their backend requests by
 * hand. A test opens a stack of screens, presses what a user would press, and replies to each
 * awaited request with chosen data or an error. The order is part of the test: a reply has to
 * follow the press that causes its request, and checks placed between the two see the screen while
 * it still waits. The helpers below build the answers, and the clock is set to the same moment
 * before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { setClock } from '@/core/clock';
import { meetingRooms } from '@/features/meeting-rooms';
import { navigateToSelector } from '@/features/meeting-rooms/public';
import { openScreens, press, startApp } from '@/main/testing';

import { mentoring } from '.';
import type { SessionDetails } from './types';

const ok = { status: 200 };
/**
 * Lists are wrapped with a page number, unlike single sessions, which the tests answer with `data`
 * alone.
 */
const page = (data: unknown, pageNo = 1) => ({ ...ok, pageNo, data });

/**
 * Starts at 23:30 in a +07:00 zone, which is 16:30 UTC on the same day. A phone at +09:00 would
 * already show 6 March if the app converted the time. With 3 of 10 places taken, the session is
 * open unless a test overrides that.
 */
const row = (id: string, more: Partial<SessionDetails> = {}) => ({
  id,
  name: `Session ${id}`,
  userId: 'dimas',
  mentorName: 'Dimas',
  categoryName: 'data',
  startDatetime: '2026-03-05T23:30:00+07:00',
  image: 'cover',
  attendees: 'LIMITED',
  noAttendees: 10,
  noEnrollment: 3,
  ...more,
});
/**
 * `more` is spread last, so a test can replace any field, also with undefined. The mentor is
 * `dimas`, while the default user is `ayu`, so the user is a stranger to the session.
 */
const details = (id: string, more: Partial<SessionDetails> = {}) => ({
  ...row(id),
  endDatetime: '2026-03-06T00:30:00+07:00',
  keywords: [],
  sessionType: 'MENTORING',
  location: 'ONLINE',
  msTeamsLink: 'https://meet',
  mentor: { id: 'm1', userId: 'dimas', name: 'Dimas', sessions: 4 },
  ...more,
});
/**
 * Replies are matched by the beginning of the request: several tests leave out the query, and some
 * give just "POST".
 */
const ask = 'GET /cms/mentoring/session';

/**
 * Opens the search below the session, so that there is a screen to go back to. The expected
 * address depends on `isMentor`, so a request to the wrong one leaves the test without its answer.
 */
async function openSession(more?: Partial<SessionDetails>, isMentor = false, user = 'ayu') {
  const app = startApp([mentoring], { accessToken: 'first', id: user });
  await app.open(
    { name: 'SessionSearchContainer' },
    { name: 'SessionDetailsContainer', params: { id: 'a', isMentor } },
  );
  const path = isMentor ? 'GET /cms/mentoring/asmentor/session/a' : `${ask}/a`;
  await app.reply(path, { ...ok, data: details('a', more) });
  return app;
}

// At 09:00 the default session is still ahead, and the one in `started` began a minute ago.
beforeEach(() => setClock('2026-03-05T09:00'));

test('shows the sessions of a category, and then all of them again', async () => {
  const app = startApp([mentoring]);
  await app.open({ name: 'MentoringDashboardContainer' });
  await app.reply('GET /cms/mentoring/category?pageSize=0&pageNo=0&order=ASC', {
    ...ok,
    data: [{ id: 'c1', name: 'Leadership' }],
  });
  await app.reply(`${ask}?pageNo=1&pageSize=60&status=ACTIVE`, page([row('a')]));
  // The day does not depend on the phone's time zone.
  expect(screen.getByText('Start - 05/03/2026')).toBeVisible();
  // Shows `noEnrollment` over `noAttendees`.
  expect(screen.getByText('3/10')).toBeVisible();

  const choose = async (name: string) => {
    await press(/Class Category/);
    fireEvent.press(screen.getByText(name));
    await press('Continue');
  };
  // The chosen name is translated to its id, `c1`, in the request. Choosing "All" afterwards has
  // to drop the parameter altogether, not send it empty.
  await choose('Leadership');
  await app.reply(`${ask}?pageNo=1&pageSize=60&category=c1&status=ACTIVE`, page([]));
  expect(screen.getByText('No active sessions now')).toBeVisible();
  await choose('All');
  await app.reply(`${ask}?pageNo=1&pageSize=60&status=ACTIVE`, page([]));
  // Calls the handler directly in place of a pull gesture, and needs `act` because it updates
  // state outside `fireEvent`.
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await app.reply(`${ask}?pageNo=1&pageSize=60&status=ACTIVE`, page([row('b')]));
  expect(screen.getByText('Session b')).toBeVisible();
  expect(screen.getByText('Select category')).toBeVisible();
});

test('a retry loads the categories too, and a mentor without expertises is shown', async () => {
  const app = startApp([mentoring]);
  await app.open({ name: 'MentoringDashboardContainer' });
  // The null stands in a field that is otherwise a list; reading it without a check would break
  // the whole dashboard.
  const mentor = { id: 'm1', userId: 'dimas', name: 'Dimas', expertises: null, sessions: 4 };
  await app.reply('GET /cms/mentor/spotlight', { ...ok, data: [mentor] });
  expect(screen.getByText('4 Sessions')).toBeVisible();
  await app.reply('GET /cms/mentoring/category', { status: 500 });
  await app.reply(ask, { status: 500 });
  await press('OK');
  // One press has to repeat both failed requests. If only the sessions were loaded again, the
  // reply for the categories below would find no request.
  await press('Retry');
  await app.reply('GET /cms/mentoring/category', { ...ok, data: [{ id: 'c1', name: 'Data' }] });
  await press(/Class Category/);
  expect(screen.getByText('Data')).toBeVisible();
});

test('the next sign-in opens the dashboard again if the session expired there', async () => {
  // The destination is kept in the state of the meeting rooms, so that feature has to be started
  // too.
  const app = startApp([mentoring, meetingRooms]);
  await app.open({ name: 'MentoringDashboardContainer' });
  await app.reply('GET /cms/mentor/spotlight', { status: 401, errorCode: 11002 });
  expect(navigateToSelector(app.getState())).toBe('MentoringDashboardContainer');
});

test('each page keeps its own session when another one opens above it', async () => {
  // Three screens end up above the search: session a, its mentor, and session b. After two steps
  // back, the enrolment must go to a, although b was loaded last. State shared between the pages
  // would send it to b.
  const app = await openSession();
  await press('See profile');
  const mentor = { userId: 'dimas', name: 'Dimas', email: 'dimas@x', sessionInfo: [row('b')] };
  await app.reply('GET /cms/mentoring/asmentor/m1/session?pageNo=1&pageSize=20&status=ACTIVE', {
    ...page(mentor),
  });
  await press(/Session b/);
  await app.reply(`${ask}/b`, { ...ok, data: details('b') });
  await press('Back');
  await press('Back');
  await press('Enroll');
  await press('Yes');
  await app.reply('POST /cms/mentoring/mysession/a/enroll', ok);
  await app.reply(`${ask}/a`, { ...ok, data: details('a', { isEnrolled: true }) });
  expect(await screen.findByRole('button', { name: 'Unenroll' })).toBeEnabled();
});

// Each code is sent in answer to an enrolment, even 70012, which is about leaving, because both
// actions share one list of refusals.
test.each([
  [70008, 'You cannot enroll to your own session'],
  [70009, 'You have already enrolled to the session'],
  [70010, 'Sorry, the Session is full'],
  [70011, 'Sorry, the session is expired'],
  [70012, 'You are not enrolled to the session'],
])('a refusal with %s is explained, and the session reloads', async (errorCode, text) => {
  const app = await openSession();
  await press('Enroll');
  await press('Yes');
  await app.reply('POST', { status: 400, errorCode });
  expect(await screen.findByText(text)).toBeVisible();
  // Expects a fresh request after the refusal, since the refusal shows that the screen was out of
  // date.
  await app.reply(`${ask}/a`, { ...ok, data: details('a') });
});

test('offers to leave a session after enrolling, even if the reload fails', async () => {
  // Nobody has enrolled before.
  const app = await openSession({ noEnrollment: undefined });
  await press('Enroll');
  await press('Yes');
  await app.reply('POST', ok);
  // Checked before the reload is answered: the button changes on the success of the enrolment
  // alone.
  expect(await screen.findByRole('button', { name: 'Unenroll' })).toBeVisible();
  await app.reply(`${ask}/a`, { status: 500 });
  expect(await screen.findByRole('button', { name: 'Unenroll' })).toBeEnabled();
  // The missing number counts as 0, and the user's own enrolment makes it 1. The failed reload
  // must not take that back.
  expect(screen.getByText('1/10')).toBeVisible();
});

// Starts with 10 of 10 places taken. Leaving has to lower the count to 9 on the screen itself,
// because the reload fails; otherwise the session would still look full and Enroll would stay
// disabled.
test('whoever has left a full session can come back, even if the reload fails', async () => {
  const app = await openSession({ isEnrolled: true, noEnrollment: 10 });
  await press('Unenroll');
  await press('Yes');
  await app.reply('POST', ok);
  await app.reply(`${ask}/a`, { status: 500 });
  expect(await screen.findByRole('button', { name: 'Enroll' })).toBeEnabled();
});

test('leaves a session that no longer exists', async () => {
  const app = await openSession();
  await press('Enroll');
  await press('Yes');
  await app.reply('POST', { status: 400, errorCode: 70007 });
  expect(await screen.findByText('Session not found')).toBeVisible();
  // The details have to disappear as well, not just be covered by the message.
  expect(screen.queryByText('Session description')).toBeNull();
});

/**
 * A closed coaching session is open to its invitee alone; the table below tries it with and
 * without `isInvitee`.
 */
const closed = { sessionType: 'COACHING', classType: 'CLOSE' } as const;
const started = { startDatetime: '2026-03-05 08:59:00' };

// Each row gives the changes to the default session, the expected button and whether it can be
// pressed. A full session blocks newcomers but not those who want to leave, and a start in the
// past blocks both. Without a limit, 0 of 0 places must not count as full.
test.each<[string, Partial<SessionDetails>, string, boolean]>([
  ['with free places', {}, 'Enroll', true],
  ['that is full', { noEnrollment: 10 }, 'Enroll', false],
  ['without a limit', { attendees: 'UNLIMITED', noAttendees: 0, noEnrollment: 0 }, 'Enroll', true],
  ['that has started', started, 'Enroll', false],
  ['for somebody else', closed, 'Enroll', false],
  ['for the user alone', { ...closed, isInvitee: true }, 'Enroll', true],
  ['the user is enrolled in', { isEnrolled: true, noEnrollment: 10 }, 'Unenroll', true],
  ['the user took part in', { isEnrolled: true, ...started }, 'Unenroll', false],
])('a session %s', async (_, more, button, isPossible) => {
  await openSession(more);
  // The disabled state is part of the query, so a button with the right name in the wrong state is
  // not found.
  expect(screen.getByRole('button', { name: button, disabled: !isPossible })).toBeVisible();
  // The meeting link depends on enrolment alone: it stays visible to a participant after the start
  // and hidden from others even when places are free.
  expect(!!screen.queryByText('https://meet')).toBe(!!more.isEnrolled);
});

test('mentors cannot enrol in their own session, but see who is enrolled', async () => {
  // The user's id equals the session's `userId`, but `isMentor` is false. The app therefore has to
  // recognise the owner from the data, even when the session was opened through the ordinary
  // address.
  const app = await openSession({}, false, 'dimas');
  expect(screen.getByRole('button', { name: 'Enroll' })).toBeDisabled();
  expect(screen.queryByText('See profile')).toBeNull();
  await press(/3\/10/);
  const people = [{ userId: 'ayu', name: 'Ayu' }];
  await app.reply(`${ask}/a/attendees?pageNo=1&pageSize=10`, {
    ...ok,
    data: { attendeeProfiles: people },
  });
  expect(screen.getByText('Attendees 3/10')).toBeVisible();
  expect(screen.getByText('Ayu')).toBeVisible();
});

// Expected buttons by case: a coaching session without a link offers neither copying nor editing,
// and a session that has started offers nothing.
test.each<[string, Partial<SessionDetails>, string[]]>([
  ['mentoring', {}, ['Copy Link', 'Cancel Session', 'Edit Session']],
  ['coaching', { sessionType: 'COACHING', msTeamsLink: '' }, ['Cancel Session']],
  ['what has started', started, []],
])('mentors can change %s', async (_, more, buttons) => {
  await openSession(more, true, 'dimas');
  // Filtering a fixed list keeps its order, so the comparison does not depend on where the buttons
  // are on the screen.
  const found = ['Copy Link', 'Cancel Session', 'Edit Session'].filter((name) =>
    screen.queryByRole('button', { name }),
  );
  expect(found).toEqual(buttons);
});

test('a user without sessions sees an empty list, not a failed one', async () => {
  const app = startApp([mentoring]);
  await app.open({ name: 'StudentProfileContainer' });
  // The backend refuses with this code when there are no sessions, so a 400 has to end as an empty
  // list here.
  const refusal = { status: 400, errorCode: 70005 };
  await app.reply('GET /cms/mentoring/mysession?pageNo=1&pageSize=10&status=ACTIVE', refusal);
  expect(screen.getByText('No upcoming sessions')).toBeVisible();
});

test('a session that its mentor has cancelled leads back to the list, which reloads', async () => {
  const app = startApp([mentoring], { accessToken: 'first', id: 'ayu' });
  await app.open({ name: 'StudentProfileContainer' });
  const list = 'GET /cms/mentoring/mysession?pageNo=1&pageSize=10&status=ACTIVE';
  // The attendee's list names the title `sessionName`, so the helper's `name` is moved there to
  // imitate that answer.
  const { name: sessionName, ...enrolled } = row('a');
  await app.reply(list, page([{ ...enrolled, sessionName }]));
  await press(/Session a/);
  await app.reply(`${ask}/a`, { status: 400, errorCode: 70007 });
  expect(await screen.findByText('Session not found')).toBeVisible();
  // More than one Back button can be on the screen at this point; the last one found is pressed.
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1)!);
  // Succeeds only if the list asks again. The vanished session marked the data as stale, and
  // without that the cancelled session would stay in the list.
  await app.reply(list, page([]));
  expect(await screen.findByText('No upcoming sessions')).toBeVisible();
});

test('Back closes no form below a dashboard that a notification has opened', async () => {
  await startApp([mentoring]).open(
    { name: 'CreateSessionContainer' },
    { name: 'MentoringDashboardContainer', params: { fromNotification: true } },
  );
  await press('Back');
  // Comparing the whole stack shows both that the dashboard has closed and that the form below is
  // still open.
  expect(openScreens()).toEqual(['CreateSessionContainer']);
});
