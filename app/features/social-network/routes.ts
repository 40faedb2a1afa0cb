/**
 * Adds the feature's one route, without parameters, to the shared `Routes`.
 */
export interface SocialNetworkRoutes {
  YammerContainer: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends SocialNetworkRoutes {}
}
