import { navigateTo, popCurrentAndNavigateTo } from '@/core/navigation/navigation';

import type { Reservation, ResultsType } from './types';

export interface OfficeReservationRoutes {
  WFOReservationContainer: undefined;
  WFOReservationCalendarContainer: undefined;
  /** Asks before the days of this month that need it go to the leader. `timedOut` could not be confirmed. */
  WFOReservationConfirmationContainer: { month: string; timedOut: Reservation[] };
  WFOReservationResultsContainer: { type: ResultsType; timedOut: Reservation[] };
  WFOReservationRequestContainer: undefined;
  /** Comes before the assessment of the day "YYYY-MM-DD", which then begins with the step `type`. */
  SelfAssessmentWFOReservationContainer: { type: number; selectedWFOType: string };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends OfficeReservationRoutes {}
}

export const navigateToWFOReservationCalendar = navigateTo('WFOReservationCalendarContainer');
export const navigateToWFOReservationConfirmation = navigateTo(
  'WFOReservationConfirmationContainer',
);
export const navigateToWFOReservationResults = navigateTo('WFOReservationResultsContainer');
/** Replaces the confirmation, which has nothing left to send. */
export const replaceByWFOReservationResults = popCurrentAndNavigateTo(
  'WFOReservationResultsContainer',
);
export const navigateToWFOReservationRequests = navigateTo('WFOReservationRequestContainer');
