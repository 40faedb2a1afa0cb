export interface NetworkQualityRoutes {
  NetworkQuality: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends NetworkQualityRoutes {}
}
