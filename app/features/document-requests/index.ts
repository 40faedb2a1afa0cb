/*
 * Declares the feature's actions and screen names up front, and leaves the sagas and screen
 * components to a dynamic import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { DocumentRequestsRoutes } from './routes';

export const documentRequests: Feature<DocumentRequestsRoutes> = {
  actions,
  screens: {
    DocumentRequest: {},
    DocumentRejectedReason: {},
    DocumentCategories: {},
    LetterApplication: {},
    LoanApplication: {},
    VisaApplication: {},
  },
  contents: () => import('./contents'),
};
