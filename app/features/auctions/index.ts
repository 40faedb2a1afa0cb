import type { Feature } from '@/core/feature';

import { auctionSagas } from './sagas';

export const auctions: Feature = { workers: () => auctionSagas };
