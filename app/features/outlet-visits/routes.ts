import { navigateTo } from '@/core/navigation/navigation';

export interface OutletVisitsRoutes {
  RoviaLandingPage: undefined;
  RoviaContainer: undefined;
  /** With an `id` it changes that visit, otherwise it makes a new one. */
  CreateAndChangeScheduleContainer: { id: string | null };
  /** Shows the visit that has been loaded before. */
  RoviaDetailBookedContainer: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends OutletVisitsRoutes {}
}

export const navigateToRoviaProgram = navigateTo('RoviaContainer');
export const navigateToRoviaProgramCreateSchedule = navigateTo('CreateAndChangeScheduleContainer');
export const navigateToRoviaBookedDetail = navigateTo('RoviaDetailBookedContainer');
