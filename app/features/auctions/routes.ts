import { reloadShown } from '@/core/loading/data-version';
import { navigateToAuctionList } from '@/core/navigation/destinations';
import { navigateTo, navigationRef, popCurrentAndNavigateTo } from '@/core/navigation/navigation';

export interface AuctionsRoutes {
  /** With an `auctionId`, the list opens that auction at once. */
  AuctionListContainer: { auctionId?: string; fromNotification?: true } | undefined;
  AuctionContainer: { id: string };
  AuctionClaimSubmissionContainer: { id: string };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends AuctionsRoutes {}
}

export const navigateToAuctionClaimSubmission = navigateTo('AuctionClaimSubmissionContainer');

const replaceByList = popCurrentAndNavigateTo('AuctionListContainer');

/** Leaves an auction that no longer exists, so that Back does not lead to it. */
export function leaveToAuctionList(id: string) {
  const { name = '', params } = navigationRef.getCurrentRoute() ?? {};
  if (name === 'AuctionListContainer') reloadShown();
  else if (name.startsWith('Auction') && Object(params).id === id) replaceByList();
  // The user has left it before the answer came.
  else navigateToAuctionList();
}
