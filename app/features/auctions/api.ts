/*
 * Wraps the auction endpoints of the backend in typed functions, one for each request, which take
 * the user's token first. Queries and JSON bodies go through `Api`, the two receipt requests
 * through `formDataApi`. The functions keep no state and hand back what these two return, so
 * replies and errors are left to the caller.
 */
import { Api, formDataApi, path, type Envelope, type Token } from '@/core/backend/api';

import type {
  AuctionCount,
  AuctionDetail,
  AuctionOrders,
  AuctionSummary,
  AuctionTab,
  AuctionWinner,
  Claim,
} from './types';

const ApiEndpoint = {
  GET_AUCTION_CATEGORIES: '/myauction/count-status',
  GET_AUCTION_LIST: '/myauction',
  GET_AUCTION: (id: string) => path`/myauction/${id}`,
  MAKE_BID: (id: string) => path`/myauction/${id}/bid`,
  GET_WINNER: (id: string) => path`/myauction/${id}/winner`,
  // Uploading and deleting share one address and differ by method alone. The id in it is that of
  // the auction, not that of the receipt.
  UPLOAD_PAY_RECEIPT: (id: string) => path`/myauction/pay-receipt/${id}/image`,
  DELETE_PAY_RECEIPT: (id: string) => path`/myauction/pay-receipt/${id}/image`,
  AUCTION_SUBMIT_WINNER_DETAILS: (id: string) => path`/myauction/${id}/submit`,
};

interface Page {
  pageNo: number;
  pageSize: number;
}

export const requestAuctionCategoriesAPI = (token: Token) =>
  Api<Envelope<AuctionCount[]>>(ApiEndpoint.GET_AUCTION_CATEGORIES, 'GET', token);

export const requestAuctionListAPI = (
  token: Token,
  query: Page & { status: AuctionTab } & AuctionOrders,
) => Api<Envelope<AuctionSummary[]>>(ApiEndpoint.GET_AUCTION_LIST, 'GET', token, { ...query });

/**
 * The page applies to the bidders; the auction itself has no pages.
 */
export const requestAuctionAPI = (token: Token, id: string, query: Page) =>
  Api<Envelope<AuctionDetail>>(ApiEndpoint.GET_AUCTION(id), 'GET', token, { ...query });

/**
 * `null` holds the place of the query, so that the amount goes out as the body.
 */
export const requestToMakeBidAPI = (token: Token, id: string, body: { amount: number }) =>
  Api<Envelope>(ApiEndpoint.MAKE_BID(id), 'POST', token, null, body);

export const requestWinnerAPI = (token: Token, id: string) =>
  Api<Envelope<AuctionWinner>>(ApiEndpoint.GET_WINNER(id), 'GET', token);

/**
 * The type argument is the bare `{ id }`, without the `Envelope` that the `Api` requests name.
 */
export const uploadPayReceiptAPI = (token: Token, id: string, form: FormData) =>
  formDataApi<{ id: string }>(ApiEndpoint.UPLOAD_PAY_RECEIPT(id), 'POST', token, form);

export const deletePayReceiptAPI = (token: Token, id: string) =>
  formDataApi(ApiEndpoint.DELETE_PAY_RECEIPT(id), 'DELETE', token);

export const onSubmitWinnerDetailsAPI = (token: Token, id: string, body: Claim) =>
  Api<Envelope>(ApiEndpoint.AUCTION_SUBMIT_WINNER_DETAILS(id), 'POST', token, null, body);
