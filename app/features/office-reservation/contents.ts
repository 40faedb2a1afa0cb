/*
 * Gathers the sagas and screens of the feature in one object. Its static imports pull in all of
 * them, so whoever loads this module loads the whole feature; index.ts does so with a dynamic
 * import.
 */
import type { Contents } from '@/core/store/feature';

import type { OfficeReservationRoutes } from './routes';
import { officeReservationSagas } from './sagas';
import SelfAssessmentWFOReservationContainer from './screens/SelfAssessmentWFOReservationContainer';
import WFOReservationCalendarContainer from './screens/WFOReservationCalendarContainer';
import WFOReservationConfirmationContainer from './screens/WFOReservationConfirmationContainer';
import WFOReservationContainer from './screens/WFOReservationContainer';
import WFOReservationRequestContainer from './screens/WFOReservationRequestContainer';
import WFOReservationResultsContainer from './screens/WFOReservationResultsContainer';

const contents: Contents<OfficeReservationRoutes> = {
  workers: officeReservationSagas,
  screens: {
    // Each entry is a function that returns the component, not the component itself. The keys are
    // the same as in index.ts.
    WFOReservationContainer: () => WFOReservationContainer,
    WFOReservationCalendarContainer: () => WFOReservationCalendarContainer,
    WFOReservationConfirmationContainer: () => WFOReservationConfirmationContainer,
    WFOReservationResultsContainer: () => WFOReservationResultsContainer,
    WFOReservationRequestContainer: () => WFOReservationRequestContainer,
    SelfAssessmentWFOReservationContainer: () => SelfAssessmentWFOReservationContainer,
  },
};

/**
 * The dynamic import in index.ts yields a module object, with this value as its default.
 */
export default contents;
