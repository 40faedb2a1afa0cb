/*
 * Registers the feature's one screen and loads its contents on demand.
 */
import type { Feature } from '@/core/store/feature';

import type { SocialNetworkRoutes } from './routes';

export const socialNetwork: Feature<SocialNetworkRoutes> = {
  screens: { YammerContainer: {} },
  contents: () => import('./contents'),
};
