/** One entry of the server's menus. */
export interface MenuItem {
  ID: string;
  /** With entities, such as "&amp;". */
  nameEN: string;
  nameID: string;
  /** The drawer shows those with 1. */
  status?: number;
  seqNo: number | string;
  iconSmall?: string;
  iconBig?: string;
  /** A path of the app or a full address. */
  target?: string;
  /** In place of a target. */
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
  /** Comes before `targetURL`. */
  targetMobileURL?: string;
  deepLink?: PartnerApp;
  /** The page with which the article of its `id` closes, to which it leads without any of these. */
  viewDetailUrl?: string;
  /** "<h1>Heading</h1><br>Text"; without both parts the picture holds its words itself. */
  contentEN?: string;
  contentID?: string;
  lowResURL?: string;
  /** A new picture has the same address. */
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
  /** Whole rupiah. */
  price: number;
  /** The address of its picture. */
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

export interface MarketQuery {
  page?: number;
  /** Adds to the products that are there. */
  loadMore?: boolean;
  category?: string;
  order?: string;
}

/** How the chat vendor knows a user. It sends more fields than these, and wants most of them back. */
export interface ChatContact {
  id: string;
  /** The first is the employee's id. */
  socialIdWebchat?: string[];
  /** JSON texts of `ContactField`. */
  additionalField?: string[];
  [field: string]: unknown;
}

export interface ContactField {
  name: string;
  value?: unknown;
}
