import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';
import type { Language } from '@/i18n';

import type {
  Banner,
  LatestArticle,
  LatestAuction,
  LatestProduct,
  MenuItem,
  OfficeBeacon,
} from './types';

export const getBanners = createLoadAction<Banner[]>('GET_BANNERS');
/** The menu of the drawer; with `feature` the groups of features, each with its features in `subMenu`. */
export const getUserMenu = createLoadAction<MenuItem[], { feature?: true }>('GET_USER_MENU');
/** The names of the parts of home that are shown. */
export const getHomeConfig = createLoadAction<string[]>('GET_HOME_CONFIG');
export const getLatestArticles = createLoadAction<LatestArticle[], { lang: Language }>(
  'GET_LATEST_ARTICLES',
);
export const getLatestMarketData = createLoadAction<LatestProduct[]>('GET_LATEST_MARKET');
export const getLatestAuctionData = createLoadAction<LatestAuction[]>('GET_LATEST_AUCTION');
/** Only iPhones need to know the beacons before they search. */
export const getBeaconList = createLoadAction<OfficeBeacon[]>('GET_BEACON_LIST');

export const requestDolphinToken = createAction('REQUEST_DOLPHIN_TOKEN');
export const saveDolphinToken = createAction<string>('SAVE_DOLPHIN_TOKEN');
/** Asks the user for an opinion after a chat with the bot, if the vendor wants one. */
export const requestDolphinData = createAction('REQUEST_DOLPHIN_DATA');

export const setDrawerOpen = createAction<boolean>('SET_DRAWER_OPEN');
/** "YYYY-MM-DD". No beacon checks the user in again on that day, so that they can change the status. */
export const setCheckInDay = createAction<string | undefined>('SET_CHECK_IN_DAY');
