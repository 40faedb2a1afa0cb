import { navigateTo } from '@/core/navigation';

export interface OutletVisitsRoutes {
  RoviaLandingPage: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends OutletVisitsRoutes {}
}

export const navigateToRoviaLandingPage = navigateTo('RoviaLandingPage');
