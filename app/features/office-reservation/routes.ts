import { navigateTo } from '@/core/navigation';

export interface OfficeReservationRoutes {
  WFOReservationContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends OfficeReservationRoutes {}
}

export const navigateToWFOReservation = navigateTo('WFOReservationContainer');
