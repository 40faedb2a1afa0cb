import type { PartnerApp } from '@/core/navigation/open-partner-app';

/** One entry of the server's menus. */
export interface MenuItem {
  ID: string;
  /** May contain entities, such as "&amp;". */
  nameEN: string;
  nameID: string;
  /** The drawer shows entries with 1. */
  status?: number;
  seqNo: number | string;
  iconSmall?: string;
  iconBig?: string;
  /** A path of the app or a full address. */
  target?: string;
  /** Used instead of a target. */
  subMenu?: MenuItem[] | null;
}

export interface Banner {
  id: string;
  targetURL?: string;
  /** Used instead of `targetURL` if there are both. */
  targetMobileURL?: string;
  deepLink?: PartnerApp;
  /** Without any of the targets above, the banner opens the article with its `id`, which ends with this page. */
  viewDetailUrl?: string;
  /** "<h1>Heading</h1><br>Text"; without both parts the text is in the picture. */
  contentEN?: string;
  contentID?: string;
  lowResURL?: string;
  /** Distinguishes a new picture from the old one at the same address. */
  updatedAt?: string;
}

export interface LatestArticle {
  id: string;
  titleEN: string;
  titleID: string;
  publishDateStart: string;
  viewDetailUrl: string;
}

export interface LatestProduct {
  id: string;
  name: string;
  /** In whole rupiah. */
  price: number;
  /** The address of the product's picture. */
  cover?: string;
}

export interface LatestAuction {
  id: string;
  name: string;
  /** A file of `/auction/image/`. */
  image?: string;
  /** A key of `LABEL_TYPES`. */
  category?: string;
  status: 'UPCOMING' | 'ONGOING' | 'COMPLETED';
}

/** Which parts of home are shown: 1, "1" or true. */
export type HomeConfig = Partial<
  Record<'eMarket' | 'auction' | 'newsAndArticle' | 'spotlight', number | string | boolean>
>;

export interface OfficeBeacon {
  deviceId: string;
  major: number;
  minor: number;
  /** True for a beacon that is in use. */
  status?: unknown;
}

/** How the chat vendor knows a user. It sends more fields than these, and wants most of them back. */
export interface ChatContact {
  id: string;
  /** Begins with the employee's id. */
  socialIdWebchat?: string[];
  /** JSON texts of `ContactField`. */
  additionalField?: string[];
  [field: string]: unknown;
}

export interface ContactField {
  name: string;
  value?: unknown;
}
