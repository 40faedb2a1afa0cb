/*
 * Registers the feature with its actions and screen name; sagas and screen load on demand.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { CentralizedApprovalRoutes } from './routes';

export const centralizedApproval: Feature<CentralizedApprovalRoutes> = {
  actions,
  screens: { CentralizedApprovalContainer: {} },
  contents: () => import('./contents'),
};
