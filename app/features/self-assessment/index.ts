import type { Feature } from '@/core/feature';

import * as actions from './actions';

export const selfAssessment: Feature = {
  actions,
  contents: () => import('./contents'),
};
