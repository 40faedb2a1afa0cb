/*
 * Bundles the sagas and the screen components of the feature in the default export that `index.ts`
 * imports on demand.
 */
import type { Contents } from '@/core/store/feature';

import type { SelfAssessmentRoutes } from './routes';
import { selfAssessmentSagas } from './sagas';
import SelfAssessmentContainer from './screens/SelfAssessmentContainer';
import SelfAssessmentIntro from './screens/SelfAssessmentIntro';

const contents: Contents<SelfAssessmentRoutes> = {
  workers: selfAssessmentSagas,
  screens: {
    // The keys have to match the names in `SelfAssessmentRoutes`.
    SelfAssessmentIntro: () => SelfAssessmentIntro,
    SelfAssessment: () => SelfAssessmentContainer,
  },
};

export default contents;
