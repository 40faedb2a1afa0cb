export interface NewJoinerRoutes {
  NewJoinerContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends NewJoinerRoutes {}
}
