/*
 * Bundles the feature's sagas and its one screen into the default export, in the shape that
 * `Contents` prescribes for its routes.
 */
import type { Contents } from '@/core/store/feature';

import type { UnwellQuestionnaireRoutes } from './routes';
import { unwellQuestionnaireSagas } from './sagas';
import UnwellQuestionnaireContainer from './screens/UnwellQuestionnaireContainer';

const contents: Contents<UnwellQuestionnaireRoutes> = {
  workers: unwellQuestionnaireSagas,
  screens: { UnwellQuestionnaire: () => UnwellQuestionnaireContainer },
};

export default contents;
