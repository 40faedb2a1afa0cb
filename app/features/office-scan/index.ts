import type { Feature } from '@/core/feature';
import type { HealthRoutes } from '@/features/health/public';

import { scanQRReducer } from './reducer';
import { scanQRRequestSagas } from './sagas';

export const officeScan: Feature<Pick<HealthRoutes, 'ScanQRContainer'>> = {
  reducers: { scanQRReducer },
  workers: () => scanQRRequestSagas,
  kept: { scanQRReducer: ['isRememberIntro'] },
  keptAfterSignOut: { scanQRReducer: ['isRememberIntro'] },
  screens: { ScanQRContainer: () => import('./screens/ScanQRContainer') },
};
