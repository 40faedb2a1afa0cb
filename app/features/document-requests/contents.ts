/*
 * Joins the sagas and the screens of the document requests into one default export, which the
 * feature's index fetches by a dynamic import. The static imports here mean that all of them load
 * together with this module.
 */
import type { Contents } from '@/core/store/feature';

import type { DocumentRequestsRoutes } from './routes';
import { documentRequestSagas } from './sagas';
import DocumentCategories from './screens/DocumentCategories';
import DocumentRejectedReason from './screens/DocumentRejectedReason';
import DocumentRequest from './screens/DocumentRequest';
import LetterApplication from './screens/LetterApplication';
import LoanApplication from './screens/LoanApplication';
import VisaApplication from './screens/VisaApplication';

const contents: Contents<DocumentRequestsRoutes> = {
  workers: documentRequestSagas,
  screens: {
    // The keys are the route names, and each value is a function that returns the component.
    DocumentRequest: () => DocumentRequest,
    DocumentRejectedReason: () => DocumentRejectedReason,
    DocumentCategories: () => DocumentCategories,
    LetterApplication: () => LetterApplication,
    LoanApplication: () => LoanApplication,
    VisaApplication: () => VisaApplication,
  },
};

export default contents;
