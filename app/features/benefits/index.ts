/*
 * Declares the benefits feature to the app: its actions and the names of its screens are available
 * at once, while screens and sagas wait behind a dynamic import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import * as claimActions from './claim-actions';
import type { BenefitsRoutes } from './routes';

export const benefits: Feature<BenefitsRoutes> = {
  actions: { ...actions, ...claimActions },
  screens: {
    BenovaDashboardContainer: {},
    MedicalBenefitContainer: {},
    UpdateMedicalBenefitContainer: {},
    BenovaPinContainer: {},
    BenovaUpdatePinContainer: {},
    BenovaClaimContainer: {},
    BenovaClaimCategory: {},
    BenovaClaimForm: {},
  },
  // Loads the code on the first call.
  contents: () => import('./contents'),
};
