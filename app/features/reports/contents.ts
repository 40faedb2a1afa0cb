/*
 * Gathers the reports feature for the app: its sagas as workers, and a function for each route
 * that returns the screen.
 */
import type { Contents } from '@/core/store/feature';

import type { ReportsRoutes } from './routes';
import { reportsSagas } from './sagas';
import HealthWorkingStatusReportContainer from './screens/HealthWorkingStatusReportContainer';
import ProductivityReportContainer from './screens/ProductivityReportContainer';
import ReservationReportContainer from './screens/ReservationReportContainer';

/**
 * The keys are route names and may differ from the component, as in `WFOReservationReport`.
 */
const contents: Contents<ReportsRoutes> = {
  workers: reportsSagas,
  screens: {
    ProductivityReportContainer: () => ProductivityReportContainer,
    HealthWorkingStatusReportContainer: () => HealthWorkingStatusReportContainer,
    WFOReservationReport: () => ReservationReportContainer,
  },
};

export default contents;
