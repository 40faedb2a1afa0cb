/*
 * Gathers what the health feature adds to the app: its sagas and its screens by route name.
 */
import type { Contents } from '@/core/store/feature';

import type { HealthRoutes } from './routes';
import { healthSagas } from './sagas';
import HealthDashboardContainer from './screens/HealthDashboardContainer';
import HealthSubmissionContainer from './screens/HealthSubmissionContainer';
import MoodSubmissionContainer from './screens/MoodSubmissionContainer';
import OnLeaveSubmissionContainer from './screens/OnLeaveSubmissionContainer';
import QRScanStatusDetailContainer from './screens/QRScanStatusDetailContainer';

/**
 * The keys are the names that navigation uses, so a renamed key must change together with its
 * callers.
 */
const contents: Contents<HealthRoutes> = {
  workers: healthSagas,
  screens: {
    // Each entry is a function that returns the component itself, not a rendered element.
    HealthDashboard: () => HealthDashboardContainer,
    HealthSubmission: () => HealthSubmissionContainer,
    ON_LEAVE_SUBMISSION: () => OnLeaveSubmissionContainer,
    MoodSubmissionContainer: () => MoodSubmissionContainer,
    QRScanStatusDetailContainer: () => QRScanStatusDetailContainer,
  },
};

export default contents;
