/*
 * Bundles the actions, the screen names and a lazy import of the contents into one feature for the
 * store.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { HealthRoutes } from './routes';

export const health: Feature<HealthRoutes> = {
  actions,
  screens: {
    HealthDashboard: {},
    HealthSubmission: {},
    ON_LEAVE_SUBMISSION: {},
    MoodSubmissionContainer: {},
    QRScanStatusDetailContainer: {},
  },
  contents: () => import('./contents'),
};
