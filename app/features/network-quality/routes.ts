/**
 * Adds this screen, which takes no parameters, to the app's `Routes` by declaration merging.
 */
export interface NetworkQualityRoutes {
  NetworkQuality: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends NetworkQualityRoutes {}
}
