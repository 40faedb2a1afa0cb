export type AuctionStatus = 'UPCOMING' | 'ONGOING' | 'COMPLETED';
/** The last one holds the auctions that the user bids in, each with its own status. */
export type AuctionTab = AuctionStatus | 'MY_BIDS';

export interface AuctionCount {
  status: AuctionTab;
  value: number;
}

export interface AuctionOrders {
  priceOrder: string;
  publishOrder: string;
}

/** All amounts are whole rupiah. */
export interface AuctionSummary {
  id: string;
  name: string;
  /** A file of `/auction/image/`. */
  image?: string;
  /** A key of `LABEL_TYPES`. */
  category?: string;
  status: AuctionStatus;
  startingBid: number;
  /** May be missing while it is 0. */
  highestBid?: number;
  startTime: string;
  endTime: string;
  /** The user has won it. */
  isWinner?: boolean;
}

export interface AuctionBidder {
  userId: string;
  name: string;
  bidAmount: number;
}

export interface AuctionDetail extends AuctionSummary {
  description?: string;
  additionalImages?: string[] | null;
  /** Bids grow by multiples of it. */
  multiplier?: number;
  /** One page of them. */
  bidders?: AuctionBidder[];
}

export interface AuctionWinner {
  /** Missing when nobody has won. */
  winnerUserId?: string;
  name?: string;
  winnerBidAmount: number;
  /** It is the user, */
  isWinner?: boolean;
  /** who has claimed it already. */
  isSubmitted?: boolean;
  phoneNumber?: string | null;
  address?: string | null;
  /** The id of the uploaded receipt. */
  paymentReceipt?: string | null;
  auction?: { id: string; name?: string };
  /** Where to pay. */
  bankInfo?: { logo?: string; accountName?: string; accountNumber?: string } | null;
}

export interface Claim {
  name: string;
  phoneNumber: string;
  address: string;
  /** The id of the receipt. */
  image: string;
}
