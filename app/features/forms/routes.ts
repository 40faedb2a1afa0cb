/**
 * Declares the list of forms as a route without parameters.
 */
export interface FormsRoutes {
  FormsListContainer: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends FormsRoutes {}
}
