/*
 * Plays through the quiz feature as a user would: from the list over the details and the questions
 * to the result or the ranking. The backend is played by app.reply, which answers a request named
 * by its method and path, while app.sent and app.bodies show what the app has sent. openDetails
 * and join bring a test to its starting point, and setClock decides what time the phone shows.
 * Many tests end on the text "Quiz", by which they recognise the list.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { setClock } from '@/core/clock';
import { navigateToQuizList } from '@/core/navigation/destinations';
import { goBack, pressBack, resetTo } from '@/core/navigation/navigation';
import { hideCustomAlert, showCustomAlert } from '@/core/overlay-actions';
import { requestLogout, resetToken, saveTokens } from '@/core/session/session-actions';
import { ErrorBoundary } from '@/main/ErrorBoundary';
import { FailedScreen } from '@/main/FailedScreen';
import { openScreens, press, startApp } from '@/main/testing';

import { quiz } from '.';
import { setQuizStartTime } from './actions';
import { getFormattedQuizQuestions } from './attempt';
import {
  navigateToQuizDetails,
  navigateToQuizLeaderboard,
  navigateToQuizQuestions,
} from './routes';
import QuizQuestionContainer from './screens/QuizQuestionContainer';
import type { QuizTimeInfo } from './types';

const DETAILS = 'GET /cms/quiz/office?myquiz=true';
const START = 'POST /cms/quiz/office/start';
const ANSWER = 'POST /cms/quiz/office/answer';
const TABS = 'GET /cms/quiz/count-status';
/**
 * The body of a successful answer. This status is part of the body; the HTTP status is a separate
 * argument of app.reply.
 */
const good = (data?: unknown) => ({ status: 200, data });

/**
 * The answers are listed against their orderNo, so a test can notice if they are not sorted.
 */
const question = (id: string, orderNo: number) => ({
  id,
  question: `Question ${id}?`,
  orderNo,
  answers: [
    { id: `${id}-no`, answer: 'No', orderNo: 2 },
    { id: `${id}-yes`, answer: 'Yes', orderNo: 1 },
  ],
});
/**
 * Question b comes first in the array but second by orderNo, so the quiz must begin with a.
 */
const office = {
  id: 'office',
  name: 'Know Your Office',
  duration: '00:10:00',
  questions: [question('b', 2), question('a', 1)],
};

/**
 * Signs in as ayu at nine o'clock and opens the details on top of the list, so that there is a
 * list to go back to. The details request is answered before the test goes on.
 */
async function openDetails(details: object = office) {
  setClock('2026-03-05T09:00:00+07:00');
  const app = startApp([quiz], { accessToken: 'first', id: 'ayu', name: 'Ayu' });
  await app.open(
    { name: 'QuizListContainer' },
    { name: 'QuizDetailsContainer', params: { id: 'office' } },
  );
  await app.reply(DETAILS, good(details));
  return app;
}

/**
 * Goes on from the details to the first question. The empty timeInfo stands for an attempt without
 * a time limit.
 */
async function join(timeInfo: QuizTimeInfo = {}, details?: object) {
  const app = await openDetails(details);
  await press('Join Quiz');
  await app.reply(START, good(timeInfo));
  return app;
}

const begun = { ...office, myStatus: 'started' };
/** Continues an attempt whose time is already up. */
const joinLate = () => join({ expiredTime: '2026-03-05T08:59:00+07:00' }, begun);

/**
 * Compares only the beginning of each entry, so whatever follows the path does not matter.
 */
const sentTo = (app: { sent: string[] }, line: string) =>
  app.sent.filter((each) => each.startsWith(line)).length;
/**
 * Gives null instead of throwing if the answer is not on the screen, so tests can also check that
 * it is gone.
 */
const yes = () => screen.queryByRole('radio', { name: 'Yes' });

test('asks the questions in order, sends the last choices, and shows the result', async () => {
  const app = await join({ expiredTime: '2026-03-05T09:10:00+07:00' });
  expect(await screen.findByText('Question a?')).toBeVisible();
  // No answer is chosen yet, and the quiz does not go on without one.
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: 'No' }));
  // The second choice replaces the first, which is why a-yes is expected in the body below.
  fireEvent.press(screen.getByRole('radio', { name: 'Yes' }));
  await press('Next');
  fireEvent.press(screen.getByRole('radio', { name: 'No' }));
  const finish = screen.getByRole('button', { name: 'Finish' });
  fireEvent.press(finish);
  // A second press before the answer arrives must not submit again; the count of 1 below checks
  // this.
  fireEvent.press(finish);
  await app.reply(ANSWER, good({ correctAnswer: 1, totalPoint: 1250 }));
  expect(sentTo(app, ANSWER)).toBe(1);
  expect(app.bodies.at(-1)).toEqual({
    answers: [
      { questionId: 'a', answerId: 'a-yes' },
      { questionId: 'b', answerId: 'b-no' },
    ],
  });
  expect(await screen.findByText('1250')).toBeVisible();
  expect(screen.getByText('1 of 2 Questions')).toBeVisible();

  await press('See Leaderboard');
  // The participant has no totalPoint, so the row must read "0 PTS". The status 'live' brings the
  // text that the ranking still changes.
  await app.reply(
    'GET /cms/quiz/office/leaderboard',
    good({ status: 'live', users: [{ userId: 'dimas' }] }),
  );
  expect(await screen.findByText(/ranking on this leaderboard is still changing/)).toBeVisible();
  expect(screen.getByText(/0 PTS/)).toBeVisible();
  // The question and the details were closed on the way to the ranking, so one step back reaches
  // the list.
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(await screen.findByText('Quiz')).toBeVisible();
});

test('continues with the first open question after the user has left by the back key', async () => {
  const app = await join();
  fireEvent.press(await screen.findByRole('radio', { name: 'Yes' }));
  // The back key leaves without a question and without giving up, so the choice for question a
  // stays stored.
  act(() => void pressBack());
  await press('Join Quiz');
  await app.reply(START, good({}));
  expect(await screen.findByText('Question b?')).toBeVisible();
  fireEvent.press(screen.getByRole('radio', { name: 'Yes' }));
  await press('Finish');
  // The first answer was chosen before leaving and must still be part of what is sent.
  expect(app.bodies.at(-1)).toMatchObject({ answers: [{ answerId: 'a-yes' }, {}] });
});

test('an attempt whose time is up is sent at once', async () => {
  const app = await joinLate();
  await app.reply(ANSWER, good({ correctAnswer: 0, totalPoint: 0 }));
  // Questions without a choice are left out of the body, so nothing chosen gives an empty array.
  expect(app.bodies.at(-1)).toEqual({ answers: [] });
  expect((await screen.findAllByText('Quiz Time is Over'))[0]).toBeVisible();
  await press('Back to Quiz List');
  // Counted again after leaving the result, so that a second submission on the way out would show.
  expect(sentTo(app, ANSWER)).toBe(1);
});

/** What the backend's clock shows at nine. */
const AT_NINE = { Date: 'Thu, 05 Mar 2026 02:00:00 GMT' };

// The columns are a name, the phone's time at the request, its time at the answer, and the minutes
// expected. The limit ends at 09:04:30 and the backend says nine, so 4:30 remain. A phone at 09:12
// is 12 minutes ahead, which moves the end to 09:16:30 on its clock. In the last two rows the
// backend's time matches one edge of the call, so the phone's clock counts as right: at 09:02 only
// 2:30 remain.
test.each([
  ['right', '09:00:00', '09:00:00', /^04m/],
  ['fast', '09:12:00', '09:12:00', /^04m/],
  ['slow', '08:48:00', '08:48:00', /^04m/],
  ['right, and the answer comes late,', '09:00:00', '09:02:00', /^02m/],
  ['right, and the call arrives late,', '08:58:00', '09:00:00', /^04m/],
])('the time limit is right on a phone whose clock is %s', async (...given) => {
  const [, asked, answered, left] = given;
  const app = await openDetails(begun);
  setClock(`2026-03-05T${asked}+07:00`);
  await press('Join Quiz');
  setClock(`2026-03-05T${answered}+07:00`);
  await app.reply(START, good({ expiredTime: '2026-03-05T09:04:30+07:00' }), 200, AT_NINE);
  expect(await screen.findByText(left, undefined, { timeout: 3000 })).toBeVisible();
  // On the fast phone, 09:04:30 already seems past. Without the correction the attempt would be
  // submitted at once.
  expect(sentTo(app, ANSWER)).toBe(0);
});

// The phone shows 09:12 when the backend says nine, so the end at 09:09:30 becomes 09:21:30 on the
// phone, and 9:30 remain. The first start fails with a 502, so the clock can be compared only when
// the attempt is continued.
test('a fast clock takes no time away, even if the answer to the start was lost', async () => {
  const app = await openDetails();
  setClock('2026-03-05T09:12:00+07:00');
  await press('Join Quiz');
  await app.reply(START, 'broken', 502);
  await press('OK');
  // The previous page has reloaded, too.
  await app.reply(DETAILS, good(begun));
  act(() => navigateToQuizDetails({ id: 'office' }));
  await app.reply(DETAILS, good(begun));
  await press('Join Quiz');
  await app.reply(START, good({ expiredTime: '2026-03-05T09:09:30+07:00' }), 200, AT_NINE);
  expect(await screen.findByText(/^09m/, undefined, { timeout: 3000 })).toBeVisible();
  expect(sentTo(app, ANSWER)).toBe(0);
});

// A text that is no date must neither end the attempt nor show a broken countdown.
test('an invalid time limit counts as none', async () => {
  const app = await join({ expiredTime: 'soon' });
  expect(await screen.findByText('No Time Limit')).toBeVisible();
  expect(sentTo(app, ANSWER)).toBe(0);
});

// The attempt is submitted while another ranking lies on top. The refusal must remove the question
// and the details below it, but not the screen that the user is looking at.
test('a time that runs out under another screen leaves that one open', async () => {
  const app = await joinLate();
  act(() => navigateToQuizLeaderboard({ quizData: { id: 'other', name: 'Other' } }));
  await app.reply(ANSWER, { status: 400, errorCode: 100002 });
  expect(openScreens()).toEqual(['QuizListContainer', 'QuizLeaderboardContainer']);
});

// The result must not pop up over an unrelated screen, nor get lost: it appears after goBack.
test('a result waits until the user comes back from another screen', async () => {
  const app = await joinLate();
  act(() => navigateToQuizLeaderboard({ quizData: { id: 'other', name: 'Other' } }));
  await app.reply(ANSWER, good({ correctAnswer: 1, totalPoint: 77 }));
  expect(screen.queryByText('77')).toBeNull();
  act(() => void goBack());
  expect(await screen.findByText('77')).toBeVisible();
});

// The alert about the network holds the place when the result arrives. Hiding it must bring the
// result up rather than drop it.
test('the result is shown again when the connection is back', async () => {
  const app = await joinLate();
  app.dispatch(showCustomAlert({ type: 'NO_NETWORK', title: 'No Internet' }));
  await app.reply(ANSWER, good({ correctAnswer: 1, totalPoint: 77 }));
  expect(screen.queryByText('77')).toBeNull();
  app.dispatch(hideCustomAlert());
  expect(await screen.findByText('77')).toBeVisible();
});

// The first two refusals have a text of their own, and anything else gets the general one. In all
// cases the choices must survive, so that a later attempt can send them.
test.each([
  ['an ended quiz', { status: 400, errorCode: 100002 }, /quiz already ended/],
  ['a quiz that is gone', { status: 400, errorCode: 100010 }, /no longer available/],
  ['any other failure', { status: 500 }, /there seems be some problem/],
])('after %s the answers do not count as sent', async (_, refusal, text) => {
  const app = await join();
  fireEvent.press(await screen.findByRole('radio', { name: 'Yes' }));
  await press('Next');
  fireEvent.press(screen.getByRole('radio', { name: 'Yes' }));
  await press('Finish');
  await app.reply(ANSWER, refusal);
  expect((await screen.findAllByText(text))[0]).toBeVisible();
  await press(/OK|Back to Quiz List/);
  expect(await screen.findByText('Quiz')).toBeVisible();

  act(() => navigateToQuizDetails({ id: 'office' }));
  await app.reply(DETAILS, good(office));
  await press('Join Quiz');
  await app.reply(START, good({}));
  // Both questions have an answer by now, so the quiz opens at the last one, with its choice still
  // marked.
  expect(await screen.findByText('Question b?')).toBeVisible();
  expect(yes()).toBeChecked();
});

// The first three codes have their own text, while 100099 stands for a code without one. The way
// out is the same for all four.
test.each([
  [100011, /Quota is Full/],
  [100002, /quiz already ended/],
  [100010, /no longer available/],
  [100099, /there seems be some problem/],
])('a start refused with %s leads back to the list', async (errorCode, text) => {
  const app = await openDetails();
  await press('Join Quiz');
  await app.reply(START, { status: 400, errorCode });
  expect((await screen.findAllByText(text))[0]).toBeVisible();
  await press(/OK|Back to Quiz List/);
  expect(await screen.findByText('Quiz')).toBeVisible();
});

// The button of the refusal's alert normally leads to the list. Here another alert takes its
// place, so the question has to close without that button being pressed.
test('a refusal closes the question even if another alert replaces its own', async () => {
  const app = await joinLate();
  app.dispatch(showCustomAlert({ type: 'NO_NETWORK', title: 'No Internet' }));
  await app.reply(ANSWER, { status: 400, errorCode: 100002 });
  app.dispatch(hideCustomAlert());
  expect(await screen.findByText('Quiz')).toBeVisible();
});

test('nothing is submitted if the time runs out while the user gives up', async () => {
  const app = await join({ expiredTime: '2026-03-05T09:10:00+07:00' });
  await press('Give Up');
  await press('Yes, Give Up The Quiz');
  // The time runs out while the request to give up is still open. Submitting now would turn the
  // attempt that the user gave up into a played one.
  setClock('2026-03-05T09:11:00+07:00');
  // Proves that the countdown has reached zero, as the check for no submission would otherwise
  // mean nothing. Hidden elements are included because the header may be covered at this moment.
  await screen.findByText('00m : 00s', { includeHiddenElements: true }, { timeout: 3000 });
  await app.reply('POST /cms/quiz/office/giveup', good());
  expect(await screen.findByText('Quiz')).toBeVisible();
  expect(sentTo(app, ANSWER)).toBe(0);
});

// The arrow in the header leads to the same alert as the button for giving up. How the back key
// leaves is covered by the test that continues with the first open question.
test('the arrow asks before giving up, the back key does not', async () => {
  const app = await join();
  await screen.findByText('Question a?');
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await press('Yes, Give Up The Quiz');
  await app.reply('POST /cms/quiz/office/giveup', good());
  expect(await screen.findByText('Quiz')).toBeVisible();
});

test('the answers are kept after an expired session, but not for another user', async () => {
  const app = await join();
  fireEvent.press(await screen.findByRole('radio', { name: 'Yes' }));
  // An expired session resets the token without a logout. Signing in again with the same id finds
  // the answers, while another id must not see them.
  app.dispatch(resetToken(), saveTokens({ id: 'ayu', accessToken: 'second' }));
  expect(yes()).toBeChecked();
  app.dispatch(resetToken(), saveTokens({ id: 'dimas', accessToken: 'third' }));
  expect(yes()).toBeNull();
});

test('logging out forgets the answers', async () => {
  const app = await join();
  fireEvent.press(await screen.findByRole('radio', { name: 'Yes' }));
  // Unlike the reset of a token, a logout that the user asks for removes the answers at once.
  app.dispatch(requestLogout());
  expect(yes()).toBeNull();
});

test('whoever has answers that crash the screen gets out by a retry', async () => {
  // React reports the expected crash through console.error, so it is silenced for this test and
  // restored at the end.
  const complain = jest.spyOn(console, 'error').mockReturnValue();
  const app = startApp([quiz]);
  await app.workersReady();
  // As an earlier version of the app may have stored them.
  const quizQuestions = [{ ...question('a', 1), answers: undefined }] as never;
  // Puts the broken attempt straight into the store, because a normal start would format the
  // questions first. Without answers, drawing the question throws.
  app.dispatch(setQuizStartTime({ id: 'office', name: '', quizQuestions, timeInfo: {} }));
  app.show(
    <ErrorBoundary fallback={FailedScreen}>
      <QuizQuestionContainer route={{ params: { id: 'office' } }} />
    </ErrorBoundary>,
  );
  // The retry must not run into the same crash again, but offer a way back to the list.
  await press('Retry');
  expect(await screen.findByRole('button', { name: 'Back to Quiz List' })).toBeVisible();
  complain.mockRestore();
});

// The question lies below the list. Going back from the list drops the attempt, while a reset for
// the sign-in or a jump to the question keeps it, so the text of question a is still there.
test.each([
  ['forgets a half-answered quiz', goBack, false],
  ['for the sign-in keeps it', resetTo('QuizQuestionContainer'), true],
  ['for a push message keeps it', navigateToQuizQuestions, true],
])('leaving the list %s', async (_, leave, isKept) => {
  const app = startApp([quiz]);
  const params = { id: 'office' };
  await app.open({ name: 'QuizQuestionContainer', params }, { name: 'QuizListContainer' });
  const quizQuestions = getFormattedQuizQuestions(office.questions);
  app.dispatch(setQuizStartTime({ ...params, name: '', quizQuestions, timeInfo: {} }));
  // All three ways are called with the same params; goBack has no need of them, the other two use
  // them to name the quiz.
  act(() => void leave(params));
  expect(screen.queryByText('Question a?') !== null).toBe(isKept);
});

// The details say 'ended', which rules out joining, so the page offers the ranking in place of the
// start button.
test('a quiz that was played on another phone leads to its ranking', async () => {
  const app = await openDetails({ ...office, myStatus: 'ended' });
  expect(screen.queryByRole('button', { name: 'Join Quiz' })).toBeNull();
  await press('See Leaderboard');
  await app.reply('GET /cms/quiz/office/leaderboard', good({ status: 'live', users: [] }));
  await press('Back to Quiz List');
  expect(await screen.findByText('Quiz')).toBeVisible();
});

test('loads no quizzes before the tabs are there', async () => {
  const app = startApp([quiz]);
  await app.open({ name: 'QuizListContainer' });
  await app.reply(TABS, { status: 500 });
  await press('OK');
  await press('Retry');
  // The tabs have failed once and are being loaded again. Until they arrive, no list may be
  // requested.
  expect(app.sent.join()).not.toMatch('myquiz');
  // A tab with the count 0 still loads its list, which then shows the text for an empty one.
  await app.reply(TABS, good([{ status: 'ONGOING', value: 0 }]));
  await app.reply('GET /cms/quiz/myquiz?pageNo=1&pageSize=10&status=ONGOING', good([]));
  expect(screen.getByText('No ongoing quiz right now')).toBeVisible();
});

test('the list reloads when one of its quizzes no longer exists', async () => {
  const LIST = 'GET /cms/quiz/myquiz?pageNo=1&pageSize=10&status=ONGOING';
  const app = startApp([quiz]);
  await app.open({ name: 'QuizListContainer' });
  await app.reply(TABS, good([{ status: 'ONGOING', value: 1 }]));
  await app.reply(LIST, good([office]));
  await press(/Know Your Office/);
  // The quiz was in the list but is gone when its details are asked for. Returning must load the
  // list again, or the user could tap the same dead entry.
  await app.reply(DETAILS, { status: 400, errorCode: 100010 });
  await press('Back to Quiz List');
  await app.reply(LIST, good([]));
  expect(await screen.findByText('No ongoing quiz right now')).toBeVisible();
});

// Opening the list with a quizId goes straight on to the details.
test('opens the quiz that a link names', async () => {
  const app = startApp([quiz]);
  await app.open({ name: 'QuizListContainer', params: { quizId: 'office' } });
  await app.reply(DETAILS, good(office));
  expect(await screen.findByText('2 Questions')).toBeVisible();
  expect(sentTo(app, DETAILS)).toBe(1);
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' })[0]);
  // Going back to the list must not follow the same quizId again, or the user could never leave
  // the details.
  expect(sentTo(app, DETAILS)).toBe(1);
  // A new link to the same quiz has to work, although its quizId equals the one already used.
  act(() => navigateToQuizList({ quizId: 'office' }));
  await app.reply(DETAILS, good(office));
  expect(await screen.findByText('2 Questions')).toBeVisible();
});
