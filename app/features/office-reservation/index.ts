import type { Feature } from '@/core/feature';

import * as actions from './actions';
import type { OfficeReservationRoutes } from './routes';

export const officeReservation: Feature<OfficeReservationRoutes> = {
  actions,
  screens: {
    WFOReservationContainer: {},
    WFOReservationCalendarContainer: {},
    WFOReservationConfirmationContainer: {},
    WFOReservationResultsContainer: {},
    WFOReservationRequestContainer: {},
    SelfAssessmentWFOReservationContainer: {},
  },
  contents: () => import('./contents'),
};
