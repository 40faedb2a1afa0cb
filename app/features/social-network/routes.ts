export interface SocialNetworkRoutes {
  YammerContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends SocialNetworkRoutes {}
}
