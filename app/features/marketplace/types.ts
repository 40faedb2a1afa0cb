import type { Upload } from '@/platform/files/types';

export interface MarketCategory {
  id: string;
  name: string;
}

/** A product in a list. */
export interface MarketProduct {
  id: string;
  name: string;
  /** Whole rupiah. */
  price: number;
  /** The address of its first photo. */
  cover?: string;
  /** "NEW" or "USED". */
  condition?: string;
  likes?: number;
  /** False if the seller has switched it off. Then it cannot be opened. */
  active?: boolean;
}

export interface MarketSeller {
  /** The seller's user id. */
  id: string;
  name: string;
  email: string;
  mobilePhone?: string;
}

export interface BuyingChannel {
  id: string;
  name: string;
}

export interface ProductBuyingChannel {
  buyingChannel: BuyingChannel;
  /** The address as the seller typed it. */
  url?: string;
}

/** A photo that is already stored. */
interface StoredPhoto {
  id: string;
  path: string;
}

export interface ProductDetail extends MarketProduct {
  /** The cover first. */
  images?: StoredPhoto[];
  /** It is on the user's wishlist. */
  liked?: boolean;
  category?: MarketCategory;
  createdAt?: string;
  description?: string;
  tags?: string[];
  seller?: MarketSeller;
  buyingChannels?: ProductBuyingChannel[] | null;
}

/** What a seller sends, with the cover first among the photos. */
export interface ProductDraft {
  photos: (StoredPhoto | Upload)[];
  name: string;
  /** Its id. */
  category: string;
  condition: string;
  description: string;
  /** Holds digits only. */
  price: string;
  tags: string[];
  channels: { id: string; url: string }[];
}

export interface ProductFilter {
  /** A `PRICE_ORDER` or `PUBLISH_ORDER`. */
  order: string;
  /** Its id. */
  category?: string;
  /** Empty for any. */
  condition?: string;
  /** 10 when left out. */
  pageSize?: number;
}
