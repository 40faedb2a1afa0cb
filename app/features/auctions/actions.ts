/*
 * Defines the actions with which auction screens ask for data and send bids, receipts and claims.
 * Those made with `createLoadAction` name the type of what is loaded first, then the parameters
 * and, for a single auction, its head. The others carry a callback in the payload, through which
 * the sender hears back.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';
import type { Upload } from '@/platform/files/types';

import type {
  AuctionBidder,
  AuctionCount,
  AuctionDetail,
  AuctionOrders,
  AuctionSummary,
  AuctionTab,
  AuctionWinner,
  Claim,
} from './types';

export const requestAuctionCategories = createLoadAction<AuctionCount[]>(
  'AUCTION/REQUEST_AUCTION_CATEGORIES',
);
export const requestAuctionList = createLoadAction<
  AuctionSummary[],
  AuctionOrders & { selectedCategory: AuctionTab }
>('AUCTION/REQUEST_AUCTION_LIST');
/** The rows are the bidders, the auction itself is the head. */
export const requestAuction = createLoadAction<AuctionBidder[], { id: string }, AuctionDetail>(
  'AUCTION/REQUEST_AUCTION',
);
export const requestWinner = createLoadAction<AuctionWinner, { id: string }>(
  'AUCTION/REQUEST_WINNER',
);

export const requestToMakeBid = createAction<{
  id: string;
  bid: number;
  /** Called with a code when the bid was refused. */
  callback: (errorCode?: number) => void;
}>('AUCTION/REQUEST_TO_MAKE_BID');

/**
 * The callback hands over the id of the stored receipt. A claim refers to its receipt by such an
 * id, not by the file.
 */
export const uploadPayReceipt = createAction<{
  id: string;
  file: Upload;
  callback: (receiptId: string) => void;
}>('AUCTION/UPLOAD_PAY_RECEIPT');
export const deletePayReceipt = createAction<{ id: string; callback: () => void }>(
  'AUCTION/DELETE_PAY_RECEIPT',
);
/**
 * The fields of the claim lie beside `id` and `callback` in one flat payload.
 */
export const onSubmitDetails = createAction<Claim & { id: string; callback: () => void }>(
  'AUCTION/ON_SUBMIT_WINNER_DETAILS',
);
