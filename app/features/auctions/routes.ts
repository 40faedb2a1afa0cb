import { navigateTo, popCurrentAndNavigateTo } from '@/core/navigation/navigation';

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
/** Leaves an auction that no longer exists, so that Back does not lead to it. */
export const leaveToAuctionList = popCurrentAndNavigateTo('AuctionListContainer');
