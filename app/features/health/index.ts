import type { Feature } from '@/core/feature';

import { healthReducer } from './reducer';
import type { HealthRoutes } from './routes';
import { healthSagas } from './sagas';

export const health: Feature<Omit<HealthRoutes, 'ScanQRContainer'>> = {
  reducers: { healthReducer },
  workers: () => healthSagas,
  screens: {
    HealthDashboard: () => import('./screens/HealthDashboardContainer'),
    HealthSubmission: () => import('./screens/HealthSubmissionContainer'),
    ON_LEAVE_SUBMISSION: () => import('./screens/OnLeaveSubmissionContainer'),
    MoodSubmissionContainer: () => import('./screens/MoodSubmissionContainer'),
    QRScanStatusDetailContainer: () => import('./screens/QRScanStatusDetailContainer'),
  },
};
