/*
 * Gathers the working parts of the benefits feature: the sagas for Benova and for claims, and the
 * component behind each route. The feature's index loads this module through a dynamic import, so
 * what is imported here stays out of the index itself.
 */
import type { Contents } from '@/core/store/feature';

import { claimSagas } from './claim-sagas';
import type { BenefitsRoutes } from './routes';
import { benovaSagas } from './sagas';
import BenovaClaimCategory from './screens/BenovaClaimCategory';
import BenovaClaimContainer from './screens/BenovaClaimContainer';
import BenovaClaimForm from './screens/BenovaClaimForm';
import BenovaDashboardContainer from './screens/BenovaDashboardContainer';
import BenovaPinContainer from './screens/BenovaPinContainer';
import BenovaUpdatePinContainer from './screens/BenovaUpdatePinContainer';
import MedicalBenefitContainer from './screens/MedicalBenefitContainer';
import UpdateMedicalBenefitContainer from './screens/UpdateMedicalBenefitContainer';

const contents: Contents<BenefitsRoutes> = {
  workers: [...benovaSagas, ...claimSagas],
  screens: {
    // The components are already imported above, so these functions merely hand them over and
    // delay no loading. A route added here needs its entry in the index, too.
    BenovaDashboardContainer: () => BenovaDashboardContainer,
    MedicalBenefitContainer: () => MedicalBenefitContainer,
    UpdateMedicalBenefitContainer: () => UpdateMedicalBenefitContainer,
    BenovaPinContainer: () => BenovaPinContainer,
    BenovaUpdatePinContainer: () => BenovaUpdatePinContainer,
    BenovaClaimContainer: () => BenovaClaimContainer,
    BenovaClaimCategory: () => BenovaClaimCategory,
    BenovaClaimForm: () => BenovaClaimForm,
  },
};

/**
 * Must stay the default export: the index passes on the imported module as it is.
 */
export default contents;
