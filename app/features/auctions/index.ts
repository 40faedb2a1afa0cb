import type { Feature } from '@/core/feature';

import * as actions from './actions';

export const auctions: Feature = {
  actions,
  contents: () => import('./contents'),
};
