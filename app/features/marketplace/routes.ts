import { navigateTo, pushTo } from '@/core/navigation';

export interface MarketplaceRoutes {
  MarketHomeContainer: undefined;
  MarketProductContainer: { productId: string };
}

declare module '@/core/navigation' {
  interface Routes extends MarketplaceRoutes {}
}

export const navigateToMarketplace = navigateTo('MarketHomeContainer');
export const navigateToMarketplaceProduct = pushTo('MarketProductContainer');
