/*
 * Registers the feature's actions and screen, and leaves the rest to a later import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { FormsRoutes } from './routes';

export const forms: Feature<FormsRoutes> = {
  actions,
  screens: { FormsListContainer: {} },
  contents: () => import('./contents'),
};
