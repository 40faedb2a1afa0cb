/*
 * Registers the reports feature with its actions and three screen names, and imports its contents
 * only when asked.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { ReportsRoutes } from './routes';

export const reports: Feature<ReportsRoutes> = {
  actions,
  screens: {
    ProductivityReportContainer: {},
    HealthWorkingStatusReportContainer: {},
    WFOReservationReport: {},
  },
  contents: () => import('./contents'),
};
