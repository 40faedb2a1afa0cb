import type { Contents } from '@/core/feature';

import { selfAssessmentSagas } from './sagas';

const contents: Contents = {
  workers: selfAssessmentSagas,
};

export default contents;
