/*
 * Turns the target text of a menu entry into a navigation. The target is first compared with a
 * table of path beginnings; a match opens a screen of the app, and the text after the beginning
 * goes to the opener as its query. Without a match the target is read as a web address, which goes
 * to the page builder if it is a portal address and to a web view otherwise. What needs the store
 * comes in through the context, so no state is kept here.
 */
import {
  navigateToAuctionList,
  navigateToBenovaDashboard,
  navigateToCentralizedApproval,
  navigateToChallenge,
  navigateToChecklist,
  navigateToDocumentRequestDashboard,
  navigateToDocuments,
  navigateToFormsList,
  navigateToHealthDashboard,
  navigateToMarketplace,
  navigateToMeetingRoomsList,
  navigateToMeetTheTeam,
  navigateToMentoringDashboard,
  navigateToMoodSubmission,
  navigateToMyPoints,
  navigateToNewsArticles,
  navigateToProductivityReport,
  navigateToQuizList,
  navigateToRoviaLandingPage,
  navigateToYammer,
} from '@/core/navigation/destinations';
import { isPortalAddress } from '@/core/navigation/portal-address';
import { navigateToPageBuilderWithUrl, navigateToWebView } from '@/core/navigation/portal-handoff';
import { getParsedQueryParams } from '@/core/navigation/query';
import type { Tokens } from '@/core/session/session-actions';
import { validateURL } from '@/core/validations';

interface MenuContext {
  setArticleCategory: (category?: string) => void;
  getArticleByIdAndShow: (article: { articleId: string }) => void;
  tokenObject: Tokens;
}

type Open = (rest: string, title: string, context: MenuContext) => void;

/**
 * The category is passed on even when the query has none; the setter then gets undefined. It is
 * set before the list opens.
 */
const openNewsList: Open = (query, title, { setArticleCategory }) => {
  setArticleCategory(getParsedQueryParams(query).category);
  navigateToNewsArticles({ title });
};

/**
 * For "/news-view?article-id=12" the query is "?article-id=12", so article 12 is shown. Without an
 * id nothing opens.
 */
const openArticle: Open = (query, _, { getArticleByIdAndShow }) => {
  const articleId = getParsedQueryParams(query)['article-id'];
  // The server sends such words when an entry has no article.
  if (articleId && !['undefined', 'null'].includes(articleId)) getArticleByIdAndShow({ articleId });
};

/** What a target opens, by how it begins. The first match counts. */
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

/** Opens the target of a menu entry: a screen of the app, a web page, or nothing. */
export function navigateToMenuTarget(target: string, title: string, context: MenuContext) {
  // The comparison does not stop at a slash: "/auction/5" and "/auctions" both match "/auction". A
  // new beginning that extends an existing one must stand above it, or it is never reached.
  const [start, open] = places.find(([beginning]) => target.startsWith(beginning)) ?? [];
  if (start && open) return open(target.slice(start.length), title, context);
  const address = addressOf(target);
  if (!address) return;
  // The tokens go along with a portal address, while a web view gets just the address.
  if (isPortalAddress(address)) navigateToPageBuilderWithUrl(address, context.tokenObject, title);
  else navigateToWebView({ uri: address });
}

/** The target as a web address; undefined if it is not one. "https://" may be missing. */
function addressOf(target: string) {
  // Any scheme can be parsed, so "mailto:" is turned down here and does not reach the line below.
  if (URL.canParse(target)) return /^https?:/i.test(target) ? target : undefined;
  return !target.startsWith('/') && validateURL(target) ? `https://${target}` : undefined;
}
