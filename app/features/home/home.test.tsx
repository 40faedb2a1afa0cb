/*
 * Runs home inside a started app whose backend, connection, links, permissions and push messages
 * are under the control of the tests. A test opens home, answers the pending requests one by one
 * with app.reply, and then checks the screen, the requests in app.sent, the places in app.visited
 * or the store. Most of the setup is in openHome, which renders the container directly. Tests that
 * leave home and come back use app.open instead. Requests without a reply simply stay pending, so
 * the order of the replies is part of what a test describes.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { act } from 'react';
import { RefreshControl } from 'react-native';

import { markStale, reloadShown } from '@/core/loading/data-version';
import { navigateToMyPoints, navigateToNotifications } from '@/core/navigation/destinations';
import { goBack } from '@/core/navigation/navigation';
import { setLoading, showBottomSheet, showCustomAlert } from '@/core/overlay-actions';
import {
  changeSelectedLanguage,
  pushTokenSent,
  saveBirthdayInfo,
  saveProfile,
  setDeepLinkUrl,
  type Person,
  type Tokens,
} from '@/core/session/session-actions';
import { auctions } from '@/features/auctions';
import { meetingRooms } from '@/features/meeting-rooms';
import { mentoring } from '@/features/mentoring';
import { news } from '@/features/news';
import { notifications } from '@/features/notifications';
import { points } from '@/features/points';
import { press, startApp } from '@/main/testing';
import { setOnline } from '@/platform/connectivity/fake';
import { arriveBy } from '@/platform/links/fake';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';
import { changePushToken, tapPushMessage } from '@/platform/push/fake';
import { getErtType } from '@/today/actions';

import { home } from '.';
import HomeStackContainer from './screens/HomeStackContainer';

const features = [home, meetingRooms, mentoring, news, notifications, points, auctions];
/**
 * The stored profile in several tests. Its roles matter where a fresh profile is compared with it,
 * and its name shows whether the user is still signed in.
 */
const ayu: Person = { id: 'ayu', userType: 'AzureUser', name: 'Ayu Lestari', roles: ['A', 'B'] };
/**
 * The backend's own status is part of the body. A failure of the transport is given separately, as
 * the third argument of app.reply.
 */
const good = (data?: unknown) => ({ status: 200, data });
/**
 * The menu path is requested in two ways, with this query for the features on home and without it
 * for the menu. Tests that answer both answer this one first, so that the shorter 'GET
 * /user/myMenu' then meets the other request.
 */
const FEATURES = 'GET /user/myMenu?channel=MOBILE&feature=true';
/**
 * The fields in 'more' are spread last and win over the defaults: entry('10', { seqNo: 10 }) has
 * the seqNo 10 instead of 1.
 */
const entry = (ID: string, more?: object) => ({
  ...{ ID, nameEN: ID, nameID: ID, status: 1, seqNo: 1 },
  ...more,
});

/**
 * Drops the method and the query: 'GET /user/myMenu?channel=MOBILE' becomes '/user/myMenu'. A line
 * that does not fit the pattern gives undefined.
 */
const pathsOf = (sent: string[]) =>
  sent.map((line) => /\S+ (?:http\S*)?(\/[^ ?]*)/.exec(line)?.[1]);

/**
 * The order matters: the workers must be listening before 'prepare' dispatches, and 'prepare' must
 * be done before home renders, so that home finds the prepared state at its first render. By
 * default the user is an employee with nothing else stored.
 */
async function openHome(
  tokens: Tokens = { accessToken: 'first', userType: 'AzureUser' },
  prepare: (app: ReturnType<typeof startApp>) => void = () => undefined,
) {
  const app = startApp(features, tokens);
  await app.workersReady();
  prepare(app);
  app.show(<HomeStackContainer route={{ params: undefined }} />);
  // Registering for push messages ends a moment later.
  await act(async () => undefined);
  return app;
}

// Clears the recorded calls, which some tests count, but keeps the fakes' behaviour. Values queued
// with a 'Once' method survive this too, so a test should use up what it queues.
beforeEach(() => void jest.clearAllMocks());

// Nothing is answered here, so the test also shows that the later requests do not wait for replies
// to the earlier ones.
test('loads the profile first, then home from top to bottom, and the rest last', async () => {
  const { sent } = await openHome();
  const paths = pathsOf(sent);
  const order = [
    '/user/myInfo',
    '/cms/banner/myBanner/HOME',
    '/cms/article/latest',
    '/emarket/product',
    '/region/province',
  ];
  // The filter keeps the order of sending and any repetition, so a request that is early, late or
  // doubled fails the comparison.
  expect(paths.filter((each) => order.includes(each!))).toEqual(order);
  const others = [
    '/point/user',
    '/ert/config',
    '/form/config-home-page',
    '/cms/mentor/spotlight',
    '/myauction',
    '/ert/wfo/get-device',
    '/chat/dolphin/apiv1/graph/auth',
    '/user/firebasetoken',
  ];
  expect(paths).toEqual(expect.arrayContaining(others));
  // A set drops duplicates, so equal sizes mean that no request went out twice.
  expect(new Set(sent).size).toBe(sent.length);
});

const CALL_TREE = '/ert/health/myhealth';
const HYBRID = '/ert/working-status';
// A row holds a description, the mode from the configuration, the expected status, the reply and
// the path that is asked in this mode. A 400 counts as an answer, that nothing was submitted,
// while a 500 leaves the dash of an unknown status.
test.each<[string, boolean, string, object?, string?]>([
  ['a record', true, 'Submitted', good({ healthStatus: 'GOOD' }), CALL_TREE],
  ['a 400', true, 'Not submitted', { status: 400 }, CALL_TREE],
  ['a failure', true, '-', { status: 500 }, CALL_TREE],
  ['a submitted status', false, 'Submitted', good({ isSubmitted: true }), HYBRID],
  ['a 400', false, 'Not submitted', { status: 400 }, HYBRID],
])('after %s, with the call tree: %s, the status reads "%s"', async (...[, ...row]) => {
  // The description serves the title alone and has been dropped from the row by the leading comma
  // above.
  const [healthAssessment, line, reply, path] = row;
  const app = await openHome();
  // Looked up anew at each call and by either name, because the button is renamed once the mode is
  // known.
  const button = () => screen.getByRole('button', { name: /Work Status|Call Tree/ });
  expect(button()).toHaveTextContent('Work Status-');
  await app.reply('GET /ert/config', good({ healthAssessment }));
  expect(button()).toHaveTextContent(`${healthAssessment ? 'Call Tree' : 'Work Status'}-`);
  await app.reply(`GET ${path}`, reply);
  expect(button()).toHaveTextContent(`${healthAssessment ? 'Call Tree' : 'Work Status'}${line}`);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

// Two requests for the mode are under way at once, from home and from the dispatch below. Home
// must still go on to ask for the status after both are answered.
test('loads the status, even if another screen has requested the mode meanwhile', async () => {
  const app = await openHome();
  app.dispatch(getErtType());
  await app.reply('GET /ert/config', good({ healthAssessment: false }));
  await app.reply('GET /ert/config', good({ healthAssessment: false }));
  await app.reply(`GET ${HYBRID}`, good({ isSubmitted: true }));
  expect(screen.getByRole('button', { name: /Work Status/ })).toHaveTextContent(/Submitted$/);
});

// The failed request has already had its reply, so the second reply to the same path needs a new
// request, which the return to home has to send.
test('reloads failed parts when the user comes back', async () => {
  const app = startApp(features, { accessToken: 'first', userType: 'ExternalUser' });
  await app.open({ name: 'HomeStack' });
  await app.reply('GET /ert/config', { status: 500 });
  act(() => navigateToMyPoints());
  act(() => void goBack());
  await app.reply('GET /ert/config', good({ healthAssessment: true }));
  expect(screen.getByRole('button', { name: 'Call Tree' })).toBeVisible();
});

/** The phone asks for its permissions until the user refuses. */
function holdQuestion() {
  // The Promise constructor runs its callback at once, so the real 'refuse' is in place before
  // this function returns. Just the next request for a permission is held; a caller that ignores
  // the returned function leaves the question open for the whole test.
  let refuse = () => {};
  const question = new Promise<'denied'>((resolve) => (refuse = () => resolve('denied')));
  jest.mocked(permissions.request).mockReturnValueOnce(question);
  return () => act(async () => refuse());
}

test('whenever the user comes back, reloads everything that others can change', async () => {
  const app = startApp(features, { accessToken: 'first', userType: 'AzureUser' });
  holdQuestion();
  await app.open({ name: 'HomeStack' });
  await app.reply('GET /ert/config', good({ healthAssessment: false }));
  await app.reply('GET /ert/working-status', { status: 400 });
  act(() => navigateToMyPoints());
  // Counted after leaving home, so requests that the other screen sends on opening are not taken
  // for reloads.
  const { length } = app.sent;
  await act(async () => void goBack());
  // The comparison below is exact apart from the order. It therefore also proves that the profile,
  // the banners and the menu are not requested again on a return.
  const expected = [
    '/point/user',
    '/ert/config',
    '/form/config-home-page',
    '/cms/mentor/spotlight',
    '/cms/article/latest',
    '/myauction',
    '/emarket/product',
    '/ert/working-status',
  ];
  await waitFor(() => expect(pathsOf(app.sent.slice(length)).sort()).toEqual(expected.sort()));
});

test('asks for the location once, and shows an alert at each return if it was refused', async () => {
  const app = startApp(features, { accessToken: 'first', userType: 'AzureUser' });
  const refuse = holdQuestion();
  // Each queued value serves one check of the permission. A further check would get the fake's
  // usual answer.
  for (let check = 0; check < 3; check += 1)
    jest.mocked(permissions.check).mockResolvedValueOnce('denied');
  await app.open({ name: 'HomeStack' });
  await refuse();
  await screen.findByText('Location permission disabled!');
  await press('Close');
  // The alert must come back after this round trip although the phone is not asked again, which
  // the count of requests confirms.
  act(() => navigateToMyPoints());
  await act(async () => void goBack());
  expect(await screen.findByText('Location permission disabled!')).toBeVisible();
  expect(permissions.request).toHaveBeenCalledTimes(1);
});

test('shows guests neither the status nor the parts for employees', async () => {
  const app = await openHome({ accessToken: 'first', userType: 'ExternalUser' });
  await app.reply('GET /ert/config', good({ healthAssessment: false }));
  // The parts are switched on by a number, a string and a boolean. For guests just the news
  // appear, and the market and the mentors stay away although their switches are on.
  await app.reply('GET /form/config', good({ eMarket: 1, newsAndArticle: '1', spotlight: true }));
  // Guests see the call tree even though the mode is false, and the exact name shows that no
  // status follows it.
  expect(screen.getByRole('button', { name: 'Call Tree' })).toBeVisible();
  expect(screen.queryByRole('button', { name: /Notifications/ })).toBeNull();
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual([
    'Semangat Pagi',
    'Features',
    'News & Articles',
  ]);
  // Hiding the parts is not enough: their data must not be requested for guests either.
  expect(app.sent.join()).not.toMatch(/myauction|emarket|point|spotlight/);
});

test('a part that fails shows this in its place, and can be reloaded', async () => {
  const app = await openHome();
  await app.reply('GET /cms/banner', { status: 500 });
  await app.reply('GET /user/myMenu', 'no JSON', 502);
  await app.reply('GET /point/user', { status: 500 });
  expect(screen.queryByRole('alertdialog')).toBeNull();
  // The buttons come in the order of the screen, so the first belongs to the banners. Its press
  // starts a new request and removes that button, which leaves the one of another failed part.
  const [retryBanners] = screen.getAllByRole('button', { name: 'Retry' });
  fireEvent.press(retryBanners);
  expect(screen.getAllByRole('button', { name: 'Retry' })).toHaveLength(1);
  const contentEN = '<h1>Steps</h1><br>Walk with us';
  // The heading in the HTML becomes a text of its own that can be pressed. The target has a
  // quizID, so the press leads to the list of quizzes.
  await app.reply('GET /cms/banner', good([{ id: 'steps', contentEN, targetURL: '/?quizID=7' }]));
  fireEvent.press(screen.getByText('Steps'));
  expect(app.visited).toEqual(['QuizListContainer']);
});

// The first request for news is still pending when the language changes, and the second must go
// out all the same.
test('loads the news in the chosen language', async () => {
  const app = await openHome();
  app.dispatch(changeSelectedLanguage('ID'));
  const news = app.sent.filter((line) => line.includes('/cms/article/latest'));
  expect(news.map((line) => /lang=(..)/.exec(line)?.[1])).toEqual(['EN', 'ID']);
});

test('after a start without a connection, loads what is missing', async () => {
  const app = await openHome();
  act(() => setOnline(false));
  // A failed profile raises an alert, which has to be closed; the failures that follow are not
  // expected to raise one.
  await app.reply('GET /user/myInfo', 'no JSON', 502);
  await press('OK');
  await app.reply('GET /ert/config', 'no JSON', 502);
  await app.reply(FEATURES, 'no JSON', 502);
  // The banners do arrive, as an empty list, so they are not among what is missing.
  await app.reply('GET /cms/banner', good([]));
  const { length } = app.sent;
  act(() => setOnline(true));
  const missing = ['/user/myInfo', '/ert/config', '/user/myMenu'];
  expect(pathsOf(app.sent.slice(length))).toEqual(expect.arrayContaining(missing));
});

test('a pull reloads home, and failures raise an alert, except for the auctions', async () => {
  const app = await openHome();
  // Hides the imported feature of the same name within this test. It is a function because the
  // props must be read afresh after each update; a stored 'refreshing' would be out of date.
  const home = () => screen.UNSAFE_getByType(RefreshControl).props;
  const replyAll = async (reply: object) => {
    for (const path of ['/cms/banner', '/form/config', '/cms/article/latest', '/point/user'])
      await app.reply(`GET ${path}`, reply);
  };
  await replyAll(good([]));
  await app.reply(FEATURES, good([entry('Work')]));
  const { length } = app.sent;
  // Failures must raise an alert even if the data is stale.
  markStale();
  act(() => home().onRefresh());
  // Compared exactly, so a pull requests neither the profile nor the menu. The mode has had no
  // reply yet in this test, and the pull still asks for the working status.
  const expected = [
    '/cms/banner/myBanner/HOME',
    '/region/province',
    '/ert/config',
    '/ert/working-status',
    '/form/config-home-page',
    '/cms/article/latest',
    '/emarket/product',
    '/myauction',
    '/cms/mentor/spotlight',
    '/point/user',
  ];
  expect(pathsOf(app.sent.slice(length)).sort()).toEqual(expected.sort());
  expect(home().refreshing).toBe(true);
  // Two requests are pending by now, one from opening home and one from the pull. Failing both
  // shows that neither raises an alert.
  await app.reply('GET /myauction', { status: 500 });
  await app.reply('GET /myauction', { status: 500 });
  expect(screen.queryByRole('alertdialog')).toBeNull();
  // These four paths were answered once before the pull, so the failures now meet the requests of
  // the pull. Others, such as the market and the provinces, stay unanswered, and the spinner stops
  // nevertheless.
  await replyAll({ status: 500 });
  expect(home().refreshing).toBe(false);
  expect(screen.getByText('Do try again later.')).toBeVisible();
});

// On the first load a failed status just shows a dash. After a pull the user has asked for fresh
// data, so the same failure must be reported, in both modes.
test.each([
  [true, '/ert/health/myhealth'],
  [false, '/ert/working-status'],
])('a status that a pull cannot reload raises an alert: %s', async (...row) => {
  const [healthAssessment, path] = row;
  const app = await openHome();
  await app.reply('GET /ert/config', good({ healthAssessment }));
  await app.reply(`GET ${path}`, good({}));
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await app.reply(`GET ${path}`, { status: 500 });
  expect(screen.getByText('Do try again later.')).toBeVisible();
});

test('opens a submenu and goes back, and hides disabled features', async () => {
  const app = await openHome();
  const subMenu = [
    entry('Off', { status: 0 }),
    entry('Rooms', { target: '/meeting-room-booking' }),
  ];
  // The numbers are out of order and one is a string. Sorted as numbers they give 1, 2, 10; sorted
  // as text, 10 would come before 2. The name with '&amp;' must be shown decoded.
  const menu = [
    entry('10', { seqNo: 10 }),
    entry('Q &amp; A', { seqNo: '2', subMenu }),
    entry('1'),
  ];
  await app.reply(FEATURES, { status: 400 });
  await app.reply('GET /user/myMenu', good(menu));
  expect(screen.queryByText('Features')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Menu' }));
  const top = screen.getAllByText(/^(10|Q & A|1|Settings|Logout)$/);
  expect(top.map(({ props }) => props.children)).toEqual([
    '1',
    'Q & A',
    '10',
    'Settings',
    'Logout',
  ]);
  fireEvent.press(screen.getByText('Q & A'));
  expect(screen.queryByText('Off')).toBeNull();
  fireEvent.press(screen.getByText('Rooms'));
  expect(app.visited).toEqual(['MeetingRoomListContainer']);
  // Back leads from the submenu to the top level, where the settings are listed again.
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.getByText('Settings')).toBeVisible();
});

test('stays usable where the backend sends null in place of a list', async () => {
  const app = await openHome();
  // All optional parts are switched on first, since a part that is off would not show how it copes
  // with null.
  await app.reply(
    'GET /form/config-home-page',
    good({ newsAndArticle: 1, auction: 1, eMarket: 1, spotlight: 1 }),
  );
  const paths = [
    '/cms/banner',
    '/cms/article/latest',
    '/emarket/product',
    '/myauction',
    '/cms/mentor/spotlight',
  ];
  for (const path of paths) await app.reply(`GET ${path}`, good(null));
  await app.reply(FEATURES, good([entry('Work', { subMenu: null })]));
  await app.reply('GET /user/myMenu', good(null));
  expect(screen.getByRole('tab', { name: 'Work' })).toBeVisible();
  // The two parts differ when their list is null: the market keeps its title, while the auctions
  // disappear altogether.
  expect(screen.getByText('E-Market')).toBeVisible();
  expect(screen.queryByText('Auction')).toBeNull();
});

// Without a targetURL there is nowhere to go, and a press must not fail or open an empty page.
test('a banner without a target does nothing', async () => {
  const app = await openHome();
  const contentEN = '<h3>Be safe</h3><br>Wear a helmet';
  await app.reply('GET /cms/banner', good([{ id: 'safe', contentEN }]));
  fireEvent.press(screen.getByText('Be safe'));
  expect(app.visited).toEqual([]);
});

test('shows the birthday and the newest notification one after the other, and marks that as read', async () => {
  const app = await openHome(undefined, ({ dispatch }) => dispatch(saveProfile(ayu)));
  app.dispatch(saveBirthdayInfo({ isToday: true, isNotify: false }));
  await app.reply(FEATURES, good([entry('Work')]));
  // The times need their offsets: 08:00 at +0700 is 01:00 UTC, so 02:00 at +0000 is the newer one,
  // although its text sorts first. The two also lie in different groups of the reply.
  const news = (id: string, receivedDate: string, isRead: boolean) => ({
    ...{ id, title: `News ${id}`, receivedDate, isRead },
  });
  await app.reply(
    'GET /notification/myNotification?popupNotification=true',
    good([
      { notifications: [news('old', '2026-03-05 08:00:00.000000 +0700', true)] },
      { notifications: [news('new', '2026-03-05 02:00:00.000000 +0000', false)] },
    ]),
  );
  expect(screen.getByText('Happy Birthday Ayu!')).toBeVisible();
  // The notification is still waiting behind the birthday, so it must not be marked as read before
  // the user has seen it.
  expect(app.sent.join()).not.toContain('/notification/read');
  const close = () => fireEvent.press(screen.getByTestId('CUSTOM_ALERT_PRIMARY_BTN'));
  close();
  expect(screen.getByText('News new')).toBeVisible();
  await app.reply('POST /notification/read/new', good());
  // The count of unread notifications is requested once at the start and once more after the
  // newest has been marked as read.
  expect(app.sent.filter((line) => line.includes('countMyNotification'))).toHaveLength(2);
  close();
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

// The first reply, still unread, arrives while the inbox is open. Home must not raise an alert
// from it after the return, when the second reply says that the notification has been read.
test('does not show as new what has been read in the inbox meanwhile', async () => {
  const app = startApp(features, { accessToken: 'first', userType: 'AzureUser' });
  holdQuestion();
  await app.open({ name: 'HomeStack' });
  const news = (isRead: boolean) =>
    good([{ notifications: [{ id: 'new', title: 'News', isRead }] }]);
  const NEWEST = 'GET /notification/myNotification?popupNotification=true';
  await app.reply(FEATURES, good([entry('Work')]));
  act(() => navigateToNotifications());
  await app.reply(NEWEST, news(false));
  await act(async () => void goBack());
  await app.reply(NEWEST, news(true));
  expect(app.getState().appReducer.alert.show).toBe(false);
});

// The stored roles are A and B. A fresh profile with the same roles changes nothing, while A and C
// sign the user out and lead to the login.
test.each([
  [['A', 'B'], [], 1],
  [['A', 'C'], ['Auth'], 0],
])('a user with the roles A and B who now has %s is led to %s', async (...row) => {
  const [roles, visited, count] = row;
  const app = await openHome(undefined, ({ dispatch }) => dispatch(saveProfile(ayu)));
  await app.reply('GET /user/myInfo', good({ ...ayu, roles }));
  expect(app.visited).toEqual(visited);
  // Signing out clears the user's name.
  expect(screen.queryAllByText('Ayu Lestari')).toHaveLength(count);
});

// The link is stored before home renders, like one that arrived while the app was starting, so
// home itself has to follow it.
test('registers for push messages, and follows them and links', async () => {
  const app = await openHome(undefined, ({ dispatch }) =>
    dispatch(setDeepLinkUrl({ linkUrl: 'https://portal.test/?quizID=7' })),
  );
  // Flattening joins the arguments of all calls into one list, so this checks the names and their
  // order together.
  expect(jest.mocked(push.leave).mock.calls.flat()).toEqual(['UAT', 'DEVELOPER']);
  expect(jest.mocked(push.join).mock.calls.flat()).toEqual(['PRODUCTION']);
  act(() => changePushToken('newer'));
  // The first token comes from the registration at the start, the second from the change just
  // above.
  expect(app.bodies.slice(-2)).toEqual([{ token: 'push-token' }, { token: 'newer' }]);
  act(() => tapPushMessage(undefined));
  act(() => arriveBy('https://portal.test/e-market'));
  // In order: the stored link, the push message without a type, and the link that arrived while
  // home was open.
  const visited = ['QuizListContainer', 'NotificationsContainer', 'MarketHomeContainer'];
  expect(app.visited).toEqual(visited);
  // The link that was waiting is followed once, also when home opens again.
  app.show(<HomeStackContainer route={{ params: undefined }} />);
  await act(async () => undefined);
  expect(app.visited).toEqual(visited);
});

test('sends the push token if the backend has an older one, and again if that has failed', async () => {
  const SEND = 'POST /user/firebasetoken';
  // Stores which token the backend is said to have. The phone's own is 'push-token', so 'older'
  // must lead to a request and 'push-token' must not.
  const known = (token: string) =>
    openHome(undefined, ({ dispatch }) => dispatch(pushTokenSent({ token })));
  const count = (app: { sent: string[] }) =>
    app.sent.filter((line) => line.startsWith(SEND)).length;
  expect(count(await known('push-token'))).toBe(0);
  const app = await known('older');
  expect(count(app)).toBe(1);
  await app.reply(SEND, { status: 502 }, 502);
  // A failed sending is not repeated by itself here; reloading what is shown triggers the second
  // attempt. The store takes over the new token after a success.
  await act(async () => reloadShown());
  expect(count(app)).toBe(2);
  await app.reply(SEND, good());
  expect(app.getState().appReducer.pushToken).toEqual({ token: 'push-token' });
});

describe('a push message', () => {
  const sheet = showBottomSheet('time', { type: 'TIME_PICKER' }, { onApply: () => undefined });
  // A second button makes this a question. The alert in the second test below has one too, but is
  // marked with isNews and therefore stays.
  const question = showCustomAlert({ title: 'Sure?', secondaryButtonTitle: 'No' });

  test('closes what belongs to the screen that it leaves', async () => {
    const app = await openHome();
    app.dispatch(sheet, question);
    act(() => tapPushMessage('GENERAL'));
    expect(app.visited).toEqual(['NotificationsContainer']);
    expect(app.getState().appReducer).toMatchObject({ bottomSheets: {}, alert: { show: false } });
  });

  test('leaves an alert that tells something, even if it offers more', async () => {
    const app = await openHome();
    app.dispatch(showCustomAlert({ title: 'Done', secondaryButtonTitle: 'Change', isNews: true }));
    act(() => tapPushMessage('GENERAL'));
    expect(app.getState().appReducer.alert.show).toBe(true);
  });

  test('waits for what is being sent, and leaves the alert that it raises', async () => {
    const app = await openHome();
    // Both actions are dispatched in this order: the sheet is already open when the sending
    // starts, and the push message has to wait until the loading ends.
    app.dispatch(sheet, setLoading(true));
    act(() => tapPushMessage('GENERAL'));
    expect(app.visited).toEqual([]);
    // The alert comes up before the loading ends, as the outcome of what was sent. It stays,
    // although the same question is closed in the first test, and the sheet from before is still
    // closed.
    app.dispatch(question, setLoading(false));
    expect(app.visited).toEqual(['NotificationsContainer']);
    expect(app.getState().appReducer).toMatchObject({ bottomSheets: {}, alert: { show: true } });
  });
});
