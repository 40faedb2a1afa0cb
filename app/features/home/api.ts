/*
 * Describes the requests behind the home screen, each as one call to `Api` with its path, reply
 * type and arguments. The company's own endpoints take the session token and wrap their replies in
 * `Envelope`. The chat vendor's take another token, which `requestDolphinToken` obtains first, and
 * pass the vendor's settings as the last argument. Nothing is kept here between calls.
 */
import { Api, path, type Envelope, type Token } from '@/core/backend/api';
import { EnvConfig } from '@/core/settings';
import type { Language } from '@/i18n';

import { withoutSurveyMark } from './chat-contact';
import type {
  Banner,
  ChatContact,
  HomeConfig,
  LatestArticle,
  LatestAuction,
  LatestProduct,
  MenuItem,
  OfficeBeacon,
} from './types';

const ApiEndpoint = {
  GET_BANNERS: '/cms/banner/myBanner/HOME',
  REQUEST_USER_MENU: '/user/myMenu',
  GET_HOME_CONFIG: '/form/config-home-page',
  GET_LATEST_ARTICLE: '/cms/article/latest',
  GET_LATEST_MARKET: '/emarket/product',
  GET_LATEST_AUCTION: '/myauction',
  GET_BEACON_LIST: '/ert/wfo/get-device',
  // The last ones belong to the chat vendor, whose replies have no envelope.
  AUTH_URL: '/dolphin/apiv1/graph/auth',
  CONTACTS: '/dolphin/apiv1/graph/contacts',
  // A function, unlike its neighbours, because the contact's id is part of the path.
  UPDATE_CONTACT: (id: string) => path`/dolphin/apiv1/graph/contacts/update/${id}`,
};
const { THREE_DOLPHINES } = EnvConfig;

export const getBanners = (token: Token) =>
  Api<Envelope<Banner[]>>(ApiEndpoint.GET_BANNERS, 'GET', token, { id: 'HOME' });

export const requestUserMenu = (token: Token, query: { channel: 'MOBILE'; feature?: true }) =>
  Api<Envelope<MenuItem[]>>(ApiEndpoint.REQUEST_USER_MENU, 'GET', token, query);

export const getHomeConfig = (token: Token) =>
  Api<Envelope<HomeConfig>>(ApiEndpoint.GET_HOME_CONFIG, 'GET', token);

export const getLatestArticles = (token: Token, query: { category: string; lang: Language }) =>
  Api<Envelope<LatestArticle[]>>(ApiEndpoint.GET_LATEST_ARTICLE, 'GET', token, query);

export const getLatestMarket = (
  token: Token,
  query: { order: string; pageNo: number; pageSize: number },
) => Api<Envelope<LatestProduct[]>>(ApiEndpoint.GET_LATEST_MARKET, 'GET', token, query);

export const getLatestAuction = (
  token: Token,
  query: { publishOrder: string; status: string; pageNo: number; pageSize: number },
) => Api<Envelope<LatestAuction[]>>(ApiEndpoint.GET_LATEST_AUCTION, 'GET', token, query);

export const getBeaconList = (
  token: Token,
  query: { order: string; pageNo: number; pageSize: number },
) => Api<Envelope<OfficeBeacon[]>>(ApiEndpoint.GET_BEACON_LIST, 'GET', token, query);

/**
 * The only request without a token, since its reply brings the one that both contact requests
 * need. The first null stands for that token and the second for the query, so the account travels
 * in the body.
 */
export const requestDolphinToken = (body: { username: string; password: string }) =>
  Api<{ token?: string }>(ApiEndpoint.AUTH_URL, 'POST', null, null, body, THREE_DOLPHINES);

export const requestDolphinContacts = (
  dolphinToken: Token,
  { firstName, lastName, phone }: { firstName: string; lastName: string; phone: string },
) => {
  // Asks for at most ten contacts from the first on. Several people may match a name and phone, so
  // the caller still has to pick the right one by its id.
  const query = { start: 0, lastName, phone, count: 10, firstName };
  return Api<{ data?: ChatContact[] }>(
    ApiEndpoint.CONTACTS,
    'GET',
    dolphinToken,
    query,
    null,
    THREE_DOLPHINES,
  );
};

/**
 * Sends the contact back with its remaining fields rather than the mark alone, so pass the contact
 * as it was received.
 */
export const clearSurveyMark = (dolphinToken: Token, contact: ChatContact) =>
  Api<unknown>(
    ApiEndpoint.UPDATE_CONTACT(contact.id),
    'PUT',
    dolphinToken,
    null,
    withoutSurveyMark(contact),
    THREE_DOLPHINES,
  );
