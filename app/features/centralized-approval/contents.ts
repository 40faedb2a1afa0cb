/*
 * Bundles the sagas and the screen of the feature, so that `index.ts` can load both with a single
 * dynamic import.
 */
import type { Contents } from '@/core/store/feature';

import type { CentralizedApprovalRoutes } from './routes';
import { centralizedApprovalSagas } from './sagas';
import CentralizedApprovalContainer from './screens/CentralizedApprovalContainer';

const contents: Contents<CentralizedApprovalRoutes> = {
  workers: centralizedApprovalSagas,
  screens: { CentralizedApprovalContainer: () => CentralizedApprovalContainer },
};

export default contents;
