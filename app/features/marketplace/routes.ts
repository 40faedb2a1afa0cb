/*
 * Defines which parameters each marketplace screen takes and offers functions that open the
 * screens. The types are merged into the app's own routes, so a wrong name or parameter is caught
 * when compiling.
 */
import { navigateTo, pushTo } from '@/core/navigation/navigation';

import type { MarketSeller } from './types';

/**
 * `undefined` marks a screen that is opened without parameters.
 */
export interface MarketplaceRoutes {
  MarketHomeContainer: undefined;
  MarketSearchContainer: undefined;
  MarketCategoryContainer: { categoryId: string; categoryName: string };
  /**
   * Only the id is passed; the product itself is requested again.
   */
  MarketProductContainer: { productId: string };
  /** The backend has no call for a seller, so the product's screen passes it on. */
  MarketSellerProductContainer: { seller: MarketSeller };
  MarketWishlistContainer: undefined;
  SellerProfileContainer: undefined;
  ManageSellerProductContainer: undefined;
  /** Without a product it makes a new one. */
  AddEditProductContainer: { productId: string } | undefined;
}

/**
 * Declaration merging: the interface adds no members of its own, but makes these names part of
 * `Routes`.
 */
declare module '@/core/navigation/navigation' {
  interface Routes extends MarketplaceRoutes {}
}

export const navigateToMarketplaceSearch = navigateTo('MarketSearchContainer');
export const navigateToMarketplaceSellerProducts = pushTo('MarketSellerProductContainer');
export const navigateToMarketplaceWishlist = navigateTo('MarketWishlistContainer');
export const navigateToSellerProfile = navigateTo('SellerProfileContainer');
export const navigateToManageSellerProduct = navigateTo('ManageSellerProductContainer');
/**
 * Takes a `productId` to edit, or nothing to make a new product.
 */
export const navigateToAddEditProduct = navigateTo('AddEditProductContainer');
