import { navigateTo } from '@/core/navigation';

export interface PointsRoutes {
  MyPointsContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends PointsRoutes {}
}

export const navigateToMyPoints = navigateTo('MyPointsContainer');
