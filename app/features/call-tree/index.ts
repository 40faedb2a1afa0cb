/*
 * Registers the actions and route names right away, and leaves sagas and screens to a dynamic
 * import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { CallTreeRoutes } from './routes';

export const callTree: Feature<CallTreeRoutes> = {
  actions,
  screens: {
    GraphicDashboard: {},
    GraphicsReportContainer: {},
    SummaryDirectorate: {},
    BreakdownGroupHead: {},
  },
  contents: () => import('./contents'),
};
