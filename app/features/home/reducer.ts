import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type {
  Banner,
  ChatContact,
  HomeConfig,
  LatestArticle,
  LatestAuction,
  LatestProduct,
  MenuItem,
} from './types';

interface HomeState {
  /** The banners. */
  sliderData?: Banner[];
  /** That of the drawer. */
  userMenu?: MenuItem[];
  /** Groups of features, which stand in their `subMenu`. */
  featureMenu?: MenuItem[];
  homeConfig?: HomeConfig;
  latestArticles?: LatestArticle[];
  latestMarketData?: LatestProduct[];
  latestAuctionData?: LatestAuction[];
  /** The chat vendor's own access token. */
  dolphinToken?: string;
  dolphinData?: ChatContact;
  /** The last one on which a beacon has checked the user in. */
  checkInDay?: string;
}

const initialState: HomeState = {};

export const homeReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setBanners, (state, { payload }) => {
      state.sliderData = payload;
    })
    .addCase(actions.saveUserMenu, (state, { payload }) => {
      state.userMenu = payload;
    })
    .addCase(actions.saveUserFeatureMenu, (state, { payload }) => {
      state.featureMenu = payload;
    })
    .addCase(actions.setHomeConfig, (state, { payload }) => {
      state.homeConfig = payload;
    })
    .addCase(actions.setLatestArticles, (state, { payload }) => {
      state.latestArticles = payload;
    })
    .addCase(actions.setLatestMarket, (state, { payload }) => {
      state.latestMarketData = payload;
    })
    .addCase(actions.setLoadMoreMarket, (state, { payload }) => {
      state.latestMarketData = [...(state.latestMarketData ?? []), ...payload];
    })
    .addCase(actions.setLatestAuction, (state, { payload }) => {
      state.latestAuctionData = payload;
    })
    .addCase(actions.saveDolphinToken, (state, { payload }) => {
      state.dolphinToken = payload;
    })
    .addCase(actions.saveDolphinData, (state, { payload }) => {
      state.dolphinData = payload;
    })
    .addCase(actions.setCheckInDay, (state, { payload }) => {
      state.checkInDay = payload;
    }),
);

declare module '@/core/state' {
  interface RootState {
    homeReducer: HomeState;
  }
}
