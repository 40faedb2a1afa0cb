import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { Failure } from '@/core/api';
import { selectedLanguage } from '@/core/app-selectors';
import { request } from '@/core/request';
import { quietly, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';
import { chatSagas } from './chat-sagas';
import type { MenuItem } from './types';

// Nobody asked for what loads here: its place on the screen shows that it failed.
// Where there is nothing, the backend may send null in place of a list.

const getBannerSaga = worker(actions.getBanners, {
  latest: true,
  *run() {
    const { data } = yield* request(api.getBanners);
    yield* put(actions.setBanners(data ?? []));
  },
  *failed(failure) {
    if (failure.status === 400) yield* put(actions.setBanners([]));
    else yield* call(quietly, failure);
  },
});

/** Empty when the backend knows none for this user. */
function* requestMenu(feature?: true): SagaGenerator<MenuItem[]> {
  try {
    const query = { channel: 'MOBILE', feature } as const;
    const { data } = yield* request(api.requestUserMenu, query);
    return data ?? [];
  } catch (error) {
    if (error instanceof Failure && error.status === 400) return [];
    throw error;
  }
}

const getUserMenuSaga = worker(actions.getUserMenu, {
  latest: true,
  *run() {
    yield* put(actions.saveUserMenu(yield* requestMenu()));
    yield* put(actions.saveUserFeatureMenu(yield* requestMenu(true)));
  },
  failed: quietly,
});

const getHomeConfigSaga = worker(actions.getHomeConfig, {
  latest: true,
  *run() {
    const { data } = yield* request(api.getHomeConfig);
    yield* put(actions.setHomeConfig(data ?? {}));
  },
  failed: quietly,
});

const getLatestArticlesSaga = worker(actions.getLatestArticles, {
  latest: true,
  *run() {
    const query = { category: 'News & Articles', lang: yield* select(selectedLanguage) };
    const { data } = yield* request(api.getLatestArticles, query);
    yield* put(actions.setLatestArticles(data ?? []));
  },
  failed: quietly,
});

const getLatestEmarketSaga = worker(actions.getLatestMarketData, {
  latest: true,
  *run(payload) {
    const { page = 1, loadMore, category, order = 'LATEST' } = payload ?? {};
    const query = { order, pageNo: page, pageSize: 5, category };
    const { data } = yield* request(api.getLatestMarket, query);
    const products = data ?? [];
    yield* put(loadMore ? actions.setLoadMoreMarket(products) : actions.setLatestMarket(products));
  },
  failed: quietly,
});

const getLatestAuctionSaga = worker(actions.getLatestAuctionData, {
  latest: true,
  *run() {
    const query = { publishOrder: 'PUBLISHEDDESC', status: 'ONGOING', pageNo: 1, pageSize: 3 };
    const { data } = yield* request(api.getLatestAuction, query);
    yield* put(actions.setLatestAuction(data ?? []));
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
  ...chatSagas,
];
