/*
 * Lists the screens of the feature with their params and merges them into the app's Routes, which
 * types navigation by name. Only EVENTS needs a cardType.
 */
import { navigateTo } from '@/core/navigation/navigation';

export interface ReportsRoutes {
  ProductivityReportContainer: undefined;
  HealthWorkingStatusReportContainer:
    | { reportType: 'WFO' | 'CLOCKIFY' }
    | { reportType: 'EVENTS'; cardType: 'JOINED' | 'NOT_JOINED' };
  WFOReservationReport: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends ReportsRoutes {}
}

export const navigateToHealthWorkingStatusReport = navigateTo('HealthWorkingStatusReportContainer');
