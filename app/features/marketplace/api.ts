/*
 * Maps each marketplace request to one backend call with a token, a method and a typed answer. The
 * addresses stand in one table, and the functions below pick an entry and hand over the query, the
 * form or just the id in the path. Answers come in two shapes, a bare value or an envelope around
 * it, and the type argument of each call tells the caller which one to unpack.
 */
import { Api, formDataApi, path, type Envelope, type Token } from '@/core/backend/api';

import type {
  BuyingChannel,
  MarketCategory,
  MarketProduct,
  ProductDetail,
  ProductFilter,
} from './types';

/**
 * Entries that need an id are functions, the others plain strings. One address can serve several
 * methods: a single product is read, changed and deleted at the same one, and the product list is
 * also where a new product is posted.
 */
const ApiEndpoint = {
  MARKETPLACE_CATEGORIES: '/emarket/category',
  MARKETPLACE_PRODUCTS: '/emarket/product',
  MARKETPLACE_SEARCH_RESULTS: '/emarket/product/search',
  MARKETPLACE_SINGLE_PRODUCT: (id: string) => path`/emarket/product/${id}`,
  // With the id 12 and the state "activate" this gives /emarket/product/12/activate.
  MARKETPLACE_PRODUCT_STATE: (id: string, state: string) => path`/emarket/product/${id}/${state}`,
  MARKETPLACE_SELLER_PRODUCTS: '/emarket/product/me',
  MARKETPLACE_BUYING_CHANNELS: '/emarket/buying-channel',
  MARKETPLACE_WISHLIST: '/emarket/wishlist',
  MARKETPLACE_ADD_TO_WISHLIST: (id: string) => path`/emarket/wishlist/add/${id}`,
  MARKETPLACE_REMOVE_FROM_WISHLIST: (id: string) => path`/emarket/wishlist/remove/${id}`,
  MARKETPLACE_TERMS_CONDITIONS: '/term-condition/e-market',
};

interface Page {
  pageNo: number;
  pageSize: number;
}

/**
 * Lists of products come inside an envelope, unlike the categories and the buying channels.
 */
type Products = Envelope<MarketProduct[]>;

/** Answers with the list itself, without an envelope. */
export const requestAllCategoriesAPI = (token: Token) =>
  Api<MarketCategory[]>(ApiEndpoint.MARKETPLACE_CATEGORIES, 'GET', token);

/** Answers with the record itself, without an envelope. */
export const requestSingleProductAPI = (token: Token, id: string) =>
  Api<ProductDetail>(ApiEndpoint.MARKETPLACE_SINGLE_PRODUCT(id), 'GET', token);

/**
 * Paging goes along with either a filter or a seller, so the same address serves the general list
 * and the products of one seller.
 */
export const requestProductsAPI = (
  token: Token,
  query: Page & (ProductFilter | { seller: string }),
) => Api<Products>(ApiEndpoint.MARKETPLACE_PRODUCTS, 'GET', token, { ...query });

export const requestSearchResultsAPI = (token: Token, query: Page & { keyword?: string }) =>
  Api<Products>(ApiEndpoint.MARKETPLACE_SEARCH_RESULTS, 'GET', token, { ...query });

export const requestWishlistAPI = (token: Token, query: Page) =>
  Api<Products>(ApiEndpoint.MARKETPLACE_WISHLIST, 'GET', token, { ...query });

export const requestAddToWishlistAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.MARKETPLACE_ADD_TO_WISHLIST(id), 'POST', token);

export const requestRemoveFromWishlistAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.MARKETPLACE_REMOVE_FROM_WISHLIST(id), 'POST', token);

/**
 * Takes no pageSize, unlike the other paged lists, so a caller cannot choose the length of a page
 * here.
 */
export const requestSellerProductsAPI = (
  token: Token,
  query: { keyword: string; pageNo: number },
) => Api<Products>(ApiEndpoint.MARKETPLACE_SELLER_PRODUCTS, 'GET', token, query);

export const deleteSellerProductAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.MARKETPLACE_SINGLE_PRODUCT(id), 'DELETE', token);

export const changeConditionProductAPI = (
  token: Token,
  id: string,
  active: 'activate' | 'deactivate',
) => Api<Envelope>(ApiEndpoint.MARKETPLACE_PRODUCT_STATE(id, active), 'POST', token);

/** Answers with the list itself, without an envelope. */
export const requestBuyingChannelsAPI = (token: Token) =>
  Api<BuyingChannel[]>(ApiEndpoint.MARKETPLACE_BUYING_CHANNELS, 'GET', token);

/** Without an id it adds a new product. */
export const requestToAddUpdateProductAPI = (token: Token, form: FormData, id?: string) =>
  id
    ? formDataApi(ApiEndpoint.MARKETPLACE_SINGLE_PRODUCT(id), 'PUT', token, form)
    : formDataApi(ApiEndpoint.MARKETPLACE_PRODUCTS, 'POST', token, form);

/**
 * The flag is optional in the answer, so a caller has to cope with an envelope that lacks it.
 */
export const requestTermsConditionsStatusAPI = (token: Token) =>
  Api<Envelope<{ isNotify?: boolean }>>(ApiEndpoint.MARKETPLACE_TERMS_CONDITIONS, 'GET', token);

export const postTermsConditionsStatusAPI = (token: Token) =>
  Api<Envelope>(ApiEndpoint.MARKETPLACE_TERMS_CONDITIONS, 'POST', token);
