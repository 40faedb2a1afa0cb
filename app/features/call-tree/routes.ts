import { navigateTo } from '@/core/navigation/navigation';

export interface CallTreeRoutes {
  GraphicDashboard: undefined;
  /** The working places. A tap on one lists the employees who work there. */
  GraphicsReportContainer: undefined;
  SummaryDirectorate: undefined;
  BreakdownGroupHead: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends CallTreeRoutes {}
}

export const navigateToGraphicsReport = navigateTo('GraphicsReportContainer');
