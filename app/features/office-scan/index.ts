import type { Feature } from '@/core/feature';
import type { HealthRoutes } from '@/features/health/public';

import * as actions from './actions';
import { scanQRReducer } from './reducer';

export const officeScan: Feature<Pick<HealthRoutes, 'ScanQRContainer'>> = {
  actions,
  reducers: { scanQRReducer },
  kept: { scanQRReducer: ['isRememberIntro'] },
  keptAfterSignOut: { scanQRReducer: ['isRememberIntro'] },
  screens: { ScanQRContainer: {} },
  contents: () => import('./contents'),
};
