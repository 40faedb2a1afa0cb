import { navigateTo } from '@/core/navigation';

export interface ReportsRoutes {
  ProductivityReportContainer: undefined;
  WFOReservationReport: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends ReportsRoutes {}
}

export const navigateToProductivityReport = navigateTo('ProductivityReportContainer');
export const navigateToWFOReservationReport = navigateTo('WFOReservationReport');
