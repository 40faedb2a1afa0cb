/*
 * Binds the loading actions of home to their backend requests. Each loader has a run part that
 * fetches and shapes the data, and a failed part that decides whether a failure is kept quiet or
 * raises an alert if somebody waits for the data. The list at the end joins them with the sagas of
 * the chat.
 */
import { orEmpty, orNone, request } from '@/core/backend/request';
import { alertIfAwaited, quietly } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';

import * as actions from './actions';
import * as api from './api';
import { chatSagas } from './chat-sagas';

const getBannerSaga = loader(actions.getBanners, {
  run: () => orNone(request(api.getBanners), []),
  failed: alertIfAwaited,
});

const getUserMenuSaga = loader(actions.getUserMenu, {
  run: ({ feature }) => orNone(request(api.requestUserMenu, { channel: 'MOBILE', feature }), []),
  failed: quietly,
});

const getHomeConfigSaga = loader(actions.getHomeConfig, {
  *run() {
    const { data: flags = {} } = yield* request(api.getHomeConfig);
    // Flags come as numbers, texts or booleans, and Number makes 1 of 1, "1" and true. So {
    // eMarket: "1", auction: 0, spotlight: true } becomes ["eMarket", "spotlight"].
    const shown = Object.entries(flags).filter(([, flag]) => Number(flag) === 1);
    return { data: shown.map(([part]) => part) };
  },
  failed: alertIfAwaited,
});

const getLatestArticlesSaga = loader(actions.getLatestArticles, {
  run: ({ lang }) =>
    orEmpty(request(api.getLatestArticles, { category: 'News & Articles', lang }), []),
  failed: alertIfAwaited,
});

const getLatestEmarketSaga = loader(actions.getLatestMarketData, {
  run: () => orEmpty(request(api.getLatestMarket, { order: 'LATEST', pageNo: 1, pageSize: 5 }), []),
  failed: alertIfAwaited,
});

const getLatestAuctionSaga = loader(actions.getLatestAuctionData, {
  run: () =>
    orEmpty(
      request(api.getLatestAuction, {
        publishOrder: 'PUBLISHEDDESC',
        status: 'ONGOING',
        pageNo: 1,
        pageSize: 3,
      }),
      [],
    ),
  failed: quietly,
});

const getBeaconListSaga = loader(actions.getBeaconList, {
  *run() {
    // Asks for the beacons in a single large page, as no second page is requested.
    const query = { order: 'LATEST', pageNo: 1, pageSize: 99999 };
    const { data = [] } = yield* request(api.getBeaconList, query);
    // Beacons without a truthy status are dropped here, so readers of the list need not check it.
    return { data: data.filter(({ status }) => status) };
  },
  failed: quietly,
});

export const homeSagas = [
  getBannerSaga,
  getUserMenuSaga,
  getHomeConfigSaga,
  getLatestArticlesSaga,
  getLatestEmarketSaga,
  getLatestAuctionSaga,
  getBeaconListSaga,
  ...chatSagas,
];
