/*
 * Checks where the targets of menu entries lead. Most end in one dispatched navigation, which
 * 'open' returns for comparison, while news views go to the callbacks in the context. The spy
 * takes the place of real navigation, and the recorded calls are cleared before each test.
 */
import { navigationRef } from '@/core/navigation/navigation';
import { EnvConfig } from '@/core/settings';
import { links } from '@/platform/links';

import { navigateToMenuTarget } from './menu-target';

const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
const context = {
  setArticleCategory: jest.fn(),
  getArticleByIdAndShow: jest.fn(),
  tokenObject: { accessToken: 'a' },
};

/**
 * Returns the payloads of all navigations since the test began, not just of this call, so the
 * comparisons rely on a single call per test.
 */
function open(target: string) {
  navigateToMenuTarget(target, 'Title', context);
  return dispatch.mock.calls.map(([action]) => Object(action).payload);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  EnvConfig.WEB_BASE_URL = 'https://portal.example.com';
});

test.each<[string, string, object?]>([
  ['/rovia', 'RoviaLandingPage'],
  ['/call-tree', 'HealthDashboard'],
  ['/productivity-report', 'ProductivityReportContainer'],
  ['/onboarding/new-joiner/meet-the-team', 'MeetTheTeamContainer'],
  ['/social-media', 'YammerContainer'],
  ['/onboarding/new-joiner/checklist', 'NewJoinerContainer'],
  ['/interaction/quiz?id=1', 'QuizListContainer'],
  ['/interaction/activities/challenge', 'ChallengeListContainer'],
  ['/interaction/form', 'FormsListContainer'],
  ['/interaction/my-points', 'MyPointsContainer'],
  ['/corporate/documents', 'DocumentsContainer'],
  ['/auctions', 'AuctionListContainer'],
  ['/e-market', 'MarketHomeContainer'],
  ['/people-development/mentoring', 'MentoringDashboardContainer'],
  ['/meeting-room-booking', 'MeetingRoomListContainer'],
  ['/request-documents?file=ab.pdf', 'DocumentRequest'],
  ['/my-benova', 'BenovaDashboardContainer'],
  ['/centralized-approval', 'CentralizedApprovalContainer'],
  ['/mood-submission', 'MoodSubmissionContainer', { bypassQuickLinkShortcut: true }],
  ['/news-list?category=Health%20Tips', 'NewsArticlesContainer', { title: 'Title' }],
  [
    'https://portal.example.com/page/a',
    'WebViewContainer',
    {
      uri: 'https://portal.example.com/page/a?userType=AzureUser&accessToken=a',
      title: 'Title',
      type: 'FORM',
    },
  ],
  [
    'https://evil.test/portal.example.com',
    'WebViewContainer',
    { uri: expect.stringMatching(/com$/) },
  ],
  ['www.example.com/a', 'WebViewContainer', { uri: 'https://www.example.com/a' }],
])('%s opens %s', (target, name, ...[params]) => {
  expect(open(target)).toEqual([expect.objectContaining({ name, params })]);
});

test.each(['/tavira', '/unknown', '/Auction', '/unknown/www.example.com', 'nonsense', ''])(
  '"%s" opens nothing',
  (target) => {
    expect(open(target)).toEqual([]);
    expect(links.open).not.toHaveBeenCalled();
  },
);

// The category arrives decoded, 'Health%20Tips' as 'Health Tips'. A list without one passes
// undefined, which replaces the earlier category.
test('hands on which news are meant', () => {
  open('/news-list?category=Health%20Tips');
  open('/news-list');
  expect(context.setArticleCategory.mock.calls).toEqual([['Health Tips'], [undefined]]);
  // Of these five ids just 123 is handed on. An absent or empty id is ignored, and so are the
  // words 'null' and 'undefined'.
  ['=123', '', '=', '=null', '=undefined'].forEach((id) => open(`/news-view?article-id${id}`));
  expect(context.getArticleByIdAndShow.mock.calls).toEqual([[{ articleId: '123' }]]);
});
