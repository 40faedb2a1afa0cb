import { navigateTo } from '@/core/navigation';

export interface AuctionsRoutes {
  AuctionListContainer: { auctionId?: string; fromNotification?: true } | undefined;
  AuctionContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends AuctionsRoutes {}
}

export const navigateToAuctionList = navigateTo('AuctionListContainer');
export const navigateToAuction = navigateTo('AuctionContainer');
