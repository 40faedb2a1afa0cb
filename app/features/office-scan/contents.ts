import type { Contents } from '@/core/feature';
import type { HealthRoutes } from '@/features/health/public';

import { scanQRRequestSagas } from './sagas';
import ScanQRContainer from './screens/ScanQRContainer';

const contents: Contents<Pick<HealthRoutes, 'ScanQRContainer'>> = {
  workers: scanQRRequestSagas,
  screens: {
    ScanQRContainer: () => ScanQRContainer,
  },
};

export default contents;
