import { navigateTo } from '@/core/navigation';

export interface SocialNetworkRoutes {
  YammerContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends SocialNetworkRoutes {}
}

export const navigateToYammer = navigateTo('YammerContainer');
