export interface SearchRoutes {
  SearchResults: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends SearchRoutes {}
}
