/*
 * Checks which screen and params an address leads to, for links from outside and for banners. The
 * navigation is replaced by a spy, so a test calls one of the two functions and reads the
 * dispatched actions through 'opened'. An empty list means that the address was ignored.
 */
import { navigationRef } from '@/core/navigation/navigation';
import { EnvConfig } from '@/core/settings';

import { navigateToBannerTarget, navigateToUniversalLinks } from './link-targets';

const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
const portal = 'https://portal.example.com';

// No navigator is rendered here, so the navigation has to be declared ready.
beforeEach(() => {
  dispatch.mockClear();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  EnvConfig.WEB_BASE_URL = portal;
});

const opened = () =>
  dispatch.mock.calls.map(([action]) => {
    // Object() loosens the type, as an action need not have a payload.
    const { name, params } = Object(action).payload;
    return [name, params];
  });

// An id in the query wins over the path, and quiz comes before auction, article and challenge. An
// empty 'quizID=' does not count, so '/quiz/5?quizID=' takes 5 from the path. In '/quiz/quiz' the
// word occurs twice and names no place.
test.each<[string, string?, object?]>([
  ['/?articleID=55&quizID=9', 'QuizListContainer', { quizId: '9' }],
  ['/?challengeID=7&auctionID=3', 'AuctionListContainer', { auctionId: '3' }],
  ['/quiz/5?quizID=', 'QuizListContainer', { quizId: '5' }],
  ['/news-article/abc?from=mail', 'NewsArticlesContainer', { articleId: 'abc' }],
  ['/news-article/', 'NewsArticlesContainer'],
  ['/quiz/news-article', 'NewsArticlesContainer'],
  ['/quiz/quiz'],
  ['/challenge', 'ChallengeListContainer'],
  ['/e-market', 'MarketHomeContainer'],
  ['/en/meeting-room-booking', 'MeetingRoomListContainer'],
  ['/people-development/mentoring', 'MentoringDashboardContainer'],
  ['/my-benova', 'BenovaDashboardContainer', { fromEmail: true }],
  ['/notifications/HEALTH', 'NotificationsContainer', { activeTab: 'HEALTH' }],
  ['/notifications/', 'NotificationsContainer', { activeTab: 'GENERAL' }],
  ['/unknown'],
])('a link to %s opens %s', (path, ...[name, params]) => {
  navigateToUniversalLinks(portal + path, {});
  expect(opened()).toEqual(name ? [[name, params]] : []);
});

// A foreign address that merely contains the portal's name opens nothing as a link. As a banner it
// opens, but its address stays without tokens.
test('only pages of the portal are handed the tokens', () => {
  navigateToUniversalLinks('https://evil.test/page/portal.example.com', { accessToken: 'a' });
  expect(opened()).toEqual([]);
  navigateToUniversalLinks(`${portal}/page/a`, { accessToken: 'a' });
  navigateToBannerTarget('https://evil.test/page/portal.example.com', { accessToken: 'a' });
  expect(opened().map(([, { uri }]) => uri)).toEqual([
    `${portal}/page/a?userType=AzureUser&accessToken=a`,
    'https://evil.test/page/portal.example.com',
  ]);
});

// For banners a challenge comes before an article, so the first row opens challenge 7.
test.each([
  [`${portal}/?articleID=1&challengeID=7`, 'ChallengeListContainer', { challengeId: '7' }],
  [`${portal}/auction/3`, 'AuctionListContainer', { auctionId: '3' }],
  ['/rovia/visits', 'RoviaLandingPage', undefined],
])('a banner to %s opens %s', (address, name, params) => {
  navigateToBannerTarget(address, {});
  expect(opened()).toEqual([[name, params]]);
});
