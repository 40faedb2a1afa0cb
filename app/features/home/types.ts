/** One entry of the server's menus. */
export interface MenuItem {
  ID: string;
  /** Holds entities, such as "&amp;". */
  nameEN: string;
  nameID: string;
  /** The drawer shows entries with 1. */
  status?: number;
  seqNo: number | string;
  iconSmall?: string;
  iconBig?: string;
  /** A path of the app or a full address. */
  target?: string;
  /** Stands in place of a target. */
  subMenu?: MenuItem[] | null;
}

type PerPhone = Partial<Record<'android' | 'ios', string>>;

/** Another app, and its ids in the stores. */
export interface PartnerApp extends PerPhone {
  uri: string | PerPhone;
}

export interface Banner {
  id: string;
  targetURL?: string;
  /** Counts in place of `targetURL` where both are there. */
  targetMobileURL?: string;
  deepLink?: PartnerApp;
  /** The page with which the article of its `id` closes, to which it leads without any of these. */
  viewDetailUrl?: string;
  /** "<h1>Heading</h1><br>Text"; without both parts the picture holds its words itself. */
  contentEN?: string;
  contentID?: string;
  lowResURL?: string;
  /** Tells a new picture from the old one, which had the same address. */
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
  /** Counts whole rupiah. */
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
