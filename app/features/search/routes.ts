import { navigateTo } from '@/core/navigation';

export interface SearchRoutes {
  SearchResults: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends SearchRoutes {}
}

export const navigateToSearchContainer = navigateTo('SearchResults');
