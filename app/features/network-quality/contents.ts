/*
 * Bundles the sagas and the screen in one module, which the feature's index loads by a dynamic
 * import.
 */
import type { Contents } from '@/core/store/feature';

import type { NetworkQualityRoutes } from './routes';
import { networkQualitySagas } from './sagas';
import NetworkQualityContainer from './screens/NetworkQualityContainer';

const contents: Contents<NetworkQualityRoutes> = {
  workers: networkQualitySagas,
  screens: { NetworkQuality: () => NetworkQualityContainer },
};

export default contents;
