/*
 * Defines the Redux actions of the marketplace. Reads are made with createLoadAction and typed by
 * what they answer and, where needed, by what they ask for. Changes are plain actions, and apart
 * from postTermsAndConditionStatus they carry a callback in their payload, so those actions hold a
 * function and are not serializable.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type {
  BuyingChannel,
  MarketCategory,
  MarketProduct,
  ProductDetail,
  ProductDraft,
  ProductFilter,
} from './types';

export const requestAllCategories = createLoadAction<MarketCategory[]>(
  'MARKETPLACE/REQUEST_ALL_CATEGORIES',
);
export const requestProducts = createLoadAction<MarketProduct[], ProductFilter>(
  'MARKETPLACE/REQUEST_PRODUCTS',
);
export const requestSearchResults = createLoadAction<MarketProduct[], { keyword?: string }>(
  'MARKETPLACE/REQUEST_SEARCH_RESULTS',
);
export const requestWishlist = createLoadAction<MarketProduct[]>('MARKETPLACE/REQUEST_WISHLIST');
export const requestOtherSellerProducts = createLoadAction<MarketProduct[], { sellerId: string }>(
  'MARKETPLACE/REQUEST_OTHER_SELLER_PRODUCTS',
);
export const requestSingleProduct = createLoadAction<ProductDetail, { productId: string }>(
  'MARKETPLACE/REQUEST_SINGLE_PRODUCT',
);

/**
 * Adding and removing share this payload and differ only in the action type. The callback takes a
 * boolean, so it can tell the caller about both outcomes, while the callbacks of the seller's
 * actions below take no argument.
 */
interface WishlistChange {
  productId: string;
  callback: (isDone: boolean) => void;
}

export const addToWishlist = createAction<WishlistChange>('MARKETPLACE/REQUEST_TO_ADD_TO_WISHLIST');
export const removeFromWishlist = createAction<WishlistChange>(
  'MARKETPLACE/REQUEST_TO_REMOVE_FROM_WISHLIST',
);

/** The user's own products, including those that are switched off. */
export const requestSellerProducts = createLoadAction<MarketProduct[], { keyword: string }>(
  'MARKETPLACE/REQUEST_SELLER_PRODUCTS',
);
export const deleteSellerProduct = createAction<{ id: string; callback: () => void }>(
  'MARKETPLACE/DELETE_SELLER_PRODUCT',
);
/**
 * The two words for the state are also the ones that changeConditionProductAPI puts at the end of
 * its path, so they have to stay the same in both places.
 */
export const changeConditionSellerProduct = createAction<{
  id: string;
  active: 'activate' | 'deactivate';
  callback: () => void;
}>('MARKETPLACE/CHANGE_CONDITION_SELLER_PRODUCT');
/** The shops that a seller may name. */
export const requestMarketplaceChannels = createLoadAction<BuyingChannel[]>(
  'MARKETPLACE/REQUEST_MARKETPLACE_CHANNELS',
);
export const requestToAddUpdateProduct = createAction<{
  /** The product to change. A new one has no id. */
  id?: string;
  draft: ProductDraft;
  callback: () => void;
}>('MARKETPLACE/REQUEST_TO_ADD_UPDATE_PRODUCT');

/** Whether the user has seen the terms for sellers. */
export const requestTermsAndConditionStatus = createLoadAction<{ isNotify?: boolean }>(
  'GET_TERMS_CONDITIONS_STATUS',
);
export const postTermsAndConditionStatus = createAction('POST_TERMS_CONDITIONS_STATUS');
