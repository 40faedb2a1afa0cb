import type { Feature } from '@/core/feature';

import * as actions from './actions';

export const officeReservation: Feature = {
  actions,
  contents: () => import('./contents'),
};
