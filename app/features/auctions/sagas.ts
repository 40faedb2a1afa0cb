import { request } from '@/core/request';
import { overlay, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';
import { navigateToAuction } from './routes';

const requestAuctionSaga = worker(actions.requestAuction, {
  latest: true,
  busy: overlay,
  *run({ id }) {
    yield* request((token) => api.requestAuctionAPI(token, id));
    navigateToAuction();
  },
});

export const auctionSagas = [requestAuctionSaga];
