import { navigateTo } from '@/core/navigation';

export interface CallTreeRoutes {
  GraphicDashboard: undefined;
  SummaryDirectorate: undefined;
  BreakdownGroupHead: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends CallTreeRoutes {}
}

export const navigateToGraphicDashboard = navigateTo('GraphicDashboard');
export const navigateToSummaryDirectorate = navigateTo('SummaryDirectorate');
export const navigateBreakdownGroupHead = navigateTo('BreakdownGroupHead');
