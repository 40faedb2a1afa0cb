/**
 * Adds the screen, which takes no parameters, to the app's route types.
 */
export interface NewJoinerRoutes {
  NewJoinerContainer: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends NewJoinerRoutes {}
}
