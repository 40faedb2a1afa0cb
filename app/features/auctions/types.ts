export type AuctionStatus = 'UPCOMING' | 'ONGOING' | 'COMPLETED';
/** `MY_BIDS` holds the auctions in which the user has bid, each with its own status. */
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
  /** The name of a file below `/auction/image/`. */
  image?: string;
  /** A key of `LABEL_TYPES`. */
  category?: string;
  /** Missing before the auction begins. */
  status?: AuctionStatus;
  startingBid: number;
  /** May be missing where it would be 0. */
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
  /** Bids grow by multiples of this amount. */
  multiplier?: number;
  /** One page of the bidders. */
  bidders?: AuctionBidder[];
}

export interface AuctionWinner {
  /** Missing when nobody has won. */
  winnerUserId?: string;
  name?: string;
  winnerBidAmount?: number;
  /** The user has won. */
  isWinner?: boolean;
  /** The user has claimed it already. */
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
