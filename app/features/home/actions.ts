import { createAction } from '@reduxjs/toolkit';

import type {
  Banner,
  ChatContact,
  HomeConfig,
  LatestArticle,
  LatestAuction,
  LatestProduct,
  MarketQuery,
  MenuItem,
} from './types';

export const getBanners = createAction('GET_BANNERS');
export const setBanners = createAction<Banner[]>('SET_BANNERS');
/** Loads both menus. */
export const getUserMenu = createAction('GET_USER_MENU');
export const saveUserMenu = createAction<MenuItem[]>('SAVE_USER_MENU');
export const saveUserFeatureMenu = createAction<MenuItem[]>('SAVE_USER_FEATURE_MENU');

export const getHomeConfig = createAction('GET_HOME_CONFIG');
export const setHomeConfig = createAction<HomeConfig>('SET_HOME_CONFIG');
export const getLatestArticles = createAction('GET_LATEST_ARTICLES');
export const setLatestArticles = createAction<LatestArticle[]>('SET_LATEST_ARTICLES');
export const getLatestMarketData = createAction<MarketQuery | undefined>('GET_LATEST_MARKET');
export const setLatestMarket = createAction<LatestProduct[]>('SET_LATEST_MARKET');
export const setLoadMoreMarket = createAction<LatestProduct[]>('SET_LOAD_MORE_MARKET');
export const getLatestAuctionData = createAction('GET_LATEST_AUCTION');
export const setLatestAuction = createAction<LatestAuction[]>('SET_LATEST_AUCTION');

export const requestDolphinToken = createAction('REQUEST_DOLPHIN_TOKEN');
export const saveDolphinToken = createAction<string>('SAVE_DOLPHIN_TOKEN');
/** After a talk with the chat bot. */
export const requestDolphinData = createAction('REQUEST_DOLPHIN_DATA');
export const saveDolphinData = createAction<ChatContact>('SAVE_DOLPHIN_DATA');

/** "YYYY-MM-DD": the office's beacon checks nobody in twice a day, so that another status can be told afterwards. */
export const setCheckInDay = createAction<string>('SET_CHECK_IN_DAY');
