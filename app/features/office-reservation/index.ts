/*
 * Describes the feature to the app: actions and reducer are imported at once, while sagas and
 * screens wait behind a dynamic import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { wfoReservationReducer } from './reducer';
import type { OfficeReservationRoutes } from './routes';

export const officeReservation: Feature<OfficeReservationRoutes> = {
  actions,
  reducers: { wfoReservationReducer },
  screens: {
    WFOReservationContainer: {},
    WFOReservationCalendarContainer: {},
    WFOReservationConfirmationContainer: {},
    WFOReservationResultsContainer: {},
    WFOReservationRequestContainer: {},
    SelfAssessmentWFOReservationContainer: {},
  },
  // Nothing here may import the screens statically, or they would load at once.
  contents: () => import('./contents'),
};
