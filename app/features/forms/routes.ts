export interface FormsRoutes {
  FormsListContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends FormsRoutes {}
}
