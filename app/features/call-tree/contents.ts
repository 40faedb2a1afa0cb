/*
 * Joins the sagas and the screen components of the call tree into one object, which index.ts loads
 * by a dynamic import.
 */
import type { Contents } from '@/core/store/feature';

import type { CallTreeRoutes } from './routes';
import { callTreeSagas } from './sagas';
import BreakdownGroupHeadContainer from './screens/BreakdownGroupHeadContainer';
import GraphicDashboardContainer from './screens/GraphicDashboardContainer';
import GraphicsReportContainer from './screens/GraphicsReportContainer';
import SummaryDirectorateContainer from './screens/SummaryDirectorateContainer';

/**
 * The screen keys have to match CallTreeRoutes, and each value is a function that returns the
 * component, not the component itself.
 */
const contents: Contents<CallTreeRoutes> = {
  workers: callTreeSagas,
  screens: {
    GraphicDashboard: () => GraphicDashboardContainer,
    GraphicsReportContainer: () => GraphicsReportContainer,
    SummaryDirectorate: () => SummaryDirectorateContainer,
    BreakdownGroupHead: () => BreakdownGroupHeadContainer,
  },
};

export default contents;
