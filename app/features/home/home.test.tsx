import { fireEvent, screen } from '@testing-library/react-native';
import { act } from 'react';

import {
  changeSelectedLanguage,
  saveBirthdayInfo,
  saveProfile,
  setDeepLinkUrl,
  type Person,
  type Tokens,
} from '@/core/app-actions';
import { auctions } from '@/features/auctions';
import { health } from '@/features/health';
import { meetingRooms } from '@/features/meeting-rooms';
import { mentoring } from '@/features/mentoring';
import { news } from '@/features/news';
import { notifications } from '@/features/notifications';
import { points } from '@/features/points';
import { startApp } from '@/main/testing';
import { setOnline } from '@/platform/connectivity/fake';
import { arriveBy } from '@/platform/links/fake';
import { push } from '@/platform/push';
import { changePushToken, tapPushMessage } from '@/platform/push/fake';

import { home } from '.';
import HomeStackContainer from './screens/HomeStackContainer';

const features = [home, health, meetingRooms, mentoring, news, notifications, points, auctions];
const ayu: Person = { id: 'ayu', userType: 'AzureUser', name: 'Ayu Lestari', roles: ['A', 'B'] };
const good = (data?: unknown) => ({ status: 200, data });
const entry = (ID: string, more?: object) => ({
  ...{ ID, nameEN: ID, nameID: ID, status: 1, seqNo: 1 },
  ...more,
});

async function openHome(
  tokens: Tokens = { accessToken: 'first', userType: 'AzureUser' },
  prepare: (app: ReturnType<typeof startApp>) => void = () => undefined,
) {
  const app = startApp(features, tokens);
  await app.workersReady();
  prepare(app);
  app.show(<HomeStackContainer route={{ params: undefined }} />);
  // The steps of the push messages end a moment later.
  await act(async () => undefined);
  return app;
}

beforeEach(() => void jest.clearAllMocks());

test('asks first for who the user is and may open, then for what home shows', async () => {
  const { sent } = await openHome();
  const paths = sent.map((line) => /\S+ (?:http\S*)?(\/[^ ?]*)/.exec(line)?.[1]);
  expect(paths).toEqual([
    '/user/myInfo',
    '/user/myMenu',
    '/cms/banner/myBanner/HOME',
    '/region/province',
    '/ert/config',
    '/form/config-home-page',
    '/cms/article/latest',
    '/emarket/product',
    '/myauction',
    '/cms/mentor/spotlight',
    '/family/myFamily/vaccine-status',
    '/point/user',
    '/ert/wfo/get-device',
    '/chat/dolphin/apiv1/graph/auth',
    '/user/firebasetoken',
  ]);
});

const CALL_TREE = '/ert/health/myhealth';
const HYBRID = '/ert/working-status';
test.each<[string, boolean, string, object?, string?]>([
  ['a record', true, 'Submitted', good({ healthStatus: 'GOOD' }), CALL_TREE],
  ['a 400', true, 'Not submitted', { status: 400 }, CALL_TREE],
  ['a failure', true, '-', { status: 500 }, CALL_TREE],
  ['a submitted status', false, 'Submitted', good({ isSubmitted: true }), HYBRID],
  ['a 400', false, 'Not submitted', { status: 400 }, HYBRID],
])('after %s, with the call tree: %s, the status reads "%s"', async (...[, ...row]) => {
  const [healthAssessment, line, reply, path] = row;
  const app = await openHome();
  const button = () => screen.getByRole('button', { name: /Work Status|Call Tree/ });
  expect(button()).toHaveTextContent('Work Status-');
  await app.reply('GET /ert/config', good({ healthAssessment }));
  expect(button()).toHaveTextContent(`${healthAssessment ? 'Call Tree' : 'Work Status'}-`);
  await app.reply(`GET ${path}`, reply);
  expect(button()).toHaveTextContent(`${healthAssessment ? 'Call Tree' : 'Work Status'}${line}`);
  expect(app.getState().appReducer.alert.show).toBe(false);
});

test('shows a guest neither the status nor what is for employees', async () => {
  const app = await openHome({ accessToken: 'first', userType: 'ExternalUser' });
  await app.reply('GET /ert/config', good({ healthAssessment: false }));
  await app.reply('GET /form/config', good({ eMarket: 1, newsAndArticle: '1', spotlight: true }));
  expect(screen.getByRole('button', { name: 'Call Tree' })).toBeVisible();
  expect(screen.queryByRole('button', { name: /Notifications/ })).toBeNull();
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual([
    'Semangat Pagi',
    'Features',
    'News & Articles',
  ]);
  expect(app.sent.join()).not.toMatch(/myauction|emarket|point|spotlight/);
});

test('a part that fails says so in its place, and can be tried again', async () => {
  const app = await openHome();
  await app.reply('GET /cms/banner', { status: 500 });
  await app.reply('GET /user/myMenu', 'no JSON', 502);
  expect(app.getState().appReducer.alert.show).toBe(false);
  const [retryBanners] = screen.getAllByRole('button', { name: 'Retry' });
  fireEvent.press(retryBanners);
  expect(screen.getAllByRole('button', { name: 'Retry' })).toHaveLength(1);
  const contentEN = '<h1>Steps</h1><br>Walk with us';
  await app.reply('GET /cms/banner', good([{ id: 'steps', contentEN, targetURL: '/?quizID=7' }]));
  fireEvent.press(screen.getByText('Steps'));
  expect(app.visited).toEqual(['QuizListContainer']);
});

test('asks for the news in the language that was chosen', async () => {
  const app = await openHome();
  app.dispatch(changeSelectedLanguage('ID'));
  const news = app.sent.filter((line) => line.includes('/cms/article/latest'));
  expect(news.map((line) => /lang=(..)/.exec(line)?.[1])).toEqual(['EN', 'ID']);
});

test('loads again what a start without a connection has left out', async () => {
  const app = await openHome();
  const menus = () => app.sent.filter((line) => line.includes('/user/myMenu')).length;
  await app.reply('GET /user/myMenu', 'no JSON', 502);
  act(() => setOnline(false));
  expect(menus()).toBe(1);
  act(() => setOnline(true));
  expect(menus()).toBe(2);
  await app.reply('GET /user/myMenu', good([]));
  await app.reply('GET /user/myMenu', good([entry('Work')]));
  act(() => setOnline(true));
  expect(menus()).toBe(3);
});

test('walks down the menu and back, while features that nobody may use stay away', async () => {
  const app = await openHome();
  const subMenu = [
    entry('Off', { status: 0 }),
    entry('Rooms', { target: '/meeting-room-booking' }),
  ];
  const menu = [
    entry('10', { seqNo: 10 }),
    entry('Q &amp; A', { seqNo: '2', subMenu }),
    entry('1'),
  ];
  await app.reply('GET /user/myMenu?channel=MOBILE', good(menu));
  await app.reply('GET /user/myMenu?channel=MOBILE&feature=true', { status: 400 });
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
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.getByText('Settings')).toBeVisible();
});

test('stays usable where the backend sends null in place of a list', async () => {
  const app = await openHome();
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
  await app.reply('GET /user/myMenu', good(null));
  await app.reply('GET /user/myMenu', good([entry('Work', { subMenu: null })]));
  expect(screen.getByRole('tab', { name: 'Work' })).toBeVisible();
  expect(screen.getByText('E-Market')).toBeVisible();
  expect(screen.queryByText('Auction')).toBeNull();
});

test('lets nobody tap a banner that leads nowhere', async () => {
  const app = await openHome();
  const contentEN = '<h3>Be safe</h3><br>Wear a helmet';
  await app.reply('GET /cms/banner', good([{ id: 'safe', contentEN }]));
  fireEvent.press(screen.getByText('Be safe'));
  expect(app.visited).toEqual([]);
});

test('greets and tells the news one after the other, and marks as read what was seen', async () => {
  const app = await openHome(undefined, ({ dispatch }) => dispatch(saveProfile(ayu)));
  app.dispatch(saveBirthdayInfo({ isToday: true, isNotify: false }));
  await app.reply('GET /user/myMenu', good([]));
  await app.reply('GET /user/myMenu', good([entry('Work')]));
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
  expect(app.sent.join()).not.toContain('/notification/read');
  const close = () => fireEvent.press(screen.getByTestId('CUSTOM_ALERT_PRIMARY_BTN'));
  close();
  expect(screen.getByText('News new')).toBeVisible();
  await app.reply('POST /notification/read/new', good());
  expect(app.sent.filter((line) => line.includes('countMyNotification'))).toHaveLength(2);
  close();
  expect(app.getState().appReducer.alert.show).toBe(false);
});

test.each([
  [['A', 'B'], [], 'first'],
  [['A', 'C'], ['Auth'], undefined],
])('a user with the roles A and B who now has %s is led to %s', async (...row) => {
  const [roles, visited, accessToken] = row;
  const app = await openHome(undefined, ({ dispatch }) => dispatch(saveProfile(ayu)));
  await app.reply('GET /user/myInfo', good({ ...ayu, roles }));
  expect(app.visited).toEqual(visited);
  expect(app.getState().appReducer.tokens.accessToken).toBe(accessToken);
});

test('registers for push messages, and follows them and links', async () => {
  const app = await openHome(undefined, ({ dispatch }) =>
    dispatch(setDeepLinkUrl({ linkUrl: 'https://portal.test/?quizID=7' })),
  );
  expect(jest.mocked(push.leave).mock.calls.flat()).toEqual(['UAT', 'DEVELOPER']);
  expect(jest.mocked(push.join).mock.calls.flat()).toEqual(['PRODUCTION']);
  act(() => changePushToken('newer'));
  expect(app.bodies.slice(-2)).toEqual([{ token: 'push-token' }, { token: 'newer' }]);
  act(() => tapPushMessage(undefined));
  act(() => arriveBy('https://portal.test/e-market'));
  expect(app.visited).toEqual([
    'QuizListContainer',
    'NotificationsContainer',
    'MarketHomeContainer',
  ]);
  expect(app.getState().appReducer.initialDeepLink).toBeUndefined();
});
