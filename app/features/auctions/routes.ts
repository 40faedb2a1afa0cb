import { navigateTo, popCurrentAndNavigateTo } from '@/core/navigation/navigation';

export interface AuctionsRoutes {
  /** With an `auctionId` it opens that one at once. */
  AuctionListContainer: { auctionId?: string; fromNotification?: true } | undefined;
  AuctionContainer: { id: string };
  AuctionClaimSubmissionContainer: { id: string };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends AuctionsRoutes {}
}

export const navigateToAuctionClaimSubmission = navigateTo('AuctionClaimSubmissionContainer');
/** Leaves an auction that is gone: nobody can go back to it. */
export const leaveToAuctionList = popCurrentAndNavigateTo('AuctionListContainer');
