import { navigateTo } from '@/core/navigation';

export interface NetworkQualityRoutes {
  NetworkQuality: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends NetworkQualityRoutes {}
}

export const navigateToNetworkQuality = navigateTo('NetworkQuality');
