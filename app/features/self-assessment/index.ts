import type { Feature } from '@/core/feature';

import { selfAssessmentSagas } from './sagas';

export const selfAssessment: Feature = { workers: () => selfAssessmentSagas };
