import type { SagaGenerator } from 'typed-redux-saga';

import type { Envelope, Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { orNone, request } from '@/core/backend/request';
import { quietly } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';

import * as actions from './actions';
import * as api from './api';
import { chatSagas } from './chat-sagas';

/** Tells whoever has pulled home down. What loads by itself shows in its own place that it failed. */
function tellWhoeverWaits(failure: Failure, { callback }: { callback?: unknown }) {
  return (callback ? handleErrors : quietly)(failure);
}

/** Where there is nothing, the backend may send no list. Its place stays empty then, also while it loads anew. */
function* listOf<Row>(asked: SagaGenerator<Envelope<Row[]>>): SagaGenerator<{ data: Row[] }> {
  const { data = [] } = yield* asked;
  return { data };
}

const getBannerSaga = loader(actions.getBanners, {
  run: () => listOf(orNone(request(api.getBanners), [])),
  failed: tellWhoeverWaits,
});

const getUserMenuSaga = loader(actions.getUserMenu, {
  run: ({ feature }) =>
    listOf(orNone(request(api.requestUserMenu, { channel: 'MOBILE', feature }), [])),
  failed: quietly,
});

const getHomeConfigSaga = loader(actions.getHomeConfig, {
  *run() {
    const { data: flags = {} } = yield* request(api.getHomeConfig);
    const shown = Object.entries(flags).filter(([, flag]) => Number(flag) === 1);
    return { data: shown.map(([part]) => part) };
  },
  failed: tellWhoeverWaits,
});

const getLatestArticlesSaga = loader(actions.getLatestArticles, {
  run: ({ lang }) => listOf(request(api.getLatestArticles, { category: 'News & Articles', lang })),
  failed: tellWhoeverWaits,
});

const getLatestEmarketSaga = loader(actions.getLatestMarketData, {
  run: () => listOf(request(api.getLatestMarket, { order: 'LATEST', pageNo: 1, pageSize: 5 })),
  failed: tellWhoeverWaits,
});

const getLatestAuctionSaga = loader(actions.getLatestAuctionData, {
  run: () =>
    listOf(
      request(api.getLatestAuction, {
        publishOrder: 'PUBLISHEDDESC',
        status: 'ONGOING',
        pageNo: 1,
        pageSize: 3,
      }),
    ),
  failed: quietly,
});

const getBeaconListSaga = loader(actions.getBeaconList, {
  *run() {
    const query = { order: 'LATEST', pageNo: 1, pageSize: 99999 };
    const { data } = yield* listOf(request(api.getBeaconList, query));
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
