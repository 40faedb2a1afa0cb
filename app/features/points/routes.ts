/*
 * Names the screens of the points feature, none of which takes parameters, and makes the functions
 * that open two of them.
 */
import { navigateTo } from '@/core/navigation/navigation';

export interface PointsRoutes {
  MyPointsContainer: undefined;
  PointHistoryContainer: undefined;
  PointTermsContainer: undefined;
}

/**
 * Merges these names into the app's routes, so `navigateTo` can be typed with them.
 */
declare module '@/core/navigation/navigation' {
  interface Routes extends PointsRoutes {}
}

export const navigateToPointsHistory = navigateTo('PointHistoryContainer');
export const navigateToPointsTerms = navigateTo('PointTermsContainer');
