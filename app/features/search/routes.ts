/**
 * Adds the search screen, which takes no params, to the app's Routes.
 */
export interface SearchRoutes {
  SearchResults: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends SearchRoutes {}
}
