import type { Contents } from '@/core/feature';

import { auctionSagas } from './sagas';

const contents: Contents = {
  workers: auctionSagas,
};

export default contents;
