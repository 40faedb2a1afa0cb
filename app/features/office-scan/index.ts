/*
 * Registers the feature. Of the scan state, only the intro flag is listed to persist and to
 * outlast a sign-out.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { scanQRReducer } from './reducer';
import type { OfficeScanRoutes } from './routes';

export const officeScan: Feature<OfficeScanRoutes> = {
  actions,
  reducers: { scanQRReducer },
  persisted: { scanQRReducer: ['isRememberIntro'] },
  keptAfterSignOut: { scanQRReducer: ['isRememberIntro'] },
  screens: { ScanQRContainer: {} },
  contents: () => import('./contents'),
};
