import {
  navigateToAuctionList,
  navigateToBenovaDashboard,
  navigateToChallenge,
  navigateToMarketplace,
  navigateToMeetingRoomsList,
  navigateToMentoringDashboard,
  navigateToNewsArticles,
  navigateToNotifications,
  navigateToQuizList,
  navigateToRoviaLandingPage,
} from '@/core/navigation/destinations';
import { isPortalAddress } from '@/core/navigation/portal-address';
import { navigateToPageBuilderWithUrl } from '@/core/navigation/portal-handoff';
import { parseUrlQuery } from '@/core/navigation/query';
import type { Tokens } from '@/core/session/session-actions';

/** Lists that can open one of their entries. The address has its id as `quizID`, `auctionID`… */
const lists = {
  quiz: (quizId?: string) => navigateToQuizList(quizId ? { quizId } : undefined),
  auction: (auctionId?: string) => navigateToAuctionList(auctionId ? { auctionId } : undefined),
  article: (articleId?: string) => navigateToNewsArticles(articleId ? { articleId } : undefined),
  challenge: (challengeId?: string) =>
    navigateToChallenge(challengeId ? { challengeId } : undefined),
};

function openNamedEntry(address: string, order: (keyof typeof lists)[]) {
  const name = order.find((each) => parseUrlQuery(`${each}ID`, address));
  if (name) lists[name](parseUrlQuery(`${name}ID`, address));
  return name !== undefined;
}

/** One part of the path names the place. The last part, if it is a different one, is the id of the entry. */
type Places = [part: string | RegExp, open: (id: string | undefined, address: string) => void][];

function openPlace(address: string, places: Places) {
  const parts = address
    .replace(/[?#].*/, '')
    .split('/')
    .filter(Boolean);
  const fits = (name: string | RegExp) => (part: string) =>
    typeof name === 'string' ? part === name : name.test(part);
  // A word that occurs twice does not count.
  const place = places.find(([name]) => parts.filter(fits(name)).length === 1);
  if (!place) return false;
  const [name, open] = place;
  const last = parts.at(-1);
  open(last && !fits(name)(last) ? last : undefined, address);
  return true;
}

/** Opens the target of a link from outside the app. */
export function navigateToUniversalLinks(url: string, tokens: Tokens) {
  if (openNamedEntry(url, ['quiz', 'auction', 'article', 'challenge'])) return;
  openPlace(url, [
    ['challenge', lists.challenge],
    ['news-article', lists.article],
    [
      'page',
      (_, address) => {
        if (isPortalAddress(address)) navigateToPageBuilderWithUrl(address, tokens);
      },
    ],
    ['quiz', lists.quiz],
    ['auction', lists.auction],
    ['e-market', () => navigateToMarketplace()],
    ['meeting-room-booking', () => navigateToMeetingRoomsList()],
    ['mentoring', () => navigateToMentoringDashboard()],
    [/benova/, () => navigateToBenovaDashboard({ fromEmail: true })],
    // From a push message that was tapped while the app was locked.
    ['notifications', (activeTab = 'GENERAL') => navigateToNotifications({ activeTab })],
  ]);
}

export function navigateToBannerTarget(address: string, tokens: Tokens) {
  if (openNamedEntry(address, ['quiz', 'challenge', 'auction', 'article'])) return;
  const places: Places = [
    ['news-article', lists.article],
    ['auction', lists.auction],
  ];
  if (openPlace(address, places)) return;
  if (address.startsWith('/rovia')) navigateToRoviaLandingPage();
  else navigateToPageBuilderWithUrl(address, tokens);
}
