/*
 * Gathers the sagas and the screen in one module, which the feature loads through a dynamic
 * import.
 */
import type { Contents } from '@/core/store/feature';

import type { OfficeScanRoutes } from './routes';
import { scanQRRequestSagas } from './sagas';
import ScanQRContainer from './screens/ScanQRContainer';

const contents: Contents<OfficeScanRoutes> = {
  workers: scanQRRequestSagas,
  screens: {
    ScanQRContainer: () => ScanQRContainer,
  },
};

export default contents;
