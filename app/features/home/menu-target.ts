import type { Tokens } from '@/core/app-actions';
import { isPortalAddress } from '@/core/portal-address';
import { navigateToPageBuilderWithUrl, navigateToWebView } from '@/core/portal-handoff';
import { getParsedQueryParams } from '@/core/query';
import { validateURL } from '@/core/validations';
import { navigateToAuctionList } from '@/features/auctions/public';
import { navigateToBenovaDashboard } from '@/features/benefits/public';
import { navigateToCentralizedApproval } from '@/features/centralized-approval/public';
import { navigateToChallenge } from '@/features/challenges/public';
import { navigateToDocumentRequestDashboard } from '@/features/document-requests/public';
import { navigateToDocuments } from '@/features/documents/public';
import { navigateToFormsList } from '@/features/forms/public';
import { navigateToHealthDashboard, navigateToMoodSubmission } from '@/features/health/public';
import { navigateToMarketplace } from '@/features/marketplace/public';
import { navigateToMeetTheTeam } from '@/features/meet-the-team/public';
import { navigateToMeetingRoomsList } from '@/features/meeting-rooms/public';
import { navigateToMentoringDashboard } from '@/features/mentoring/public';
import { navigateToChecklist } from '@/features/new-joiner/public';
import { navigateToNewsArticles } from '@/features/news/public';
import { navigateToRoviaLandingPage } from '@/features/outlet-visits/public';
import { navigateToMyPoints } from '@/features/points/public';
import { navigateToQuizList } from '@/features/quiz/public';
import { navigateToProductivityReport } from '@/features/reports/public';
import { navigateToYammer } from '@/features/social-network/public';

export interface MenuContext {
  setArticleCategory: (category?: string) => void;
  getArticleByIdAndShow: (article: { articleId: string }) => void;
  tokenObject: Tokens;
}

/** Returns false when there is nothing to open. */
type Open = (rest: string, title: string, context: MenuContext) => unknown;

const openNewsList: Open = (query, title, { setArticleCategory }) => {
  setArticleCategory(getParsedQueryParams(query).category);
  navigateToNewsArticles({ title });
};

const openArticle: Open = (query, _, { getArticleByIdAndShow }) => {
  const articleId = getParsedQueryParams(query)['article-id'];
  // The server writes these where an entry has no article.
  if (!articleId || ['undefined', 'null'].includes(articleId)) return false;
  getArticleByIdAndShow({ articleId });
};

/** By the beginning of the target; the first that fits decides. */
const places: [string, Open][] = [
  ['/rovia', () => navigateToRoviaLandingPage()],
  ['/call-tree', () => navigateToHealthDashboard()],
  ['/productivity-report', () => navigateToProductivityReport()],
  ['/onboarding/new-joiner/meet-the-team', () => navigateToMeetTheTeam()],
  ['/social-media', () => navigateToYammer()],
  ['/onboarding/new-joiner/checklist', () => navigateToChecklist()],
  ['/news-list', openNewsList],
  ['/interaction/quiz', () => navigateToQuizList()],
  ['/interaction/activities/challenge', () => navigateToChallenge()],
  ['/interaction/form', () => navigateToFormsList()],
  ['/interaction/my-points', () => navigateToMyPoints()],
  ['/corporate/documents', () => navigateToDocuments()],
  ['/news-view', openArticle],
  ['/auction', () => navigateToAuctionList()],
  ['/e-market', () => navigateToMarketplace()],
  ['/people-development/mentoring', () => navigateToMentoringDashboard()],
  ['/meeting-room-booking', () => navigateToMeetingRoomsList()],
  ['/request-documents', () => navigateToDocumentRequestDashboard()],
  ['/my-benova', () => navigateToBenovaDashboard()],
  ['/centralized-approval', () => navigateToCentralizedApproval()],
  ['/mood-submission', () => navigateToMoodSubmission({ bypassQuickLinkShortcut: true })],
];

/** Opens what an entry of the server's menu leads to: a screen of the app, or a web page. False when it leads nowhere. */
export function navigateToMenuTarget(target: string, title: string, context: MenuContext) {
  const [start, open] = places.find(([beginning]) => target.startsWith(beginning)) ?? [];
  if (start && open) return open(target.slice(start.length), title, context) !== false;
  const address = addressOf(target);
  if (!address) return false;
  if (isPortalAddress(address)) navigateToPageBuilderWithUrl(address, context.tokenObject, title);
  else navigateToWebView({ uri: address });
  return true;
}

/** Undefined when it is no web address. "https://" may be left out. */
function addressOf(target: string) {
  if (URL.canParse(target)) return /^https?:/i.test(target) ? target : undefined;
  return !target.startsWith('/') && validateURL(target) ? `https://${target}` : undefined;
}
