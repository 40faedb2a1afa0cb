import type { Feature } from '@/core/feature';

import * as actions from './actions';
import type { FormsRoutes } from './routes';

export const forms: Feature<FormsRoutes> = {
  actions,
  screens: { FormsListContainer: {} },
  contents: () => import('./contents'),
};
