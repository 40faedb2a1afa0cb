/*
 * Bundles what the documents feature gives the app; its contents are imported dynamically, so that
 * module is requested here only when contents() is called.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { documentsReducer } from './reducer';
import type { DocumentsRoutes } from './routes';

export const documents: Feature<DocumentsRoutes> = {
  actions,
  reducers: { documentsReducer },
  screens: {
    DocumentsContainer: {},
    FolderContainer: {},
    FileContainer: {},
    DocumentsSearchContainer: {},
  },
  contents: () => import('./contents'),
};
